/** Leads whoever opens it into this session of the room. */
export function createBusinessLiveInviteLink(webBaseUrl: string, roomId: string, sessionId: string): string {
  const base = webBaseUrl.trim().replace(/\/+$/, '');
  const ids = [roomId.trim(), sessionId.trim()];
  if (!base || !ids.every(Boolean))
    throw new Error('Business live invite link requires a web URL, room ID and session ID.');
  return `${base}/deeplink?${new URLSearchParams({ g: ['live', ...ids].join('/') })}`;
}
