import type { LiveGiftCatalogItem } from '@orlavo/shared-types/live-gift';
import { useEffect, useRef, useState } from 'react';
import { isNativeTimeoutError } from '@/features/live-kit/calls/state-result';
import { type LiveGift, useGiftState } from '@/features/live-kit/gifts/gift-state';
import { newShortId } from '@/platform/ids';
import type { GiftOutcome } from './orders/create-gift-sending';
import { sendRoomGift } from './orders/gift-sending';

interface RoomNames {
  /** The room in the SDK, and on the server. */
  liveID: string;
  roomId: string;
  sessionId: string;
}

/** Sends one gift at a time. Leaving the room gives up a gift that isn't on its way to the SDK yet. */
export function useGiftSending({ liveID, roomId, sessionId }: RoomNames) {
  const { sendGift } = useGiftState(liveID);
  const [step, setStep] = useState<'idle' | 'sending' | 'confirming'>('idle');
  const isBusy = useRef(false);
  const visit = useRef(new AbortController());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each session of a room is a visit of its own
  useEffect(() => {
    const controller = new AbortController();
    visit.current = controller;
    isBusy.current = false;
    setStep('idle');
    return () => controller.abort();
  }, [liveID, roomId, sessionId]);

  const show = (giftID: string) =>
    new Promise<'shown' | 'unknown'>((resolve, reject) => {
      void sendGift({
        liveID,
        giftID,
        count: 1,
        onSuccess: () => resolve('shown'),
        onError: (error) => (isNativeTimeoutError(error) ? resolve('unknown') : reject(error)),
      });
    });

  /** Null when nothing is to be said: another gift is under way, or the viewer has left. */
  async function send({ giftID }: LiveGift, { giftId, priceCoins }: LiveGiftCatalogItem) {
    if (isBusy.current) return null;
    isBusy.current = true;
    setStep('sending');
    const { signal } = visit.current;
    const outcome: GiftOutcome = await sendRoomGift({
      roomId,
      request: {
        sessionId,
        giftId,
        tencentGiftId: giftID,
        tencentUnitCoins: priceCoins,
        quantity: 1,
        idempotencyKey: `tencent-gift-${liveID}-${Date.now()}-${newShortId()}`,
      },
      show: () => show(giftID),
      onConfirming: (isConfirming) => setStep(isConfirming ? 'confirming' : 'sending'),
      signal,
    }).catch(() => 'pending');
    if (signal.aborted) return null;
    isBusy.current = false;
    setStep('idle');
    return outcome;
  }

  return { isSending: step !== 'idle', isConfirming: step === 'confirming', send };
}
