/**
 * Renders nothing and reads no state, so mounting it changes nothing.
 */
export function AuthGate() {
  return null;
}
