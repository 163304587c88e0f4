import { setBackgroundColorAsync } from 'expo-system-ui';

// The colour behind the app's views.
export function setWindowColor(color: string): void {
  setBackgroundColorAsync(color).catch(() => {});
}
