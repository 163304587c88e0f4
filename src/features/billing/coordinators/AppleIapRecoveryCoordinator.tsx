export function AppleIapRecoveryCoordinator() {
  return null;
}
