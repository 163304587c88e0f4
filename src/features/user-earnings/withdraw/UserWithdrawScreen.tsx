/*
 * Runs the shared withdrawal screen on user earnings and puts an identity check before adding a
 * bank account. The shared screen gets this feature's queries, mutations, routes and analytics
 * ids, and calls back when the user wants to add a bank. That press either opens the add-bank page
 * or shows a modal which leads to verification.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { trackButtonPress } from '@/core/analytics';
import { useIdentityVerification } from '@/features/identity/public/verification';
import { IdentityVerificationRequiredModal } from '@/features/identity/public/views';
import { WithdrawalScreen } from '@/features/withdrawal/public/cash-out';
import { useTranslation } from '@/i18n';
import { ipImages } from '@/ui/pictures/images/ip-images';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import {
  useCreateUserEarningsWithdrawalPreview,
  useCreateUserEarningsWithdrawalRequest,
  useUserEarningsWithdrawalHome,
} from './use-user-withdrawal';

const ADD_BANK = '/user-withdraw-add-bank';

export function UserWithdrawScreen() {
  const { t } = useTranslation('profile');
  const { identityVerification } = useIdentityVerification();
  const guardNavigation = useNavigationSingleFlight();
  const [isGateShown, setGateShown] = useState(false);

  // Only the status 'VERIFIED' goes through. While the verification is still unknown the value is
  // undefined, so that press shows the modal too. The status is read on each press, so a user who
  // has been verified since then passes without the screen being opened anew.
  function addBankAccount() {
    if (identityVerification?.status === 'VERIFIED') return void guardNavigation(() => router.push(ADD_BANK));
    void trackButtonPress('profile.user_withdraw.identity_gate.show');
    setGateShown(true);
  }

  return (
    <>
      <WithdrawalScreen
        homeState={useUserEarningsWithdrawalHome()}
        previewMutation={useCreateUserEarningsWithdrawalPreview()}
        requestMutation={useCreateUserEarningsWithdrawalRequest()}
        isSourceReady
        addBankRoute={ADD_BANK}
        onAddBankPress={addBankAccount}
        historyRoute="/user-withdraw-history"
        analyticsPrefix="profile.user_withdraw"
        confirmAnalyticsPrefix="profile.user_withdraw_confirm_modal"
        pendingEarningAnalytics="profile.user_withdraw.pending_earning_info"
        translationNamespace="profile"
        balanceMascotSource={ipImages.regularUser}
      />
      <IdentityVerificationRequiredModal
        visible={isGateShown}
        title={t('userEarnings.withdraw.identityGate.title')}
        body={t('userEarnings.withdraw.identityGate.body')}
        verifyLabel={t('userEarnings.withdraw.identityGate.verify')}
        laterLabel={t('userEarnings.withdraw.identityGate.cancel')}
        onVerify={() => {
          // The modal is closed before leaving, since this screen can stay mounted beneath the
          // next one and would still show it on return.
          setGateShown(false);
          guardNavigation(() => router.push('/identity-verification'));
        }}
        onLater={() => setGateShown(false)}
      />
    </>
  );
}
