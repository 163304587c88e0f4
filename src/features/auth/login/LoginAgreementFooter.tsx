/*
 * Shows the agreement checkbox beside a sentence with links to the two legal documents. It holds
 * no state: a press on the box calls onToggle, and the mark changes once the owner passes a new
 * isAccepted.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkbox } from '@/ui/pictures/glyphs/checkbox';
import { squareOutline } from '@/ui/pictures/glyphs/square-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { LegalLink, type LegalLinkProps } from '../terms/LegalLink';

interface LoginAgreementFooterProps {
  isAccepted: boolean;
  onToggle: () => void;
  /**
   * Shared by both links, which differ in the document they name.
   */
  onOpenDocument: LegalLinkProps['onOpen'];
}

export function LoginAgreementFooter({ isAccepted, onToggle, onOpenDocument }: LoginAgreementFooterProps) {
  const { t } = useTranslation('auth');
  // The sentence stands outside the Pressable, so pressing its words doesn't toggle the box, which
  // therefore needs a label of its own. JSX drops the line breaks between the pieces, so spaces
  // around the links must come from the translations. The platform rules are plain text without a
  // link.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isAccepted }}
        accessibilityLabel={t('loginPhone.agreementAccessibilityLabel')}
        analytics="auth.login.toggle_terms_agreement"
        hitSlop={12}
        onPress={onToggle}
        style={styles.box}
      >
        <Glyph
          of={isAccepted ? checkbox : squareOutline}
          size={20}
          color={isAccepted ? PALETTE.brand : '#7F7A89'}
        />
      </Pressable>
      <Text style={styles.sentence}>
        {t('loginScreen.socialAgreementPrefix')}
        <LegalLink document="userAgreement" onOpen={onOpenDocument} style={styles.sentence}>
          {t('loginScreen.terms')}
        </LegalLink>
        {t('loginScreen.footerMiddle')}
        <LegalLink document="privacyPolicy" onOpen={onOpenDocument} style={styles.sentence}>
          {t('loginScreen.privacy')}
        </LegalLink>
        {t('loginScreen.footerSuffix')}
        {t('loginScreen.platformRules')}.
      </Text>
    </View>
  );
}

/**
 * Aligning to the start keeps the box at the first line when the sentence wraps, and flexShrink
 * lets it wrap inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingHorizontal: 28, paddingTop: 12 },
  box: { borderRadius: 4 },
  sentence: {
    flexShrink: 1,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 19,
  },
});
