/*
 * Gives the room's footer button its gift icon, gold colour and translated label, and leaves the
 * press and its analytics name to the caller.
 */
import type { ComponentProps } from 'react';
import { useKitTranslation } from '@/i18n/live-kit';
import { gift } from '@/ui/glyphs/gift';
import { ROOM_COLORS } from '@/ui/room-look';
import { RoomFooterButton } from '../room/frame/RoomFooterButton';

export function GiftButton(press: Pick<ComponentProps<typeof RoomFooterButton>, 'analytics' | 'onPress'>) {
  const { t } = useKitTranslation();
  return <RoomFooterButton {...press} icon={gift} color={ROOM_COLORS.gold} label={t('gift.title')} />;
}
