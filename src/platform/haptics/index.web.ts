/**
 * Vibrates 12 ms, rests 60 and vibrates 24, where the browser can.
 */
export function successFeedback(): void {
  navigator.vibrate?.([12, 60, 24]);
}
