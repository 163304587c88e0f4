/*
 * Draws the button for one side of an identity document, before, during and after its upload. It
 * holds no state: the caller passes the photo and the upload flag, and handles the press. A photo
 * fills the card behind the label, and without one an icon takes its place. The card can be
 * pressed again once a photo is there, to replace it.
 */
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import type { UploadedAsset } from '@/services/uploads';
import { RequiredStar } from '@/ui/form/fields';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { cloudUploadOutline } from '@/ui/pictures/glyphs/cloud-upload-outline';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { PaperPhoto } from './PaperPhoto';

interface DocumentUploadCardProps
  extends Pick<PressableProps, 'accessibilityLabel' | 'analytics' | 'onPress' | 'testID'> {
  image: UploadedAsset | null;
  isUploading: boolean;
  label: string;
  uploadingLabel: string;
  uploadedLabel: string;
}

// One side of an identity document.
export function DocumentUploadCard({
  image,
  isUploading,
  label,
  uploadingLabel,
  uploadedLabel,
  accessibilityLabel = label,
  ...press
}: DocumentUploadCardProps) {
  // White on a photo, the brand's dark shade on the empty card.
  const ink = image ? styles.onPhoto : styles.onCard;
  // An upload in progress goes before a finished one, so a photo being replaced stays visible
  // under the uploading label. With neither, this is null and no status line is drawn. A screen
  // reader hears the status after the label.
  const status = isUploading ? uploadingLabel : image && uploadedLabel;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={status ? `${accessibilityLabel} ${status}` : accessibilityLabel}
      {...press}
      disabled={isUploading}
      style={[uploadStyles.card, styles.half, image && styles.filled]}
    >
      {image ? (
        <>
          <PaperPhoto photo={image} />
          <Gradient colors={['#2B0C5500', '#2B0C55F2']} {...DOWNWARDS} style={StyleSheet.absoluteFill} />
        </>
      ) : (
        <Glyph of={isUploading ? ellipsisHorizontal : cloudUploadOutline} size={28} color={PALETTE.brand} />
      )}
      <View style={styles.label}>
        <Text variant="caption1" weight="semiBold" style={ink}>
          {label}
        </Text>
        <RequiredStar style={image && styles.onPhoto} />
      </View>
      {status && (
        <Text variant="caption2" weight="medium" style={ink}>
          {status}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * Shared with the forms, which lay out two cards side by side with pair. Width isn't set here:
 * each card takes half through its own style.
 */
export const uploadStyles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 10 },
  card: {
    minHeight: 112,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 8,
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: PALETTE.brandSoft,
    backgroundColor: PALETTE.brandTint,
  },
});

/**
 * The filled style comes last in the card's list, so it overrides the centred content and the
 * dashed border once there is a photo.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  filled: { justifyContent: 'flex-end', borderStyle: 'solid' },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  onCard: { flexShrink: 1, color: PALETTE.brandDeep, textAlign: 'center' },
  onPhoto: { flexShrink: 1, color: PALETTE.white, textAlign: 'center' },
});
