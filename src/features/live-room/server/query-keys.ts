/** Begins the key of every discovery list. */
export const LIVE_ROOM_DISCOVERY_KEY = ['live-streaming', 'discovery'] as const;

/**
 * An undefined account makes a key of its own, apart from that of a known account.
 */
export const liveRoomCapabilitiesKey = (accountId: string | undefined) =>
  ['live-streaming', 'business-capabilities', accountId] as const;

/**
 * The second part differs from the discovery key's, so matching by that key doesn't touch rooms.
 */
export const liveRoomKey = (accountId: string, roomId: string) =>
  ['live-streaming', 'room', accountId, roomId] as const;

export const liveRoomOperationKey = (accountId: string, operationId: string) =>
  ['live-streaming', 'operation', accountId, operationId] as const;

export const livePkKey = (accountId: string, roomId: string, sessionId: string) =>
  ['live-streaming', 'pk', accountId, roomId, sessionId] as const;
