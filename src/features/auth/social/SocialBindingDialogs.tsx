/*
 * Puts a phone binding's two questions to the user: whether to skip the phone number, and whether
 * to accept the terms. The binding says which is open, through useBindingState, and each answer
 * goes straight back to one of its methods, so nothing is kept here.
 */
import { useTranslation } from '@/i18n';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import type { LegalLinkProps } from '../terms/LegalLink';
import { TermsAgreementModal } from '../terms/TermsAgreementModal';
import type { SocialPhoneBinding } from './social-phone-binding';
import { useBindingState } from './use-binding-state';

interface SocialBindingDialogsProps {
  binding: SocialPhoneBinding;
  onOpenDocument: LegalLinkProps['onOpen'];
}

export function SocialBindingDialogs({ binding, onOpenDocument }: SocialBindingDialogsProps) {
  const { t } = useTranslation('auth');
  const { isTermsRequested, isSkipAsked } = useBindingState(binding);
  // The confirmation stays mounted and follows visible, while the terms dialog is mounted afresh
  // for each request.
  return (
    <>
      <ConfirmationModal
        visible={isSkipAsked}
        title={t('loginPhone.skipConfirmationTitle')}
        body={t('loginPhone.skipConfirmationBody')}
        cancelLabel={t('loginPhone.skipConfirmationNo')}
        confirmLabel={t('loginPhone.skipConfirmationYes')}
        onCancel={binding.stay}
        onConfirm={() => void binding.skip()}
      />
      {isTermsRequested && (
        <TermsAgreementModal
          onAgree={binding.agree}
          onDisagree={binding.disagree}
          onOpenDocument={onOpenDocument}
        />
      )}
    </>
  );
}
