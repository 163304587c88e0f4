import { setVoiceRoomAudiencePreview } from '../runtime/audience';
import { logVoiceRoomError } from '../runtime/log';
import type { RoomContext } from './room-context';

/** Who is shown beside the room's title. One request at a time, and once more if somebody came or went meanwhile. */
export function createAudiencePreview(context: RoomContext, roomId: string, isCurrent: () => boolean) {
  let isRunning = false;
  let isDueAgain = false;

  async function run() {
    isRunning = true;
    do {
      isDueAgain = false;
      try {
        const { viewers } = await context.rooms.getVoiceRoomAudiencePreview(roomId);
        if (isCurrent() && context.getOpenRoom()) setVoiceRoomAudiencePreview(roomId, viewers);
      } catch (error) {
        if (isCurrent()) logVoiceRoomError('runtime:audience-preview:failure', error, { roomId });
      }
    } while (isDueAgain && isCurrent());
    isRunning = false;
  }

  function repeatIfRunning() {
    isDueAgain = isRunning;
  }

  return {
    repeatIfRunning,
    refresh() {
      if (isRunning) repeatIfRunning();
      else if (context.getOpenRoom()) void run();
    },
  };
}
