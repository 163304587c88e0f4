export function tapFeedback(): void {
  navigator.vibrate?.(8);
}
