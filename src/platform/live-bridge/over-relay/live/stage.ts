import { createListeners } from '@/core/listeners';
import type { VideoSource } from '../../../media';

/** The pictures of the room that this window is in, and of its own camera before that. */
export interface StagePictures {
  /** This window's camera. Null before a device was asked for. */
  own: VideoSource | null;
  ownUserID?: string;
  isMirrored: boolean;
  of(userID: string): VideoSource | null;
}

const NOBODY = { of: () => null };

/** What the view has painted of somebody's picture. */
interface PaintedFrames {
  count: number;
  lastAt: number;
  /** How often it has begun, at first or after a pause. */
  runs: number;
}

const PAUSE_MS = 3000;

export type Stage = ReturnType<typeof createStage>;

/** Lies between the room and the view that shows it, so that neither loads the other. */
export function createStage() {
  const changes = createListeners<[]>();
  const frames = new Map<string, PaintedFrames>();
  const connection = { state: 'unknown' as 'unknown' | 'connected' | 'lost', recoveries: 0 };
  let pictures: StagePictures = { own: null, isMirrored: true, ...NOBODY };

  return {
    getPictures: () => pictures,
    /** Also when a first frame is painted, and when the connection is lost or found. */
    onChange: changes.add,
    connection,
    framesOf: (userID: string) => frames.get(userID),

    show(next: Partial<StagePictures>) {
      pictures = { ...pictures, ...next };
      changes.tell();
    },
    noteConnection(state: 'connected' | 'lost') {
      if (state === 'connected' && connection.state !== state) connection.recoveries += 1;
      connection.state = state;
      changes.tell();
    },
    noteFrame(userID: string) {
      const now = performance.now();
      const { count, lastAt, runs } = frames.get(userID) ?? {
        count: 0,
        lastAt: Number.NEGATIVE_INFINITY,
        runs: 0,
      };
      const isNewRun = now - lastAt > PAUSE_MS;
      frames.set(userID, { count: count + 1, lastAt: now, runs: runs + Number(isNewRun) });
      if (isNewRun) changes.tell();
    },
    /** The room is left. The own camera stays. */
    empty() {
      frames.clear();
      connection.state = 'unknown';
      pictures = { ...pictures, ...NOBODY };
      changes.tell();
    },
  };
}

export const liveStage = createStage();
