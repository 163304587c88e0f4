/**
 * Renders nothing and does nothing, so mounting it has no effect.
 */
export function MasterChatConnectionCoordinator() {
  return null;
}
