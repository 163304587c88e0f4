import type { ImageSourcePropType } from 'react-native';

// The page itself shows the launch picture until the app has drawn something.
export const launchPicture: ImageSourcePropType = { uri: '/launch.webp' };

export function holdSplash(): void {}

export function hideSplash(): void {
  const launch = document.getElementById('launch');
  launch?.addEventListener('transitionend', () => launch.remove());
  launch?.classList.add('leaving');
}

export function hideNativeLaunchAnimation(): void {}
