import { LIVE_CAPTION_EVENTS } from '@orlavo/shared-types/relay';
import type { Relay } from '../../relay';
import type { LiveCaptionTask, LiveCaptionTranscriber } from '../types';
import { isSuccess } from './operation';
import type { Pushes } from './pushes';

/** The service transcribes. Its tasks end with the room or the window, so a new one finds none to recover. */
export function createTranscriber(relay: Relay, pushes: Pushes): LiveCaptionTranscriber {
  const tasks = new Map<string, LiveCaptionTask['ownership']>();

  /** Every task says so at its end, or its speaker never gets another. */
  function tellEnd(robotId: string, types = ['stopped']) {
    const task = tasks.get(robotId);
    tasks.delete(robotId);
    if (!task) return;
    const { roomId, nativeGeneration } = task;
    for (const type of types)
      pushes.publish(LIVE_CAPTION_EVENTS, { type, roomId, robotId, nativeGeneration });
  }

  return {
    async startLiveCaptionTranscriber(task) {
      const { robotId, ownership } = task;
      tasks.set(robotId, ownership);
      if (!isSuccess(await relay.call('live.startTranscriber', task))) tellEnd(robotId, ['error', 'stopped']);
    },
    async stopLiveCaptionTranscriber(robotId) {
      await relay.call('live.stopTranscriber', { robotId });
      tellEnd(robotId);
    },
    updateLiveCaptionTaskDemand() {},
    recoverLiveCaptionTask() {},
    readLiveCaptionTaskJournal: async () => [],
    getLiveCaptionMonotonicTime: async () => performance.now(),
  };
}
