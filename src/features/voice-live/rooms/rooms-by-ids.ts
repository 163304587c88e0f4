/*
 * Looks up rooms by id and checks the answer's shape. Blank ids are dropped before the cut to 50,
 * and with none left no request is made.
 */
import { z } from 'zod';
import { apiGet, buildApiUrl } from '@/services/api';

const MAX_IDS = 50;
const roomsSchema = z.object({
  rooms: z.array(
    z.object({ room: z.object({ roomId: z.string(), status: z.string() }), hotScore: z.number() }),
  ),
});

export async function getVoiceRoomsByIds(roomIds: string[]) {
  const ids = roomIds
    .map((id) => id.trim())
    .filter(Boolean)
    .slice(0, MAX_IDS)
    .join(',');
  return roomsSchema.parse(
    ids ? await apiGet(buildApiUrl(`/voice-rooms/by-ids?ids=${encodeURIComponent(ids)}`)) : { rooms: [] },
  );
}
