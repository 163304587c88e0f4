/*
 * Loads the user's verification record and shows a loading state, a failure with a retry button,
 * or the content for that record. Submitting goes through a mutation that writes its result into
 * the same cached query, so a successful submission re-renders this screen with the new record and
 * needs no refetch. The three blocks are separate conditions and not one chain, because failure
 * and content can hold at the same time.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/ui/form/FormPage';
import { goBackOr } from '@/ui/page/go-back';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { IdentityVerificationContent } from './IdentityVerificationContent';
import { useIdentityVerification, useSubmitIdentityVerification } from './use-identity-verification';

export function IdentityVerificationScreen() {
  const { t } = useTranslation('profile');
  const { identityVerification, error, isLoading, refetch } = useIdentityVerification();
  // mutateAsync goes to the form as onSubmit, so the form receives a promise that rejects when the
  // submission fails. isPending is true from the press until that promise settles.
  const { isPending, mutateAsync } = useSubmitIdentityVerification();
  // With an error and a cached record, both hasFailed and the content condition are true: the
  // record's view stays mounted under `display: 'none'`, which keeps the form's state. Without a
  // record only the failure shows. isLoading covers the first load, so a background refetch does
  // not bring the spinner back.
  const hasFailed = !isLoading && (error !== null || !identityVerification);

  return (
    <FormPage
      title={t('identityVerification.title')}
      accessibilityLabel={t('identityVerification.actions.back')}
      backButtonAnalytics="profile.identity_verification.back"
      onBackPress={() => goBackOr('/profile')}
    >
      {isLoading && (
        <Loading message={t('identityVerification.loading')} testID="identity-verification-loading" />
      )}
      {hasFailed && (
        <LoadFailed
          analytics="profile.identity_verification.retry"
          testID="identity-verification-load-error"
          message={t('identityVerification.errors.loadFailed')}
          retryLabel={t('identityVerification.actions.retry')}
          onRetry={refetch}
        />
      )}
      {/* A refetch that fails only hides the form: Retry brings back what was filled in. */}
      {identityVerification && (
        <View style={hasFailed && styles.hidden}>
          <IdentityVerificationContent
            identityVerification={identityVerification}
            isSubmitting={isPending}
            onSubmit={mutateAsync}
          />
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
