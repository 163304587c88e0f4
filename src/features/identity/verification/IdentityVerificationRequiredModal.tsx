/*
 * Draws a dialog that asks the user to verify their identity, with one button to go ahead and one
 * link to put it off. The parent owns visibility and all the texts; the dialog only reports the
 * choice through onVerify or onLater and does not hide itself. Closing the dialog by the layer's
 * own close request counts as choosing later, for the callback and for analytics alike.
 */
import { Image, StyleSheet } from 'react-native';
import { trackButtonPress } from '@/core/analytics';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { TextLink } from '@/ui/form/TextLink';
import { PALETTE } from '@/ui/look/colors';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Text } from '@/ui/text/Text';

/**
 * Shared by the link and the close request, so that both ways of putting it off are counted under
 * one name.
 */
const LATER = 'profile.user_withdraw.identity_gate.cancel';

interface IdentityVerificationRequiredModalProps {
  visible: boolean;
  title: string;
  body: string;
  verifyLabel: string;
  laterLabel: string;
  /**
   * Neither callback changes `visible` here, so the parent has to set it to false if the dialog
   * should go away.
   */
  onVerify: () => void;
  onLater: () => void;
}

export const IdentityVerificationRequiredModal = ({
  visible,
  title,
  body,
  verifyLabel,
  laterLabel,
  onVerify,
  onLater,
}: IdentityVerificationRequiredModalProps) => (
  <DialogLayer
    visible={visible}
    onRequestClose={() => {
      // The close request comes from the layer and not from a control with an `analytics` prop, so
      // the press is recorded by hand. `void` leaves the promise unawaited: onLater runs at once
      // and does not wait for tracking.
      void trackButtonPress(LATER);
      onLater();
    }}
    testID="identity-verification-required-modal"
  >
    <GlassModalSurface style={styles.card}>
      <Image source={profileImages.identityVerificationMascot} resizeMode="contain" style={styles.mascot} />
      <Text variant="heading" weight="semiBold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text variant="footnote" weight="regular" style={styles.body}>
        {body}
      </Text>
      <GradientActionButton
        analytics="profile.user_withdraw.identity_gate.confirm"
        testID="identity-verification-required-verify"
        label={verifyLabel}
        onPress={onVerify}
      />
      <TextLink
        analytics={LATER}
        testID="identity-verification-required-later"
        label={laterLabel}
        onPress={onLater}
        style={styles.later}
      />
    </GlassModalSurface>
  </DialogLayer>
);

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 300, gap: 10, padding: 24, borderRadius: 20 },
  mascot: { width: 120, height: 120, alignSelf: 'center' },
  title: { color: PALETTE.ink, textAlign: 'center' },
  body: { marginBottom: 8, color: PALETTE.inkMuted, textAlign: 'center' },
  later: { alignItems: 'center', paddingTop: 6 },
});
