/*
 * Turns each gift event of the SDK into a toast, a local chat line and, where the gift has a
 * resource, a queued animation. All three share the event's key, which also keeps a repeated event
 * from showing twice. The caller renders the toasts and the current effect, and reports back when
 * either has ended.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { createKeyMemory, useGiftEffectQueue } from '@/features/live-gifts/public/effects';
import { appendLocalTip } from '@/features/live-kit/public/barrage';
import type { BarrageListToast } from '@/features/live-kit/public/chat';
import { useGiftState } from '@/features/live-kit/public/gifts';
import { type LiveInfo, useLoginState } from '@/features/live-kit/public/state';
import { useKitTranslation } from '@/i18n/live-kit';
import { useGiftName } from './gift-name';
import { readReceivedGift } from './received-gift';

const REMEMBERED_GIFTS = 200;

export interface GiftToast extends BarrageListToast {
  giftName: string;
  count: number;
}

/**
 * Every gift in the room shows for a moment, stays as a line in this device's chat, and plays its animation once the
 * room is in view.
 */
export function useReceivedGifts(liveID: string, owner: LiveInfo['liveOwner'], isInView: boolean) {
  const { t, i18n } = useKitTranslation();
  const { loginUserInfo } = useLoginState();
  const { addGiftListener, setLanguage } = useGiftState(liveID);
  const [toasts, setToasts] = useState<readonly GiftToast[]>([]);
  const effects = useGiftEffectQueue(isInView, liveID);
  const nameGift = useGiftName();
  const [isNew] = useState(() => createKeyMemory(REMEMBERED_GIFTS));

  // Sees the latest owner, names and texts without being a dependency, so the listener stays in
  // place when those change.
  const receive = useEffectEvent((event: unknown) => {
    const received = readReceivedGift(event);
    // The order matters: an event that can't be read has no key to check or remember.
    if (!received || !isNew(received.eventKey)) return;
    const { eventKey, gift, sender, count, iconURL } = received;
    const { userID, nickname, userName, avatarURL } = sender;
    const name = nameGift(gift) || t('gift.title');
    // The count is written out from two upwards: three roses read "Rose x3", a single one just
    // "Rose".
    const toast: GiftToast = {
      id: eventKey,
      senderUserID: userID,
      name: nickname || userName || userID,
      avatarURL,
      iconURL,
      desc: t('barrage.giftSent', { gift: count > 1 ? `${name} x${count}` : name }),
      giftName: name,
      count,
    };
    setToasts((shown) => [...shown, toast]);

    // Without the check for `undefined`, an unknown owner and a user who is not logged in would
    // count as the same person.
    const isOwn = owner !== undefined && owner.userID === loginUserInfo?.userID;
    const receiver = isOwn ? t('anchor.giftToMe') : owner?.userName || owner?.userID || t('common.anchor');
    const textContent = t('anchor.giftTo', { gift: name, count, receiver });
    void appendLocalTip({
      liveID,
      message: { sender, gift, count, textContent, messageID: eventKey, timestamp: Date.now() },
    });
    const { giftID, resourceURL } = gift;
    // A gift without a resource still has its toast and chat line, but nothing to play.
    if (resourceURL) effects.enqueue({ giftId: giftID, resourceURL, eventKey });
  });

  useEffect(() => {
    if (!liveID) return;
    const listener = addGiftListener('onReceiveGift', (event) => receive(event));
    return () => listener?.remove();
  }, [liveID, addGiftListener]);

  // The SDK names the gifts in two languages.
  const language = i18n.language.startsWith('zh') ? 'zh-Hans' : 'en';
  // Runs again when the app's language changes. Any Chinese variant asks for 'zh-Hans', and every
  // other language for 'en'.
  useEffect(() => {
    if (liveID) void setLanguage({ liveID, language });
  }, [liveID, language, setLanguage]);

  return {
    toasts,
    onToastClosed: ({ id }: Pick<GiftToast, 'id'>) =>
      setToasts((shown) => shown.filter((one) => one.id !== id)),
    /** For a `GiftEffectHost`. */
    effect: effects.current,
    onEffectEnd: effects.complete,
  };
}
