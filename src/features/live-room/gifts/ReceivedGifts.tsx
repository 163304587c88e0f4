/*
 * Listens for the room's gifts and hands each one to three places: the shared notices, the local
 * chat and the queue of animations. An event goes on only if it can be read and its key is new, so
 * a gift delivered twice counts once. The component itself draws nothing but the host of the
 * current animation.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { appendLocalTip } from '@/features/live-kit/chat/use-barrage-state';
import { useGiftState } from '@/features/live-kit/gifts/gift-state';
import type { LiveInfo } from '@/features/live-kit/live-list/live-list-store';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { useTranslation } from '@/i18n';
import { useOwnerName } from '../people/use-owner-name';
import type { GiftNotices } from './create-gift-notices';
import { GiftEffectHost } from './effects/GiftEffectHost';
import { createKeyMemory } from './effects/key-memory';
import { useGiftEffectQueue } from './effects/use-gift-effect-queue';
import { useGiftName } from './gift-name';
import { readReceivedGift } from './received-gift';

const REMEMBERED_GIFTS = 200;

interface ReceivedGiftsProps {
  liveID: string;
  owner: LiveInfo['liveOwner'];
  isInView: boolean;
  notices: GiftNotices;
}

/**
 * Every gift in the room is noticed for a moment, stays as a line in this device's chat, and plays its animation once
 * the room is in view. The page around it isn't drawn anew for any of this.
 */
export function ReceivedGifts({ liveID, owner, isInView, notices }: ReceivedGiftsProps) {
  const { t, i18n } = useTranslation('liveKit');
  const { loginUserInfo } = useLoginState();
  const { addGiftListener, setLanguage, refreshUsableGifts } = useGiftState(liveID);
  const effects = useGiftEffectQueue(isInView, liveID);
  const nameGift = useGiftName();
  const ownerName = useOwnerName(owner, t('common.anchor'));
  // Made once per mount through the state's initializer; a memory made on each render would take a
  // repeated gift for a new one.
  const [isNew] = useState(() => createKeyMemory(REMEMBERED_GIFTS));

  // An effect event sees the latest names, owner and language when a gift arrives, so a change in
  // them doesn't make the listener below subscribe anew.
  const receive = useEffectEvent((event: unknown) => {
    const received = readReceivedGift(event);
    if (!received || !isNew(received.eventKey)) return;
    const { eventKey, gift, sender, count, iconURL } = received;
    const { userID, nickname, userName, avatarURL } = sender;
    const name = nameGift(gift) || t('gift.title');
    // The coins are those of the whole gift: 3 pieces at 10 coins make 30, and a price that isn't
    // a number counts as 0.
    const notice = {
      id: eventKey,
      senderUserID: userID,
      name: nickname || userName || userID,
      avatarURL,
      iconURL,
      giftID: gift.giftID,
      giftName: name,
      count,
      coins: count * (Number(gift.coins) || 0),
    };
    // The text is made from the sum it is given: a sum of 3 adds "x3" to the gift's name, a sum of
    // 1 leaves the name alone.
    notices.add(notice, (sum) => t('barrage.giftSent', { gift: sum > 1 ? `${name} x${sum}` : name }));

    // Without the check for an owner, an unknown owner and an unknown user would both be undefined
    // and pass for the same person.
    const isOwn = owner !== undefined && owner.userID === loginUserInfo?.userID;
    const receiver = isOwn ? t('anchor.giftToMe') : ownerName;
    const textContent = t('anchor.giftTo', { gift: name, count, receiver });
    void appendLocalTip({
      liveID,
      message: { sender, gift, count, textContent, messageID: eventKey, timestamp: Date.now() },
    });
    const { giftID, resourceURL } = gift;
    // A gift without a resource has nothing to play, but its notice and chat line are already
    // made.
    if (resourceURL) effects.enqueue({ giftId: giftID, resourceURL, eventKey });
  });

  useEffect(() => {
    if (!liveID) return;
    const listener = addGiftListener('onReceiveGift', (event) => receive(event));
    return () => listener?.remove();
  }, [liveID, addGiftListener]);

  // The SDK names the gifts in two languages.
  const language = i18n.language.startsWith('zh') ? 'zh-Hans' : 'en';
  // The gifts are fetched again after the language is set, not beside it, so that the list is
  // asked for in the new language.
  useEffect(() => {
    if (liveID) void setLanguage({ liveID, language }).then(() => refreshUsableGifts({ liveID }));
  }, [liveID, language, setLanguage, refreshUsableGifts]);

  return <GiftEffectHost effect={effects.current} onComplete={effects.complete} />;
}
