/*
 * Puts the consent checkbox beside a sentence with links to the legal texts. Whether the box is
 * checked is decided by the parent: a press only calls onToggle, and the new state returns as a
 * prop. The links push a route on top of the form and leave the consent as it was.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkbox } from '@/ui/pictures/glyphs/checkbox';
import { squareOutline } from '@/ui/pictures/glyphs/square-outline';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';

interface TermsRowProps {
  checked: boolean;
  /**
   * Locks the checkbox alone; the links can still be opened during a submission.
   */
  disabled: boolean;
  onToggle: () => void;
}

export function TermsRow({ checked, disabled, onToggle }: TermsRowProps) {
  const { t } = useTranslation('master');
  const guard = useNavigationSingleFlight();
  // Returns a nested Text, so that the link wraps within the sentence like ordinary words.
  // legalType travels as a route parameter and tells the page which document is wanted.
  const link = (label: string, legalType: string, testID?: string) => (
    <Text
      variant="caption1"
      weight="semiBold"
      accessibilityRole="link"
      testID={testID}
      onPress={() => guard(() => router.push({ pathname: '/legal-webview', params: { legalType } }))}
      style={styles.link}
    >
      {label}
    </Text>
  );
  // Goes before each of the first two links, which both open 'consultantAgreement'; just the first
  // of them carries a testID.
  const separator = t('becomeAMaster.terms.separator');

  // The sentence lies outside the Pressable, so tapping its words doesn't change the consent.
  // hitSlop widens the small box's touch area by 10 on each side.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={t('becomeAMaster.terms.accessibilityLabel')}
        aria-checked={checked}
        analytics="master.become_amaster.toggle_terms_agreement"
        disabled={disabled}
        hitSlop={10}
        onPress={onToggle}
      >
        <Glyph of={checked ? checkbox : squareOutline} color={PALETTE.brand} />
      </Pressable>
      <Text variant="caption1" weight="regular" style={styles.text}>
        {t('becomeAMaster.terms.prefix')}
        {separator}
        {link(
          t('becomeAMaster.terms.consultantEntry'),
          'consultantAgreement',
          'become-master-agreement-link',
        )}
        {separator}
        {link(t('becomeAMaster.terms.agreement'), 'consultantAgreement')}
        {t('becomeAMaster.terms.and')}
        {link(
          t('becomeAMaster.terms.platformServiceNorms'),
          'platformServiceNorms',
          'become-master-platform-norms-link',
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  text: { flex: 1, color: PALETTE.inkSoft, lineHeight: 18 },
  link: { color: PALETTE.brandDeep, lineHeight: 18 },
});
