/**
 * Renders nothing, so mounting it leaves the screen as it is.
 */
export function TencentBusinessHost() {
  return null;
}
