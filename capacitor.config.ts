import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'com.velmora.agentes',
  appName: 'Agentes',
  webDir: 'dist/phone/browser',
  // An iPad would else give itself out for a desktop computer.
  ios: { preferredContentMode: 'mobile' },
  plugins: {
    // The app hides it when its first screen is ready.
    SplashScreen: { launchAutoHide: false },
    // White clock and battery on the red bar; iOS goes back to this style after the camera.
    StatusBar: { style: 'DARK' },
    // While the app is open it shows an arriving notification itself.
    FirebaseMessaging: { presentationOptions: ['badge', 'sound'] },
  },
  // Without this, Xcode takes the plugin's folder and Firebase's own package of that name for one.
  experimental: {
    ios: { spm: { packageOptions: { '@capacitor-firebase/messaging': { symlink: true } } } },
  },
};

export default config;
