interface DisplayAudience {
  audienceCount: number;
  status: string;
  /** Takes the place of what would be added. */
  override?: unknown;
  automaticCount?: number;
}

/** The most that is added to a room's real audience. */
export const VOICE_ROOM_AUTO_DISPLAY_AUDIENCE_LIMIT = 500;

const readAutomatic = (count: number): number =>
  Number.isSafeInteger(count) && count >= 0 ? Math.min(count, VOICE_ROOM_AUTO_DISPLAY_AUDIENCE_LIMIT) : 0;

export function resolveVoiceRoomDisplayAudienceCount({
  audienceCount,
  status,
  override,
  automaticCount = 0,
}: DisplayAudience): number {
  if (status === 'closed') return 0;
  const extra =
    override == null ? readAutomatic(automaticCount) : Number.isSafeInteger(override) ? override : 0;
  return Math.min(Math.max(0, audienceCount + Number(extra)), Number.MAX_SAFE_INTEGER);
}
