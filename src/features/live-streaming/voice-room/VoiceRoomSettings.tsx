/*
 * Shows a sheet of up to three tiles: voice effects for somebody on a seat, captions where their
 * settings exist, and sharing where a callback is given. The effects panel stands beside the
 * sheet, not inside it, but depends on the same visibility, so hiding the sheet hides both.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LiveSheet } from '@/features/live-kit/public/dialogs';
import { AudioEffectPanel } from '@/features/live-kit/public/effects';
import { PanelTile, PanelTiles, PanelTitle } from '@/features/live-kit/public/panel-parts';
import { useTranslation } from '@/i18n';
import { useKitTranslation } from '@/i18n/live-kit';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { languageOutline } from '@/ui/glyphs/language-outline';
import { options } from '@/ui/glyphs/options';
import { shareSocialOutline } from '@/ui/glyphs/share-social-outline';
import { useCaptionSettings } from '../captions/caption-settings';

interface VoiceRoomSettingsProps {
  visible: boolean;
  liveID: string;
  /** Only who is heard has a voice to change. */
  isSeated: boolean;
  /** While there is an invitation to give. */
  onShare: (() => void) | undefined;
  /**
   * Also called by the share tile, not just when the sheet is dismissed.
   */
  onClose: () => void;
}

/** What is seldom needed in a voice room. */
export function VoiceRoomSettings({ visible, liveID, isSeated, onShare, onClose }: VoiceRoomSettingsProps) {
  const { t } = useKitTranslation();
  // The share label is among the app's own texts, while the other labels come from the kit's.
  const { t: appText } = useTranslation();
  // Added to a fixed 20, so an inset of 34 leaves 54 below the tiles.
  const { bottom } = useSafeAreaInsets();
  // Without a value there is no captions tile. With one, the tile shows the current setting and a
  // tap turns it round.
  const captions = useCaptionSettings();
  // Set by the effects tile and cleared by the panel's own close. The panel also needs the sheet
  // visible and the person seated, so losing the seat takes it away at once.
  const [isTuning, setTuning] = useState(false);
  return (
    <>
      <LiveSheet visible={visible} onClose={onClose}>
        <PanelTitle>{t('anchor.more')}</PanelTitle>
        <View style={[styles.tiles, { paddingBottom: bottom + 20 }]}>
          <PanelTiles>
            {isSeated && (
              <PanelTile
                label={t('liveStreamAction.audioEffect')}
                icon={<Glyph of={options} size={24} color={PALETTE.brand} />}
                analytics="voice_live.settings.audio"
                onPress={() => setTuning(true)}
              />
            )}
            {captions && (
              <PanelTile
                label={t('captions.title')}
                icon={<Glyph of={languageOutline} size={24} color={PALETTE.brand} />}
                isChosen={captions.enabled}
                analytics="voice_live.settings.captions"
                onPress={() => captions.onEnabledChange(!captions.enabled)}
              />
            )}
            {onShare && (
              <PanelTile
                label={appText('party:videoRoom.a11y.share')}
                icon={<Glyph of={shareSocialOutline} size={24} color={PALETTE.brand} />}
                analytics="voice_live.settings.share"
                onPress={() => {
                  // The sheet is told to close before sharing begins, so that it isn't still
                  // wanted open over whatever the share brings up.
                  onClose();
                  onShare();
                }}
              />
            )}
          </PanelTiles>
        </View>
      </LiveSheet>
      <AudioEffectPanel
        visible={visible && isSeated && isTuning}
        liveID={liveID}
        onClose={() => setTuning(false)}
      />
    </>
  );
}

/**
 * Just the sides are fixed here; the bottom padding depends on the device and is added inline.
 */
const styles = StyleSheet.create({ tiles: { paddingHorizontal: 20 } });
