/*
 * Shows a switch for gift effects and one for their sound, both reading and writing the
 * `useGiftPlayback` store. The effect queue and the players read the same store, so a press
 * reaches them without a callback. Sound depends on effects: while these are off, its tile looks
 * off and is disabled.
 */
import { PanelTile } from '@/features/live-kit/panels/PanelTile';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { sparkles } from '@/ui/pictures/glyphs/sparkles';
import { sparklesOutline } from '@/ui/pictures/glyphs/sparkles-outline';
import { volumeHigh } from '@/ui/pictures/glyphs/volume-high';
import { volumeMuteOutline } from '@/ui/pictures/glyphs/volume-mute-outline';
import { useGiftPlayback } from './gift-playback';

interface GiftPlaybackControlsProps {
  /** The sheet they stand in, as its analytics names it. */
  surface: 'video_live.settings' | 'video_live.audience.settings' | 'voice_live.settings';
}

/** Two tiles among others of a room's settings. */
export function GiftPlaybackControls({ surface }: GiftPlaybackControlsProps) {
  const { t } = useTranslation('liveKit');
  const { effectsEnabled, soundEnabled } = useGiftPlayback();
  // Only for display. With effects off and `soundEnabled` true this is false, and turning effects
  // on again brings the sound back. The press below therefore flips `soundEnabled` and not this
  // value, and `setState` merges, so the other field stays.
  const hasSound = effectsEnabled && soundEnabled;
  return (
    <>
      <PanelTile
        label={t('gift.effects')}
        icon={<Glyph of={effectsEnabled ? sparkles : sparklesOutline} size={24} color={DARK_SHEET.accent} />}
        isOn={effectsEnabled}
        analytics={`${surface}.gift_effects.toggle`}
        testID={`${surface}.gift-effects`}
        onPress={() => useGiftPlayback.setState({ effectsEnabled: !effectsEnabled })}
      />
      <PanelTile
        label={t('gift.sounds')}
        icon={<Glyph of={hasSound ? volumeHigh : volumeMuteOutline} size={24} color={DARK_SHEET.accent} />}
        isOn={hasSound}
        disabled={!effectsEnabled}
        accessibilityHint={effectsEnabled ? undefined : t('gift.soundsNeedEffects')}
        analytics={`${surface}.gift_sound.toggle`}
        testID={`${surface}.gift-sound`}
        onPress={() => useGiftPlayback.setState({ soundEnabled: !soundEnabled })}
      />
    </>
  );
}
