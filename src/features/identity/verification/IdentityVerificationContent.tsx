/*
 * Shows one identity verification record in one of two forms, chosen by its status. A record that
 * is PENDING or VERIFIED becomes a read-only card of status texts and details; any other status
 * leads to the document form, prefilled from the record and topped by the rejection reason if
 * there is one. The component holds no state and fetches nothing: the record and the submit
 * handler come in as props, so a new record from the parent is what swaps the form for the card.
 */
import type { IdentityVerificationResponse } from '@orlavo/shared-types/identity-verification';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { IdentityDocumentForm, type IdentityDocumentFormProps } from './IdentityDocumentForm';

/**
 * Picks the two submit props from the form's own props, so a change of their types there reaches
 * this component and its callers at compile time.
 */
interface IdentityVerificationContentProps
  extends Pick<IdentityDocumentFormProps, 'isSubmitting' | 'onSubmit'> {
  identityVerification: IdentityVerificationResponse;
}

/**
 * The rest object `form` holds just isSubmitting and onSubmit, and is spread onto the form
 * unchanged. The status card ignores both.
 */
export function IdentityVerificationContent({
  identityVerification,
  ...form
}: IdentityVerificationContentProps) {
  const { t } = useTranslation('profile');
  const { status, realName, idType, idNumberMasked, rejectionReason } = identityVerification;

  // These two statuses return early, so nothing can be submitted while a record is waiting or
  // already accepted.
  if (status === 'PENDING' || status === 'VERIFIED') {
    // The lower-case word completes two translation keys: PENDING reads
    // `identityVerification.statuses.pending` and
    // `identityVerification.statusDescriptions.pending`. Both keys must exist for each state.
    const state = status === 'PENDING' ? 'pending' : 'verified';
    return (
      <Card testID="identity-verification-status">
        <View>
          <Text variant="footnote" weight="regular" style={styles.muted}>
            {t('identityVerification.statusTitle')}
          </Text>
          <Text variant="title3" weight="semiBold" style={styles.status}>
            {t(`identityVerification.statuses.${state}`)}
          </Text>
        </View>
        <Text variant="subhead" weight="regular" style={styles.muted}>
          {t(`identityVerification.statusDescriptions.${state}`)}
        </Text>
        <IdentityDetail label={t('identityVerification.details.realName')} value={realName} />
        <IdentityDetail label={t('identityVerification.details.documentType')} value={idType} />
        <IdentityDetail label={t('identityVerification.details.idNumber')} value={idNumberMasked} />
      </Card>
    );
  }

  // Reached by every status other than the two above. The rejection box depends on the reason and
  // not on the status, so a record with a null reason shows the form alone.
  return (
    <Card>
      {rejectionReason !== null && (
        <View style={styles.rejection}>
          <Text variant="subhead" weight="semiBold" style={styles.rejectionTitle}>
            {t('identityVerification.rejectionTitle')}
          </Text>
          <Text variant="footnote" weight="regular" style={styles.reason}>
            {rejectionReason}
          </Text>
        </View>
      )}
      <IdentityDocumentForm {...form} initialDocumentType={idType} initialRealName={realName} />
    </Card>
  );
}

/**
 * A null value gives `false`, which React renders as nothing, so the row vanishes together with
 * its top border. An empty string is not null and would still draw a row with its label.
 */
const IdentityDetail = ({ label, value }: { label: string; value: string | null }) =>
  value !== null && (
    <View style={styles.detail}>
      <Text variant="footnote" weight="regular" style={styles.muted}>
        {label}
      </Text>
      <Text variant="footnote" weight="medium" style={styles.value}>
        {value}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  muted: { color: PALETTE.inkMuted },
  status: { color: PALETTE.brandDeep },
  detail: {
    flexDirection: 'row',
    gap: 16,
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: PALETTE.brandTint,
  },
  value: { flex: 1, color: PALETTE.ink, textAlign: 'right' },
  rejection: { padding: 12, borderRadius: 14, backgroundColor: '#FFF1F1' },
  rejectionTitle: { color: PALETTE.danger },
  reason: { color: PALETTE.inkSoft },
});
