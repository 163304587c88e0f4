import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { LiveEntryKind, LivePageBinding, LiveStartInput } from '../live-page-business';

/** How a kind of room is opened, entered and ended in the SDK. When to do so is decided elsewhere. */
export interface HostedRoom {
  /** Rejects with a `LiveStartFailure`. `isWanted` tells for as long as the host is in the room. */
  open(binding: LivePageBinding, input: LiveStartInput, isWanted: () => boolean): Promise<void>;
  /** Takes the host back into their own room. */
  enter(binding: LivePageBinding, isWanted: () => boolean): Promise<Exclude<LiveEntryKind, 'initial'>>;
  /** Whatever becomes of it, the room is ended next. */
  beforeEnd?(binding: LivePageBinding): Promise<void>;
  end(binding: LivePageBinding): Promise<void>;
  tell(notice: HostNotice): void;
}

export type HostNotice = 'exitFailed' | 'ended' | 'removed';

export type HostedRooms = Record<LiveRoomMediaMode, HostedRoom>;

export class LiveStartFailure extends Error {
  override readonly name = 'LiveStartFailure';

  constructor(
    /** "unknown" when the SDK may have made a room. */
    readonly outcome: 'failed' | 'unknown',
    cause?: unknown,
  ) {
    super(`The live room's start has ${outcome === 'failed' ? 'failed' : 'an unknown outcome'}`, { cause });
  }

  get sdkCode(): number | undefined {
    const { code } = (this.cause ?? {}) as { code?: unknown };
    return typeof code === 'number' ? code : undefined;
  }
}

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

/** An operation of the SDK as a promise. */
export const answered = (run: (callbacks: Callbacks) => unknown): Promise<void> =>
  new Promise((onSuccess, onError) => void run({ onSuccess, onError }));
