/*
 * Shows the certificate slot of the application as one pressable card whose look follows the
 * upload's state: empty, uploading, filled or being replaced. It keeps no state; a press calls the
 * upload's choose, and the resulting asset comes back through props. An asset that counts as a
 * picture is previewed, while any other file is shown by a glyph and its name.
 */
import { StyleSheet, View } from 'react-native';
import { PaperPhoto, type PhotoUpload, uploadStyles } from '@/features/identity/public/documents';
import { useTranslation } from '@/i18n';
import type { UploadedAsset } from '@/services/uploads';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { cloudUploadOutline } from '@/ui/pictures/glyphs/cloud-upload-outline';
import { documentTextOutline } from '@/ui/pictures/glyphs/document-text-outline';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Either sign is enough, because a file can arrive with a general type. For example, "scan.HEIC"
 * sent as "application/octet-stream" passes by its extension, while "diploma.pdf" with
 * "application/pdf" fails both tests and gets the document glyph.
 */
const isPicture = ({ mimeType, fileName }: UploadedAsset) =>
  mimeType.startsWith('image/') || /\.(png|jpe?g|webp|hei[cf])$/i.test(fileName);

/**
 * During a replacement the old asset stays visible at reduced opacity, and presses are off until
 * the upload ends.
 */
export function CertificateCard({ upload: { asset, isUploading, choose } }: { upload: PhotoUpload }) {
  const { t } = useTranslation('master');
  // Uses || so that an empty file name also falls back to the general text.
  const label = asset
    ? asset.fileName || t('becomeAMaster.upload.certificateFile')
    : t(`becomeAMaster.upload.${isUploading ? 'uploading' : 'upload'}`);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('becomeAMaster.upload.uploadCertificateImage')}
      analytics="master.become_amaster.upload_certificate_image"
      disabled={isUploading}
      onPress={choose}
      style={[uploadStyles.card, styles.card, asset && isUploading && styles.replaced]}
    >
      {asset && isPicture(asset) ? (
        <PaperPhoto photo={asset} />
      ) : (
        <>
          <Glyph
            of={asset ? documentTextOutline : isUploading ? ellipsisHorizontal : cloudUploadOutline}
            size={28}
            color={PALETTE.brand}
          />
          <Text variant="caption1" weight="semiBold" numberOfLines={2} style={styles.label}>
            {label}
          </Text>
        </>
      )}
      {asset && (
        <View style={styles.check}>
          <Glyph of={checkmark} size={16} color={PALETTE.white} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { width: 132 },
  replaced: { opacity: 0.55 },
  label: { color: PALETTE.brandDeep, textAlign: 'center' },
  check: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 4,
    borderRadius: 12,
    backgroundColor: PALETTE.brand,
  },
});
