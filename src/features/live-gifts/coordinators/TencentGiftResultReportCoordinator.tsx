/**
 * Renders nothing and has no effects.
 */
export function TencentGiftResultReportCoordinator() {
  return null;
}
