/**
 * Renders nothing and starts no effect, timer or request.
 */
export function AuthSessionHealthCoordinator() {
  return null;
}
