/*
 * Holds the room's path and its way out, with the party tab as fallback.
 */
import { goBackOr } from '@/ui/page/go-back';

export const CALL_ROOM_PATH = '/realtime-call-room';

export const leaveRealtimeCallRoom = (): void => goBackOr('/(tabs)/party');
