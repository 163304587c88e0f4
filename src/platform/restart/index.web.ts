/**
 * Loads the root page anew, replacing the current history entry.
 */
export function restartApp(): void {
  window.location.replace('/');
}
