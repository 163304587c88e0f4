/*
 * Turns captions on and off with one footer button, gold while they are on. It keeps no state of
 * its own: `useCaptionSettings` supplies both the current value and the way to change it.
 */
import { useKitTranslation } from '@/i18n/live-kit';
import { languageOutline } from '@/ui/glyphs/language-outline';
import { Pressable } from '@/ui/Pressable';
import { ROOM_COLORS } from '@/ui/room-look';
import { LiveRoomFooterIcon } from '../room/LiveRoomFooterIcon';
import { useCaptionSettings } from './caption-settings';

/** In the footer of a live room. */
export function CaptionSwitch() {
  const { t } = useKitTranslation();
  const settings = useCaptionSettings();
  // Without settings there is nothing to switch, so the footer shows no button.
  if (!settings) return null;
  const { enabled, onEnabledChange } = settings;
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityState={{ checked: enabled }}
      accessibilityLabel={t('captions.title')}
      analytics="live.caption.toggle"
      hitSlop={4}
      onPress={() => onEnabledChange(!enabled)}
    >
      <LiveRoomFooterIcon of={languageOutline} color={enabled ? ROOM_COLORS.gold : undefined} />
    </Pressable>
  );
}
