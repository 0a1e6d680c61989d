/**
 * Settles once the user is on a screen: at once, or when what has been opened over it since is left. For what leads away
 * from the screen after a wait.
 */
export async function inFront(screen: HTMLElement): Promise<void> {
  if (screen.isConnected && !screen.closest('.ion-page-hidden')) return;
  await new Promise((settle) => screen.addEventListener('ionViewDidEnter', settle, { once: true }));
}
