import { requireOptionalNativeModule } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import type { ImageSourcePropType } from 'react-native';
import picture from '@/assets/splash-screen.png';

const FADE_MS = 250;

// Takes over from the system's splash.
export const launchPicture: ImageSourcePropType | null = picture;

// Keeps the system's splash up until hideSplash is called.
export function holdSplash(): void {
  SplashScreen.preventAutoHideAsync().catch(() => {});
  SplashScreen.setOptions({ duration: FADE_MS, fade: true });
}

export function hideSplash(): void {
  SplashScreen.hide();
}

// The animation that a build may play above the app while it starts.
export function hideNativeLaunchAnimation(): void {
  requireOptionalNativeModule<{ hide(): void }>('LaunchAnimation')?.hide();
}
