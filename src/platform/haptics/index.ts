/*
 * Plays the system's success notification; a rejection is swallowed, so callers needn't wait.
 */
import * as Haptics from 'expo-haptics';

export function successFeedback(): void {
  Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success).catch(() => {});
}
