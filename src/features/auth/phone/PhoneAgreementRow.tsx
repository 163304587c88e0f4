/*
 * Draws a checkbox beside one sentence that holds two links, one to the user agreement and one to
 * the privacy policy. The row keeps no state: a press calls onAgreementToggle, and the box changes
 * when the host passes a new isAgreementAccepted.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkbox } from '@/ui/pictures/glyphs/checkbox';
import { squareOutline } from '@/ui/pictures/glyphs/square-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { LegalLink } from '../terms/LegalLink';

/**
 * The sentence is joined from prefix, terms, middle and privacy in that order. No space is added
 * between them, so spaces and punctuation have to be in the strings.
 */
export interface PhoneAgreementRowProps {
  agreementPrefix: string;
  agreementTerms: string;
  agreementMiddle: string;
  agreementPrivacy: string;
  agreementAccessibilityLabel: string;
  isAgreementAccepted: boolean;
  onAgreementToggle: () => void;
  onAgreementTermsPress: () => void;
  onAgreementPrivacyPress: () => void;
}

/**
 * The sentence stays outside the checkbox's Pressable, so a tap on a link doesn't also toggle the
 * box. The glyph is 20 wide and hitSlop adds 12 on each side, which gives a touch area of about
 * 44.
 */
export const PhoneAgreementRow = ({ isAgreementAccepted: isAccepted, ...props }: PhoneAgreementRowProps) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isAccepted }}
      accessibilityLabel={props.agreementAccessibilityLabel}
      analytics="auth.login_phone_panel.toggle_terms_agreement"
      hitSlop={12}
      onPress={props.onAgreementToggle}
    >
      <Glyph
        of={isAccepted ? checkbox : squareOutline}
        size={20}
        color={isAccepted ? '#2E2E2E' : '#7F7A89'}
      />
    </Pressable>
    <Text weight="regular" style={styles.sentence}>
      {props.agreementPrefix}
      <LegalLink document="userAgreement" onOpen={props.onAgreementTermsPress} style={styles.sentence}>
        {props.agreementTerms}
      </LegalLink>
      {props.agreementMiddle}
      <LegalLink document="privacyPolicy" onOpen={props.onAgreementPrivacyPress} style={styles.sentence}>
        {props.agreementPrivacy}
      </LegalLink>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  sentence: { flexShrink: 1, color: PALETTE.greyDark, fontSize: 12, lineHeight: 19 },
});
