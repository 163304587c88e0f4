import type { ImageSourcePropType } from 'react-native';

// The page itself shows the launch picture, until the app has rendered its first page beneath.
export const launchPicture: ImageSourcePropType | null = null;

export function holdSplash(): void {}

export function hideSplash(): void {}

export function hideNativeLaunchAnimation(): void {
  const launch = document.getElementById('launch');
  launch?.classList.add('leaving');
  // After a slow start the picture has faded by itself, and no transition begins whose end could be waited for.
  const fades = launch?.getAnimations().filter((animation) => animation instanceof CSSTransition) ?? [];
  void Promise.allSettled(fades.map(({ finished }) => finished)).then(() => launch?.remove());
}
