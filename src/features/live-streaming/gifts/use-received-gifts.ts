import { useEffect, useEffectEvent, useState } from 'react';
import { appendLocalTip } from '@/features/live-kit/public/barrage';
import type { BarrageListToast } from '@/features/live-kit/public/chat';
import { useGiftState } from '@/features/live-kit/public/gifts';
import { type LiveInfo, useLoginState } from '@/features/live-kit/public/state';
import { useKitTranslation } from '@/i18n/live-kit';
import { newShortId } from '@/platform/ids';
import { readReceivedGift } from './received-gift';

/** Every gift in the room shows for a moment, and stays as a line in this device's chat. */
export function useReceivedGifts(liveID: string, owner: LiveInfo['liveOwner']) {
  const { t, i18n } = useKitTranslation();
  const { loginUserInfo } = useLoginState();
  const { addGiftListener, setLanguage } = useGiftState(liveID);
  const [toasts, setToasts] = useState<readonly BarrageListToast[]>([]);

  const receive = useEffectEvent((event: unknown) => {
    const received = readReceivedGift(event);
    if (!received) return;
    const { gift, sender, count, iconURL } = received;
    const { userID, nickname, userName, avatarURL } = sender;
    const name = gift.name ?? '';
    const toast: BarrageListToast = {
      id: `gift-toast-${newShortId()}`,
      senderUserID: userID,
      name: nickname || userName || userID,
      avatarURL,
      iconURL,
      desc: t('barrage.giftSent', { gift: count > 1 ? `${name} x${count}` : name }),
    };
    setToasts((shown) => [...shown, toast]);

    const isOwn = owner !== undefined && owner.userID === loginUserInfo?.userID;
    const receiver = isOwn ? t('anchor.giftToMe') : owner?.userName || owner?.userID || '';
    const textContent = t('anchor.giftTo', { gift: name, count, receiver });
    const messageID = `gift_${newShortId()}`;
    void appendLocalTip({
      liveID,
      message: { sender, gift, count, textContent, messageID, timestamp: Date.now() },
    });
  });

  useEffect(() => {
    if (!liveID) return;
    const listener = addGiftListener('onReceiveGift', (event) => receive(event));
    return () => listener?.remove();
  }, [liveID, addGiftListener]);

  // The SDK names the gifts in two languages.
  const language = i18n.language.startsWith('zh') ? 'zh-Hans' : 'en';
  useEffect(() => {
    if (liveID) void setLanguage({ liveID, language });
  }, [liveID, language, setLanguage]);

  return {
    toasts,
    onToastClosed: ({ id }: BarrageListToast) => setToasts((shown) => shown.filter((one) => one.id !== id)),
  };
}
