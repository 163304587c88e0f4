type Release = () => Promise<void>;

const holders = new Set<Release>();

/** A room that holds the microphone or the speaker says how it lets go of them. It refuses by throwing. */
export function holdLiveMedia(release: Release): () => void {
  holders.add(release);
  return () => void holders.delete(release);
}

export async function prepareVoiceRoomForRealtimeCallAccept(): Promise<void> {
  for (const release of [...holders]) await release();
}

export const prepareVoiceRoomForRealtimeCall = prepareVoiceRoomForRealtimeCallAccept;
