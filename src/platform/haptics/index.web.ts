export function tapFeedback(): void {
  navigator.vibrate?.(8);
}

export function successFeedback(): void {
  navigator.vibrate?.([12, 60, 24]);
}
