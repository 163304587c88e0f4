/*
 * Draws the footer's gold gift button: its look and label are set here, and the caller gives only
 * the analytics and what a press does.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { gift } from '@/ui/pictures/glyphs/gift';
import { RoomFooterButton } from '../screen/frame/RoomFooterButton';

export function LiveGiftButton(
  press: Pick<ComponentProps<typeof RoomFooterButton>, 'analytics' | 'onPress'>,
) {
  const { t } = useTranslation('liveKit');
  return <RoomFooterButton {...press} icon={gift} color={ROOM_COLORS.gold} label={t('gift.title')} />;
}
