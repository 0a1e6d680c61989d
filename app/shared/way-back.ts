import { ElementRef, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';

/**
 * Leads back from a screen that has done its work: at once, or when what the user has opened over it since is left, and never
 * from a screen that the user has left meanwhile. For the constructor of a screen.
 */
export function wayBack(): () => Promise<void> {
  const navigation = inject(NavController);
  const screen = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const address = location.href;

  return async () => {
    // The address changes first: the screen is still there while another one slides over it, or while it slides away.
    const isInFront = location.href === address && screen.isConnected && !screen.closest('.ion-page-hidden');
    if (!isInFront)
      await new Promise((settle) => screen.addEventListener('ionViewDidEnter', settle, { once: true }));
    await navigation.pop();
  };
}
