/** Another app of the insurer: how to find it on the phone, and in the store where it is missing. */
export interface OutsideApp {
  /** Its URL scheme on iOS. */
  scheme: string;
  /** On Android. */
  package: string;
  /** Its page in the App Store. */
  storeId: string;
}

/** Phones only tell about apps that the project names too, in `scripts/native/`. */
export const outsideApps: Readonly<Record<string, OutsideApp>> = {
  ovex: { scheme: 'ovex://', package: 'com.velmora.ovex', storeId: '1500000002' },
  quillorapp: { scheme: 'quillor://', package: 'com.velmora.quillor', storeId: '1500000003' },
};
