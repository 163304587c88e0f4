/*
 * Shows the picture of the business license in a dialog, with its wording fixed in Chinese rather
 * than translated. The caller owns the open state: a press beside the card, on the cross or on the
 * picture only calls onClose, and the dialog goes when visible turns false.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Shared by all three places that close the dialog, so a screen reader announces the same thing
 * for each.
 */
const CLOSE_LABEL = '关闭营业执照';
const CLOSE_ANALYTICS = 'profile.about_us.close_business_license';

interface BusinessLicenseModalProps {
  visible: boolean;
  onClose: () => void;
}

export const BusinessLicenseModal = ({ visible, onClose }: BusinessLicenseModalProps) => (
  <DialogLayer visible={visible} onRequestClose={onClose} closesBeside besideLabel={CLOSE_LABEL}>
    <View style={styles.card}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          营业执照
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={CLOSE_LABEL}
          analytics={CLOSE_ANALYTICS}
          hitSlop={8}
          onPress={onClose}
          style={styles.close}
        >
          <Glyph of={close} size={22} color={PALETTE.inkSoft} />
        </Pressable>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={CLOSE_LABEL}
        analytics={CLOSE_ANALYTICS}
        onPress={onClose}
        style={styles.picture}
        testID="profile.about_us.business_license"
      >
        <Image source={profileImages.businessLicense} resizeMode="contain" style={styles.fill} />
      </Pressable>
    </View>
  </DialogLayer>
);

/**
 * The picture takes the card's full width and gets its height from the ratio: at the maximum of
 * 420 it is about 295 high. The cross is 22 high and starts at 15, so its middle is at 26, half of
 * the header's minimum height of 52.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: PALETTE.white,
  },
  header: { minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 16, lineHeight: 24 },
  close: { position: 'absolute', top: 15, right: 16 },
  picture: { width: '100%', aspectRatio: 209 / 147 },
  fill: { width: '100%', height: '100%' },
});
