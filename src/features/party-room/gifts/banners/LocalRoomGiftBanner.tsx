/*
 * Holds the count of the gifts the user is sending in a row. A parent drives it through the ref:
 * increment adds to the count, shows the banner and restarts the hide timer, and reset hides it
 * early. The timer ends in the same reset.
 */
import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { GiftBannerFrame } from './GiftBannerFrame';
import type { Beat } from './use-beat';

const QUICK_BEAT: Beat = [
  [1.16, 90],
  [0.98, 80],
  [1, 100],
];

export interface LocalRoomGiftBannerHandle {
  increment(steps?: number): void;
  reset(): void;
}

interface LocalRoomGiftBannerProps {
  ref?: Ref<LocalRoomGiftBannerHandle>;
  displayMs?: number;
  giftName: string;
  sender: string;
  senderAvatarUrl?: string | null;
}

/** Counts what the user sends, until they have paused for a while. */
export function LocalRoomGiftBanner({ ref, displayMs = 2000, ...gift }: LocalRoomGiftBannerProps) {
  const [{ count, isVisible }, setBanner] = useState({ count: 0, isVisible: false });
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const reset = useCallback(() => {
    clearTimeout(hideTimer.current);
    // The count is kept, since the frame still shows it while it fades out.
    setBanner(({ count }) => ({ count, isVisible: false }));
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      increment(steps = 1) {
        // At least one whole step is added: 2.7 adds 2, and 0 or a negative number adds 1.
        const added = Math.max(1, Math.floor(steps));
        // The last count stays readable while the banner leaves, and the next one begins anew.
        setBanner((held) => ({ count: held.isVisible ? held.count + added : added, isVisible: true }));
        // Each step pushes the end back: with 2000 ms, steps at 0 and 1500 hide the banner at
        // 3500.
        clearTimeout(hideTimer.current);
        hideTimer.current = setTimeout(reset, displayMs);
      },
      reset,
    }),
    [displayMs, reset],
  );

  // Without this, a timer could still set state after the banner has gone.
  useEffect(() => () => clearTimeout(hideTimer.current), []);

  // True only until the first step. From then on the frame stays mounted, so that it can slide out
  // and in again.
  if (count === 0) return null;
  return (
    <GiftBannerFrame
      {...gift}
      isVisible={isVisible}
      count={count}
      beat={QUICK_BEAT}
      beatKey={String(count)}
      testID="party-room-own-gift-banner"
    />
  );
}
