/**
 * Resolves to false at once, without a request or stored state.
 */
export async function retryPendingAuthLogout(): Promise<boolean> {
  return false;
}
