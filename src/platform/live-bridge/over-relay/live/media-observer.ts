/*
 * Turns the stage's connection and painted frames into evidence about the host's picture, written
 * as JSON text. Subscribing gives the first reading. Later changes are only announced, and the
 * subscriber has to read again with its key and generation. The stage reports beginnings and
 * changes of connection, but a picture that stops causes no event, so a timer looks too while
 * anybody is subscribed.
 */
import { systemClock } from '@/core/time/clock';
import type { LiveMediaObserver } from '../../types';
import type { Pushes } from '../pushes';
import type { Stage } from './stage';

const LOOK_EVERY_MS = 1000;
/** Without a new frame for so long, a picture stands still. */
const STILL_AFTER_MS = 3000;

interface Observation {
  scope: { observationKey: string; hostProviderUserId: string };
  nativeGeneration: string;
  sequence: number;
  /** What the last look found. */
  state: string;
}

/** Says what this window really paints of the host's picture, and whether it is connected. */
export function createMediaObserver(pushes: Pushes, stage: Stage): LiveMediaObserver {
  const observations = new Map<string, Observation>();
  // Counts up over all keys and is never set back. Subscribing again under the same key therefore
  // gives a new generation, and the old one can no longer be read.
  let generations = 0;
  let stopLooking: (() => void) | undefined;

  function look({ scope }: Observation) {
    const { state: connection, recoveries } = stage.connection;
    const frames = stage.framesOf(scope.hostProviderUserId);
    const evidenceAgeMs = frames ? performance.now() - frames.lastAt : 0;
    // A last frame 2999 ms old still plays, one 3000 ms old has stopped. Without a connection even
    // a fresh frame counts as stopped.
    const isPlaying = frames !== undefined && connection === 'connected' && evidenceAgeMs < STILL_AFTER_MS;
    return {
      evidenceAgeMs,
      video: isPlaying ? 'playing' : frames ? 'stopped' : 'unknown',
      connection,
      continuity: `${recoveries}-${frames?.runs ?? 0}`,
      connectionRecoverySequence: recoveries,
      videoFrameSequence: frames?.count ?? 0,
      firstRemoteVideoRendered: frames !== undefined,
    };
  }

  // Leaves out the age and the number of frames, which change all the time. The runs are in it, so
  // a pause that ended between two looks still shows: continuity goes from 1-1 to 1-2.
  function stateOf(observation: Observation) {
    const { video, connection, continuity } = look(observation);
    return [video, connection, continuity].join();
  }

  function read(observation: Observation) {
    const { continuity, ...evidence } = look(observation);
    const { scope, nativeGeneration } = observation;
    // Rises with each reading, so of two readings of one generation the later has the higher
    // number.
    observation.sequence += 1;
    return JSON.stringify({
      ...evidence,
      scope,
      nativeGeneration,
      sequence: observation.sequence,
      observedAtMonotonicMs: performance.now(),
      continuityKey: `${nativeGeneration}-${continuity}`,
      transport: 'trtc',
      source: { kind: 'user', userId: scope.hostProviderUserId, streamType: 0 },
      audio: 'unknown',
      firstRemoteAudioPlayed: false,
      audioOutput: 'unknown',
    });
  }

  function tellChanges() {
    for (const observation of observations.values()) {
      const state = stateOf(observation);
      if (state === observation.state) continue;
      // Noted before it is told, so the same change isn't announced again at the next look.
      observation.state = state;
      const { scope, nativeGeneration } = observation;
      const { observationKey } = scope;
      pushes.publish('TencentLiveMediaObservationInvalidated', { observationKey, nativeGeneration });
    }
  }

  stage.onChange(tellChanges);

  return {
    async subscribeLiveMediaObservation(text) {
      const scope = JSON.parse(text) as Observation['scope'];
      const observation = { scope, nativeGeneration: `observation-${++generations}`, sequence: 0, state: '' };
      // Taken now, because the first reading below already says it. With the empty state, the next
      // look would announce a change that never was.
      observation.state = stateOf(observation);
      observations.set(scope.observationKey, observation);
      // One timer serves all observations.
      stopLooking ??= systemClock.every(LOOK_EVERY_MS, tellChanges);
      return read(observation);
    },
    async readLiveMediaObservation(observationKey, nativeGeneration) {
      const observation = observations.get(observationKey);
      // The text 'null' and not the value, since the reader gets JSON in either case.
      return observation?.nativeGeneration === nativeGeneration ? read(observation) : 'null';
    },
    removeLiveMediaObservation(observationKey) {
      observations.delete(observationKey);
      // The timer ends with the last observation, and the next subscription starts a new one.
      if (observations.size > 0) return;
      stopLooking?.();
      stopLooking = undefined;
    },
    getLiveMediaObservationCapabilities: async () => JSON.stringify({ version: 1, videoTRTC: true }),
  };
}
