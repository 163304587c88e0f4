import type { LiveCaptionTranscriber } from '../types';
import type { Pushes } from './pushes';

/** The relay transcribes no speech: a task fails as it starts, so none is ever there to change or to recover. */
export const createTranscriber = (pushes: Pushes): LiveCaptionTranscriber => ({
  startLiveCaptionTranscriber({ robotId, ownership: { roomId, nativeGeneration } }) {
    for (const type of ['error', 'stopped']) {
      pushes.publish('live.caption.events', { type, roomId, robotId, nativeGeneration });
    }
  },
  stopLiveCaptionTranscriber() {},
  updateLiveCaptionTaskDemand() {},
  recoverLiveCaptionTask() {},
  readLiveCaptionTaskJournal: async () => [],
  getLiveCaptionMonotonicTime: async () => performance.now(),
});
