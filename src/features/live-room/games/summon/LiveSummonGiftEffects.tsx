import { useEffect, useEffectEvent, useRef } from 'react';
import { systemClock } from '@/core/time/clock';
import {
  hasToldMessages,
  sendCustomMessage,
  sendTextMessage,
  useBarrageValue,
} from '@/features/live-kit/chat/use-barrage-state';
import { useLiveGiftCatalog } from '@/features/rooms/public/gift-catalog';
import { appI18n } from '@/i18n';
import { GiftEffectHost } from '../../gifts/effects/GiftEffectHost';
import { useGiftEffectQueue } from '../../gifts/effects/use-gift-effect-queue';
import {
  decodeLiveSummonGiftBarrage,
  encodeLiveSummonGiftBroadcast,
  LIVE_SUMMON_GIFT_BUSINESS_ID,
  type LiveSummonGiftBroadcast,
  type SummonPlayback,
} from './gift-broadcast';

const TRY_AGAIN_MS = 2000;

interface LiveSummonGiftEffectsProps {
  liveID: string;
  /** The room is in view. What comes meanwhile waits. */
  active: boolean;
  /** What this device has drawn, the latest last. */
  playbacks?: readonly SummonPlayback[];
}

/** Plays what was drawn in the room, and tells the others of one's own. */
export const LiveSummonGiftEffects = (props: LiveSummonGiftEffectsProps) => (
  <RoomEffects key={props.liveID} {...props} />
);

function RoomEffects({ liveID, active, playbacks = [] }: LiveSummonGiftEffectsProps) {
  const { current, enqueue, complete } = useGiftEffectQueue(active, liveID);
  /** Every order that has been played, or was there before. */
  const seen = useRef(new Set<string>());
  const play = useEffectEvent(({ orderId, effects }: LiveSummonGiftBroadcast, isSilent = false) => {
    if (seen.current.has(orderId)) return;
    seen.current.add(orderId);
    if (isSilent) return;
    for (const { giftOrderId, giftId, resourceUrl } of effects)
      enqueue({ giftId, resourceURL: resourceUrl, eventKey: giftOrderId });
  });

  useEffect(() => {
    for (const playback of playbacks) play(playback);
  }, [playbacks]);

  const announced = useRef(0);
  const visit = useRef(new AbortController());
  useEffect(() => () => visit.current.abort(), []);
  useEffect(() => {
    if (!active) return;
    for (const playback of playbacks.slice(announced.current))
      void announce(liveID, playback, visit.current.signal);
    announced.current = playbacks.length;
  }, [active, playbacks, liveID]);

  // What plays is the server's own gift: an address in a message could lead anywhere.
  const { gifts, isPending } = useLiveGiftCatalog();
  const playTold = useEffectEvent((broadcast: LiveSummonGiftBroadcast, isSilent: boolean) => {
    const effects = broadcast.effects.flatMap((effect) => {
      const gift = gifts.find(({ giftId }) => giftId === effect.giftId);
      return gift ? { ...effect, resourceUrl: gift.animationUrl ?? gift.iconUrl } : [];
    });
    play({ ...broadcast, effects }, isSilent);
  });

  const messages = useBarrageValue(liveID, ({ messageList }) => messageList);
  const isTold = useBarrageValue(liveID, hasToldMessages);
  const hasHistory = useRef(false);
  useEffect(() => {
    // A newcomer gets the room's earlier messages at once.
    const isHistory = !hasHistory.current;
    if (isTold) hasHistory.current = true;
    for (const message of messages) {
      const broadcast = decodeLiveSummonGiftBarrage(message);
      // Until the gifts are known, it waits.
      if (broadcast && (isHistory || !isPending)) playTold(broadcast, isHistory);
    }
  }, [messages, isTold, isPending]);

  return <GiftEffectHost effect={current} onComplete={complete} />;
}

/** A line in the chat for each gift, and the message that has the others' apps play them, until it gets through. */
async function announce(liveID: string, playback: SummonPlayback, signal: AbortSignal) {
  for (const { displayName: gift, quantity: count } of playback.chatMessages)
    void sendTextMessage({ liveID, text: appI18n.t('liveKit:summon.sent', { gift, count }) });
  const message = {
    liveID,
    businessID: LIVE_SUMMON_GIFT_BUSINESS_ID,
    data: encodeLiveSummonGiftBroadcast(playback),
  };
  while (!signal.aborted) {
    const isSent = await new Promise<boolean>((resolve) => {
      void sendCustomMessage({
        ...message,
        onSuccess: () => resolve(true),
        onError: () => resolve(false),
      });
    });
    if (isSent) return;
    await systemClock.wait(TRY_AGAIN_MS, signal).catch(() => {});
  }
}
