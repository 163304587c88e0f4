/*
 * Feeds the shared withdrawal screen with the master's home data, preview and request, all tied to
 * the id from the current master's record.
 */
import { WithdrawalScreen } from '@/features/withdrawal/public/cash-out';
import { useTranslation } from '@/i18n';
import { MastersOnly } from '../MastersOnly';
import { useCurrentMaster } from '../server/use-current-master';
import {
  useCreateMasterWithdrawPreview,
  useCreateMasterWithdrawRequest,
  useMasterWithdrawHome,
} from './use-master-withdrawal';

export function MasterWithdrawScreen() {
  const { t } = useTranslation('master');
  const own = useCurrentMaster();
  const masterId = own.master?.id;
  // Hooks can't be skipped, so this one runs even without an id. Until there is one, the screen
  // gets the state of the master's record with `home` set to null, and so shows that record's
  // loading or error instead.
  const homeState = useMasterWithdrawHome(masterId);
  return (
    <MastersOnly>
      <WithdrawalScreen
        homeState={masterId ? homeState : { ...own, home: null }}
        previewMutation={useCreateMasterWithdrawPreview(masterId)}
        requestMutation={useCreateMasterWithdrawRequest(masterId)}
        isSourceReady={Boolean(masterId)}
        addBankRoute="/master-withdraw-add-bank"
        historyRoute="/master-withdraw-history"
        analyticsPrefix="master.master_withdraw"
        confirmAnalyticsPrefix="master.master_withdraw_confirm_modal"
        pendingEarningAnalytics="master.withdraw.pending_earning_info"
        translationNamespace="master"
        limit={t('withdraw.notes.onceAMonth')}
      />
    </MastersOnly>
  );
}
