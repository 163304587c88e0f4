import { ApiError } from '@/services/api';

/** Every step of an invitation passes here: the place for a breakpoint or a temporary log. It writes nothing. */
export function logRealtimeCallInvitationDebug(_event: string, _details?: object): void {}

export function toRealtimeCallInvitationDebugError(error: unknown) {
  if (error instanceof ApiError) {
    const { code = null, data = null, message, name, status = null } = error;
    return { code, data, message, name, status };
  }
  return error instanceof Error ? { message: error.message, name: error.name } : { message: 'unknown' };
}
