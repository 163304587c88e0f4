import * as Haptics from 'expo-haptics';

export function tapFeedback(): void {
  Haptics.selectionAsync().catch(() => {});
}
