/*
 * Turns SDK observations into 'lost' and 'recovered' calls for the host's room. A first read, each
 * observation event and the app's return to the front all lead to `read`, which fetches a fresh
 * snapshot and compares it with what was last told.
 */
import { subscribeLiveMediaObservation } from '@/features/live-kit/media-observation/media-observation';
import { newUuid } from '@/platform/ids';
import type { LiveRoomIdentity } from '../server/live-room-flow';
import { watchForeground } from './watch-foreground';

/** Tells when the SDK loses the host's connection to the room, and when it has it back. Gives back its own end. */
export function watchRoomConnection(
  accountId: string,
  { sessionId, binding, mediaMode = 'video' }: LiveRoomIdentity,
  onChange: (state: 'lost' | 'recovered') => void,
): () => void {
  const { providerRoomId, providerUserId } = binding;
  let isEnded = false;
  let isLost = false;
  let recoveries = 0;

  const observation = subscribeLiveMediaObservation(
    {
      observationKey: newUuid(),
      accountId,
      providerUserId,
      providerRoomId,
      sessionId,
      mediaMode,
      hostProviderUserId: providerUserId,
    },
    () => void read(),
  );

  async function read() {
    let snapshot = await observation.readSnapshot();
    if (snapshot.reason === 'invalid-snapshot' && !isEnded) snapshot = await observation.readSnapshot();
    const { connection, connectionRecoverySequence: recovery } = snapshot;
    // The watch may have ended during the await, so nothing is told after that.
    if (isEnded || !Number.isSafeInteger(recovery)) return;
    if (connection === 'lost' && !isLost) {
      isLost = true;
      onChange('lost');
    }
    // The sequence tells a new recovery from a repeated reading: connected at 1 is told once,
    // connected at 1 again is not, connected at 2 is, even if the loss between them went unseen.
    if (connection === 'connected' && Number(recovery) > recoveries) {
      isLost = false;
      recoveries = Number(recovery);
      onChange('recovered');
    }
  }

  void read();
  const stopWatching = watchForeground(() => void read());
  return () => {
    isEnded = true;
    stopWatching();
    observation.remove();
  };
}
