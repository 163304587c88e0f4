import { systemClock } from '@/core/time/clock';
import { audience } from './audience-state';

const PATIENCE_MS = 15_000;

export interface Member {
  liveID: string;
  userID: string;
}

interface MuteRequest extends Member {
  muted: boolean;
  /** Tells the others. The mute counts only with it. */
  onMuteCompleted?: (mute: Member & { muted: boolean }) => Promise<unknown> | undefined;
}

/** Rejects when it isn't known to be done. An answer that comes later is not announced. */
export async function muteMember({ liveID, userID, muted, onMuteCompleted }: MuteRequest): Promise<void> {
  await new Promise<void>((resolve, reject) => {
    const cancel = systemClock.at(systemClock.now() + PATIENCE_MS, () => reject(new Error('MUTE_TIMEOUT')));
    void audience.operations
      .disableSendMessage({ liveID, userID, isDisable: muted, onSuccess: resolve, onError: reject })
      .finally(cancel);
  });
  await onMuteCompleted?.({ liveID, userID, muted });
}
