/*
 * Draws the dialog that asks for agreement to the terms, with links to both documents and a button
 * for each answer. It keeps no state: presses go out through the callbacks, and the caller says
 * when an answer is being carried out. During that time both buttons are disabled and the agreeing
 * one shows a spinner, while the links can still be opened.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { LegalLink, type LegalLinkProps } from './LegalLink';

interface TermsAgreementModalProps {
  /**
   * Covers either answer being carried out, not just agreement.
   */
  isSubmitting?: boolean;
  onAgree: () => void;
  onDisagree: () => void;
  onOpenDocument: LegalLinkProps['onOpen'];
}

// Only its two buttons leave it.
export function TermsAgreementModal({
  isSubmitting = false,
  onAgree,
  onDisagree,
  onOpenDocument,
}: TermsAgreementModalProps) {
  const { t } = useTranslation('auth');
  // The empty close handler keeps a request to close, such as Android's back button, from passing
  // for an answer. The links get the sentence's style too, so that they keep its size and line
  // height. Fading sits on a wrapper around the disagreeing button; the other one keeps its full
  // colour behind the white spinner.
  return (
    <DialogLayer visible onRequestClose={() => {}} margin={16}>
      <View style={styles.card}>
        <Text style={styles.sentence}>
          {t('termsAgreement.prefix')}
          <LegalLink document="userAgreement" onOpen={onOpenDocument} style={styles.sentence}>
            {t('termsAgreement.terms')}
          </LegalLink>
          {t('termsAgreement.middle')}
          <LegalLink document="privacyPolicy" onOpen={onOpenDocument} style={styles.sentence}>
            {t('termsAgreement.privacy')}
          </LegalLink>
          {t('termsAgreement.suffix')}
        </Text>
        <View style={styles.buttons}>
          <View style={isSubmitting && styles.faded}>
            <Pressable
              accessibilityRole="button"
              analytics="auth.terms_agreement_gate.disagree_terms"
              disabled={isSubmitting}
              onPress={onDisagree}
              style={[styles.button, styles.disagree]}
            >
              <Text {...SHRINKING_LINE} style={styles.label}>
                {t('termsAgreement.disagree')}
              </Text>
            </Pressable>
          </View>
          <Pressable
            accessibilityRole="button"
            accessibilityState={{ busy: isSubmitting, disabled: isSubmitting }}
            analytics="auth.terms_agreement_gate.agree_terms"
            disabled={isSubmitting}
            onPress={onAgree}
            style={[styles.button, styles.agree]}
          >
            {isSubmitting ? (
              <ActivityIndicator size="small" color={PALETTE.white} />
            ) : (
              <Text {...SHRINKING_LINE} style={[styles.label, styles.agreeLabel]}>
                {t('termsAgreement.agree')}
              </Text>
            )}
          </Pressable>
        </View>
        {isSubmitting && <Text style={styles.loading}>{t('termsAgreement.loading')}</Text>}
      </View>
    </DialogLayer>
  );
}

/**
 * Keeps a longer translation on one line within the fixed button width. The 14 point label may
 * shrink to 0.8 of its size, which is 11.2.
 */
const SHRINKING_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.8 };

/**
 * The widths depend on each other. At its full 294, the card leaves 254 between its paddings of
 * 20, and two buttons of 115 with a gap of 12 take 242. Wider buttons or a larger gap soon use up
 * the remaining 12. The radius of 22 is half the button's height, which makes its ends round.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 294,
    borderRadius: 24,
    backgroundColor: PALETTE.white,
    paddingHorizontal: 20,
    paddingTop: 28,
    paddingBottom: 20,
    boxShadow: '0 18px 48px rgba(43, 12, 85, 0.24)',
  },
  sentence: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
  },
  buttons: { marginTop: 24, flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: {
    width: 115,
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disagree: { borderWidth: 1, borderColor: PALETTE.edge },
  agree: { backgroundColor: PALETTE.brand },
  faded: { opacity: 0.7 },
  label: { color: PALETTE.inkSoft, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 20 },
  agreeLabel: { color: PALETTE.white },
  loading: {
    marginTop: 12,
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
});
