/*
 * Shows the live's cover as a button and, below it in the tree, the sheet of preset covers. What a
 * press does is decided by the cover hook: it hands in `change`, and says when the presets are
 * open or a selection is under way. In the sheet a tap only marks a preset, and the button at the
 * bottom passes the marked one to the hook. Nothing here stores the chosen cover; the new picture
 * comes back through `cover.url`.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmarkCircle } from '@/ui/pictures/glyphs/checkmark-circle';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { DEFAULT_AVATAR_SOURCE } from '../images/Avatar';
import { PRESET_COVERS } from './covers';
import type { useLiveCover } from './use-live-cover';

/**
 * Used for the frame and the picture alike. The picture is placed absolutely, so it needs a size
 * of its own.
 */
const COVER = 92;

interface CoverFieldProps {
  /**
   * Derived from the hook, so a change to what it returns shows up here as a type error.
   */
  cover: ReturnType<typeof useLiveCover>;
  disabled: boolean;
}

export function CoverField({ cover, disabled }: CoverFieldProps) {
  const { t } = useTranslation('liveKit');
  // A missing `change` disables the button, as there is nothing a press could do. During a
  // selection the spinner covers the picture and further presses are blocked, so a second
  // selection cannot begin from here.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('beforeLive.cover')}
        accessibilityState={{ busy: cover.isSelecting }}
        analytics="live_kit.before_live.change_cover"
        disabled={disabled || cover.isSelecting || !cover.change}
        onPress={cover.change}
        style={styles.cover}
      >
        <RemotePicture url={cover.url} fallback={DEFAULT_AVATAR_SOURCE} style={styles.coverPicture} />
        {cover.isSelecting && (
          <View style={styles.busy}>
            <ActivityIndicator color={PALETTE.white} />
          </View>
        )}
        <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.caption}>
          {t('beforeLive.cover')}
        </Text>
      </Pressable>
      <PresetCovers
        visible={cover.isChoosingPreset}
        onChoose={cover.choosePreset}
        onClose={cover.closePresets}
      />
    </>
  );
}

interface PresetCoversProps {
  visible: boolean;
  /**
   * Called by the confirming button, not by a tap on a preset.
   */
  onChoose: (cover: string) => void;
  onClose: () => void;
}

function PresetCovers({ visible, onChoose, onClose }: PresetCoversProps) {
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  // Follows rotation and resizing. The list may take 60 percent of it, so 480 of 800 points, which
  // leaves room for the title and the button.
  const { height } = useWindowDimensions();
  // The first preset is marked from the start, so the button has one to hand on without a tap. The
  // mark lives outside the sheet's content and this component stays mounted, so a mark that was
  // not confirmed is still there when the sheet opens again. The default covers an empty list,
  // whose first entry is undefined.
  const [selected = '', select] = useState(PRESET_COVERS[0]);
  // Presets are told apart by their own string, both as key and for the mark, so the list must not
  // hold one twice. Labels and test IDs count from 1.
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <Text variant="heading" accessibilityRole="header" style={styles.title}>
        {t('beforeLive.cover')}
      </Text>
      <SheetScrollView style={{ maxHeight: height * 0.6 }} contentContainerStyle={styles.presets}>
        {PRESET_COVERS.map((preset, index) => (
          <Pressable
            key={preset}
            accessibilityRole="button"
            accessibilityLabel={`${t('beforeLive.cover')} ${index + 1}`}
            accessibilityState={{ selected: preset === selected }}
            analytics="live_kit.before_live.select_preset"
            onPress={() => select(preset)}
            style={[styles.preset, preset === selected && styles.selected]}
            testID={`live-cover-${index + 1}`}
          >
            <RemotePicture url={preset} style={styles.picture} />
            {preset === selected && (
              <View style={styles.mark}>
                <Glyph of={checkmarkCircle} size={22} color={PALETTE.brand} />
              </View>
            )}
          </Pressable>
        ))}
      </SheetScrollView>
      <GradientActionButton
        analytics="live_kit.before_live.use_preset"
        label={t('beforeLive.cover')}
        onPress={() => onChoose(selected)}
        style={[styles.use, { marginBottom: bottom + 16 }]}
      />
    </BottomSheet>
  );
}

/**
 * Three tiles of 33.33 percent make 99.99, which just fits one row before wrapping. Each preset
 * has a transparent border as wide as the selected one's, so marking it changes the colour and
 * does not shift the picture.
 */
const styles = StyleSheet.create({
  cover: { width: COVER, height: COVER, borderRadius: 14, overflow: 'hidden', justifyContent: 'flex-end' },
  coverPicture: { position: 'absolute', width: COVER, height: COVER },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(18, 8, 40, 0.56)',
  },
  caption: {
    paddingVertical: 3,
    color: PALETTE.white,
    textAlign: 'center',
    backgroundColor: 'rgba(18, 8, 40, 0.68)',
  },
  title: { marginBottom: 12, color: DARK_SHEET.text, textAlign: 'center' },
  presets: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 14 },
  preset: { width: '33.33%', padding: 3, borderRadius: 17, borderWidth: 3, borderColor: 'transparent' },
  selected: { borderColor: DARK_SHEET.accent },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 12 },
  mark: { position: 'absolute', right: 8, bottom: 8, borderRadius: 11, backgroundColor: PALETTE.white },
  use: { marginTop: 12, marginHorizontal: 20 },
});
