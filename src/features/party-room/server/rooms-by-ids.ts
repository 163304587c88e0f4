/** The home asks too, and needn't carry the rooms' contracts from the start. */
export const getVoiceRoomsByIds = async (roomIds: string[]) =>
  (await import('./rooms')).getVoiceRoomsByIds(roomIds);
