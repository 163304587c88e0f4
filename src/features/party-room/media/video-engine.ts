/*
 * Opens and closes one engine and keeps a record of what has been asked of it. The record decides
 * what a close still has to do: here a flag changes after its engine call has gone through, so a
 * step that threw is due again next time. createVideoEngine builds the record, openVideoEngine
 * initializes the engine and registers the events, and closeVideoEngine collects failures instead
 * of throwing them.
 */
import { getErrorMessage } from '@/core/failure';
import type { RtcEngine, RtcEventHandler } from '@/platform/rtc-engine/types';
import { createEngineBeauty, type EngineBeauty } from './beauty/engine-beauty';
import { assertEngineCall, checkedCalls, type EngineCall } from './engine-calls';
import { createMusicQueue, type MusicQueue } from './music/music-queue';

export const PREFIX = 'Agora';

/** An engine with what has been asked of it, until it is released. */
export interface VideoEngine {
  engine: RtcEngine;
  call: EngineCall;
  appId: string;
  music: MusicQueue;
  beauty: EngineBeauty;
  /** Registered. */
  events: RtcEventHandler | null;
  isPreviewing: boolean;
  isInChannel: boolean;
  /** Its release has begun and failed. Nothing of it counts any more. */
  isBroken: boolean;
  sentMutes: { audio: boolean; video: boolean };
}

export function createVideoEngine(engine: RtcEngine, appId: string, describe: () => object): VideoEngine {
  const call = checkedCalls(engine, PREFIX);
  return {
    engine,
    call,
    appId,
    music: createMusicQueue(engine),
    beauty: createEngineBeauty(call, describe),
    events: null,
    isPreviewing: false,
    isInChannel: false,
    isBroken: false,
    sentMutes: { audio: false, video: false },
  };
}

export function openVideoEngine(held: VideoEngine, events: RtcEventHandler): void {
  const { engine, call, appId } = held;
  call('initialize', { appId });
  call('enableAudio');
  call('enableVideo');
  // Answers true or false, so the failure is raised by hand. The events are stored after success,
  // which spares a close from unregistering what wasn't registered.
  if (!engine.registerEventHandler(events)) throw new Error(`${PREFIX} registerEventHandler failed`);
  held.events = events;
}

export function setPreview(held: VideoEngine, isWanted: boolean): void {
  if (held.isPreviewing === isWanted) return;
  held.call(isWanted ? 'startPreview' : 'stopPreview');
  held.isPreviewing = isWanted;
}

/** Every step runs, whatever became of the one before. What has failed is tried again by the next close. */
export function closeVideoEngine(held: VideoEngine): { isReleased: boolean; failures: string[] } {
  const { engine, call, music } = held;
  const failures: string[] = [];
  const attempt = (step: () => void): boolean => {
    try {
      step();
      return true;
    } catch (error) {
      failures.push(getErrorMessage(error));
      return false;
    }
  };

  attempt(() => assertEngineCall(PREFIX, 'stopAudioMixing', music.stop()));
  attempt(() => setPreview(held, false));
  attempt(() => {
    if (held.events && !engine.unregisterEventHandler(held.events))
      throw new Error(`${PREFIX} unregisterEventHandler failed`);
    held.events = null;
  });
  attempt(() => {
    if (held.isInChannel) call('leaveChannel');
    held.isInChannel = false;
  });
  // Set before the release and whatever its outcome, so that a listener checking it drops what the
  // engine still tells meanwhile.
  held.isBroken = true;
  // The release's own message lands in the same array, so failures includes it.
  return { isReleased: attempt(() => call('release')), failures };
}
