/*
 * Gives a room's screen its way to the gift sheet: a ready-made button, and the hook behind it for
 * other controls that open the same sheet. Both go through the panel store, and neither holds any
 * state of its own.
 */
import { useCallback } from 'react';
import { useLiveGiftCatalog } from '@/features/rooms/public/gift-catalog';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { giftOutline } from '@/ui/pictures/glyphs/gift-outline';
import { LiveRoomActionButton } from '../../screen/LiveRoomActionButton';
import { openLiveGiftPanel } from '../sending/panel-store';

/**
 * The callback stays the same until roomId changes. A missing room is passed on as an empty
 * string.
 */
export const useOpenGiftSheet = (roomId: string | null | undefined) =>
  useCallback(() => openLiveGiftPanel(roomId ?? ''), [roomId]);

interface GiftButtonProps {
  roomId: string;
  testID?: string;
}

/** Opens the gift sheet. Where nothing is on sale, there is no button. */
export function GiftButton({ roomId, testID = 'live-gift-button' }: GiftButtonProps) {
  const { t } = useTranslation('party');
  const { isSuccess, gifts } = useLiveGiftCatalog();
  const openSheet = useOpenGiftSheet(roomId);
  // Only a catalog that has loaded and is empty removes the button. While it loads or after a
  // failure the button stays, and the sheet can show that state.
  if (isSuccess && gifts.length === 0) return null;
  return (
    <LiveRoomActionButton
      variant="round"
      accessibilityLabel={t('liveGifts.a11y.openPanel')}
      analytics="party.live_gifts.open_panel"
      onPress={openSheet}
      testID={testID}
    >
      <Glyph of={giftOutline} size={21} color={PALETTE.white} />
    </LiveRoomActionButton>
  );
}
