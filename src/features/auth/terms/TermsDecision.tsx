/*
 * Shows the terms dialog over the app's background and carries out the user's answer. Agreeing and
 * refusing each run through a single-flight wrapper, and either one running disables both buttons.
 * A failed agreement leads to a sheet, a toast or a refusal, depending on its error code.
 * Documents open on a page that slides over the dialog, so reading one doesn't lose the decision.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { getErrorCode } from '@/core/failure';
import { type LegalDocument, LegalDocumentPage } from '@/features/legal/public/document-page';
import { useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { SlidingPage } from '@/ui/page/SlidingPage';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { LoginAuthErrorSheet } from '../phone/LoginAuthErrorSheet';
import { getBindingErrorMessage } from '../social/binding-error-message';
import { TermsAgreementModal } from './TermsAgreementModal';
import { agreeToTerms, refuseTerms } from './terms-decision';

export function TermsDecision() {
  const { t } = useTranslation('auth');
  // Undefined for somebody already signed in who only has to accept a newer version.
  const pendingAuthToken = useAuthStore((state) => state.pendingAuth?.pendingAuthToken);
  // Keeps the token of the sign-in that met the conflict instead of a flag. The sheet shows only
  // while that same sign-in is pending, so it can't turn up over a later one.
  const [conflictToken, setConflictToken] = useState<string | null>(null);
  // No route is there to show them: they come up over the decision.
  const [reading, setReading] = useState<{ document: LegalDocument; isOpen: boolean } | null>(null);
  const hideConflict = () => setConflictToken(null);

  // Only marks the page as closed; the document stays, so that the page still has its content
  // while it slides away.
  const closeDocument = () => setReading((current) => current && { ...current, isOpen: false });

  // Runs once on appearing, since a keyboard left open by the page before would cover the
  // decision.
  useEffect(() => Keyboard.dismiss(), []);

  const agree = useAsyncSingleFlight(async () => {
    // A new attempt takes away the sheet of the last one.
    hideConflict();
    try {
      await agreeToTerms();
    } catch (error) {
      const code = getErrorCode(error);
      if (code === 'PHONE_BINDING_CONFLICT') setConflictToken(pendingAuthToken ?? null);
      else if (code === 'DEV_NEW_USER_RESET_FAILED')
        showErrorToast(t('termsAgreement.developmentResetFailed'));
      else if (code === 'PENDING_TOKEN_INVALID') {
        // The sign-in has waited too long, and no second try would bring it back.
        await refuseTerms();
        showErrorToast(t('sessionAlert.expiredBody'));
      } else if (pendingAuthToken) showErrorToast(getBindingErrorMessage(error));
    }
  });
  const disagree = useAsyncSingleFlight(refuseTerms);

  return (
    <AppBackground variant="shining">
      <TermsAgreementModal
        isSubmitting={agree.isRunning || disagree.isRunning}
        onAgree={() => void agree.run()}
        onDisagree={() => void disagree.run()}
        onOpenDocument={(document) => setReading({ document, isOpen: true })}
      />
      {reading && (
        <SlidingPage visible={reading.isOpen} onRequestClose={closeDocument}>
          <LegalDocumentPage document={reading.document} onBack={closeDocument} />
        </SlidingPage>
      )}
      <LoginAuthErrorSheet
        visible={conflictToken !== null && conflictToken === pendingAuthToken}
        title={t('loginOtp.phoneBindingConflict')}
        actionLabel={t('loginOtp.tryAgain')}
        onAction={hideConflict}
      />
    </AppBackground>
  );
}
