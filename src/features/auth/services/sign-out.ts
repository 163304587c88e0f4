export interface FailedRequestContext {
  accessToken?: string | null;
}

export async function clearAuthenticatedAppState(
  _error?: unknown,
  _context?: FailedRequestContext,
): Promise<void> {}
