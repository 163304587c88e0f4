import { z } from 'zod';
import { apiGet, apiPath, buildApiUrl } from '@/services/api';

const routeSchema = z.object({
  roomId: z.string(),
  businessDomain: z.enum(['legacy_voice_room', 'live_streaming']),
  joinable: z.boolean(),
  sessionId: z.string().optional(),
  mediaMode: z.string().optional(),
});

export async function resolveLiveRoomRoute(roomId: string) {
  const headers = { 'X-Live-Room-Capabilities': 'tencent-voice-v1,tencent-room-password-v1' };
  return routeSchema.parse(
    await apiGet(buildApiUrl(apiPath`/live-streaming/room-routes/${roomId}`), { timeout: 8000, headers }),
  );
}
