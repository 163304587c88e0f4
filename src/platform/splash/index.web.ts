import type { ImageSourcePropType } from 'react-native';

// The page itself shows the launch picture, until the app has rendered its first page beneath.
export const launchPicture: ImageSourcePropType | null = null;

export function holdSplash(): void {}

export function hideSplash(): void {}

export function hideNativeLaunchAnimation(): void {
  const launch = document.getElementById('launch');
  launch?.addEventListener('transitionend', () => launch.remove());
  launch?.classList.add('leaving');
}
