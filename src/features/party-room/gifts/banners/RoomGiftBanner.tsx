/*
 * Turns a count that comes as text back into the number the shared frame needs: 'x12' gives 12,
 * and text without digits gives 0.
 */
import { memo } from 'react';
import { GiftBannerFrame } from './GiftBannerFrame';

interface RoomGiftBannerProps {
  /** An x and the number. */
  count: string;
  giftName: string;
  /**
   * Part of the beat key, so the heart beats again for a new one even if count, gift and sender
   * are the same.
   */
  presentationKey: number;
  sender: string;
  senderAvatarUrl?: string | null;
  visible: boolean;
}

/** What another person has sent. */
export const RoomGiftBanner = memo(({ count, presentationKey, visible, ...gift }: RoomGiftBannerProps) => (
  <GiftBannerFrame
    {...gift}
    isVisible={visible}
    count={Number(count.replace(/\D/g, ''))}
    beatKey={`${count} ${gift.giftName} ${presentationKey} ${gift.sender}`}
    testID="party-room-gift-banner"
  />
));
