/*
 * Shows the cover of the room to be, the two places it can come from and the error of the last
 * attempt. The state comes from the cover hook; the component only turns it into pictures, labels
 * and presses. The round button on the picture and the album button start the same pick, and the
 * hook then changes the address, the busy flag and the error that are drawn here.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { camera } from '@/ui/pictures/glyphs/camera';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { useFailureText } from '@/ui/states/use-failure-text';
import { Text } from '@/ui/text/Text';
import type { useRoomCover } from './use-room-cover';

/**
 * The type is taken from the hook itself, so a change there that breaks this component shows up as
 * a type error.
 */
export function RoomCoverField({ cover }: { cover: ReturnType<typeof useRoomCover> }) {
  const { t } = useTranslation('party');
  const describe = useFailureText();
  // The busy layer comes before the round button, so that button is drawn above it and still takes
  // presses; the hook ignores a second pick while one is running. The album button is disabled for
  // that time and changes its label. Without an avatar the address is null, which is why the
  // picture is also given a fallback.
  return (
    <View style={styles.field}>
      <View style={styles.frame}>
        <RemotePicture
          url={cover.url}
          fallback={sharedAssets.avatar}
          style={styles.picture}
          testID="party-create-sheet-cover-image"
        />
        {cover.isUploading && (
          <View style={styles.busy}>
            <ActivityIndicator color={PALETTE.white} />
          </View>
        )}
        <Pressable
          analytics="party.party_create_sheet.change_cover"
          accessibilityLabel={t('createSheet.a11y.changeCover')}
          accessibilityRole="button"
          hitSlop={8}
          onPress={cover.pickFromAlbum}
          style={styles.camera}
          testID="party-create-sheet-camera-button"
        >
          <Glyph of={camera} size={16} color={PALETTE.white} />
        </Pressable>
      </View>
      <View style={styles.sources} testID="party-create-sheet-cover-button-row">
        <Source
          analytics="party.party_create_sheet.use_avatar_cover"
          isChosen={cover.source === 'avatar'}
          label={t('createSheet.coverUseAvatar')}
          onPress={cover.useAvatar}
          testID="party-create-sheet-use-avatar-button"
        />
        <Source
          analytics="party.party_create_sheet.choose_album_cover"
          disabled={cover.isUploading}
          isChosen={cover.source === 'album'}
          label={t(cover.isUploading ? 'createSheet.coverUploading' : 'createSheet.coverFromAlbum')}
          onPress={cover.pickFromAlbum}
          testID="party-create-sheet-album-button"
        />
      </View>
      {cover.error ? (
        <Text
          role="alert"
          variant="footnote"
          weight="regular"
          style={styles.error}
          testID="party-create-sheet-cover-error"
        >
          {describe(cover.error, t('createSheet.coverFailed'))}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The caller's props are spread first, so role, state and style set here win over those passed in.
 * Comparing disabled with true turns an absent or null value into a plain false. A long label may
 * shrink to 70% of its size to stay on one line.
 */
const Source = ({ isChosen, label, ...props }: PressableProps & { isChosen: boolean; label: string }) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    accessibilityState={{ selected: isChosen, disabled: props.disabled === true }}
    style={[styles.source, isChosen && styles.chosen]}
  >
    <Text
      variant="footnote"
      weight="medium"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      style={isChosen ? styles.chosenLabel : styles.label}
    >
      {label}
    </Text>
  </Pressable>
);

/**
 * The frame, the picture and the busy layer all hang on this number: half of 120 is a radius of
 * 60, which makes the square a circle.
 */
const SIDE = 120;

const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: 12 },
  frame: { width: SIDE, height: SIDE },
  picture: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: 'rgba(43, 12, 85, 0.5)',
  },
  camera: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: PALETTE.white,
    borderRadius: 16,
    backgroundColor: PALETTE.brand,
  },
  sources: { alignSelf: 'stretch', flexDirection: 'row', gap: 10 },
  source: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  chosen: { borderColor: PALETTE.brand, backgroundColor: PALETTE.white },
  label: { color: PALETTE.inkMuted },
  chosenLabel: { color: PALETTE.brand },
  error: { color: PALETTE.danger, textAlign: 'center' },
});
