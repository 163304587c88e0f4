/*
 * Shows a dialog with a mascot, a title, a text and two ways to close it. Visibility belongs to
 * the parent: both buttons merely call onClose, and the dialog goes away when the parent sets
 * visible to false. A close request from the layer itself is answered with an empty handler.
 */
import { Image, StyleSheet } from 'react-native';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface MasterPendingModalProps {
  visible: boolean;
  title: string;
  body: string;
  actionLabel: string;
  /**
   * Called by the corner icon and the action button alike, so the parent can't tell which one was
   * pressed.
   */
  onClose: () => void;
}

// Stays until one of its buttons is pressed.
export const MasterPendingModal = ({
  visible,
  title,
  body,
  actionLabel,
  onClose,
}: MasterPendingModalProps) => (
  <DialogLayer visible={visible} onRequestClose={() => {}}>
    <GlassModalSurface style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close pending review message"
        analytics="profile.me.close_pending_review_message"
        hitSlop={8}
        onPress={onClose}
        style={styles.close}
      >
        <profileIcons.masterReviewCloseIcon width={24} height={24} />
      </Pressable>
      <Image source={profileImages.masterReviewMascot} resizeMode="contain" style={styles.mascot} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.body}>{body}</Text>
      <GradientActionButton
        analytics="profile.me.close_rejected_review_message"
        label={actionLabel}
        onPress={onClose}
        style={styles.action}
      />
    </GlassModalSurface>
  </DialogLayer>
);

/**
 * The close button comes before the mascot and the texts in the tree, so it needs its zIndex to
 * stay above them and receive touches. Its 24 icon with a hitSlop of 8 on each side gives a target
 * of 40. At the full width of 300, the padding leaves 252 for the content.
 */
const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 300, alignItems: 'center', borderRadius: 20, padding: 24 },
  close: { position: 'absolute', top: 14, right: 14, zIndex: 1 },
  mascot: { width: 108, height: 120 },
  title: {
    marginTop: 12,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  body: {
    marginTop: 8,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
  },
  action: { alignSelf: 'stretch', marginTop: 20 },
});
