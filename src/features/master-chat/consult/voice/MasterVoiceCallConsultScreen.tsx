/*
 * Puts the voice consult page together. The route params give the master, the master and the
 * recharge hook feed the voice hook, and its result goes to the card, the details and the start
 * button. The confirmation and the recharge sheet are rendered beside the form, because the hooks
 * only prepare them and nothing shows until they are mounted here.
 */
import { RechargePackageSheet } from '@/features/billing/public/recharge-sheet';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { Loading } from '@/ui/states/Loading';
import { useOpenMasterTextConsultation } from '../../entry/use-open-master-text-consultation';
import { ConsultCard } from '../ConsultCard';
import { ConsultForm, ConsultPage, MasterFailed, MasterMissing } from '../ConsultPage';
import { type ConsultParams, useConsultParams } from '../consult-params';
import { MasterCard } from '../master/MasterCard';
import { useConsultedMaster } from '../master/use-consulted-master';
import { useRecharge } from '../use-recharge';
import { useVoiceConsult } from './use-voice-consult';
import { VoiceBody, VoiceDetails, VoiceStartButton } from './voice-parts';

const AREA = 'realtime-call.master_voice_call_consult';

/** The consult page's voice tab as a page of its own. */
export function MasterVoiceCallConsultScreen() {
  const { masterId, ...params } = useConsultParams();
  // User and master together make the key of `Call`, so a change of either mounts it anew. Without
  // that, a recharge follow-up or an open confirmation would outlive the master it was meant for.
  const userId = useUserId();
  return (
    <ConsultPage area={AREA} mode="voice">
      {masterId ? <Call key={`${userId}:${masterId}`} masterId={masterId} {...params} /> : <MasterMissing />}
    </ConsultPage>
  );
}

function Call(params: ConsultParams) {
  const { masterId } = params;
  const { t } = useTranslation('party');
  const master = useConsultedMaster(params);
  // The voice hook and the sheet below must share this one object: a call that lacks coins opens
  // the sheet through it, and the payment continues that call.
  const recharge = useRecharge();
  const voice = useVoiceConsult(master, recharge);
  const { openTextConsultation, isOpening } = useOpenMasterTextConsultation();

  // Tested before `loaded`, or a failed first load would stay on the loading view. Both returns
  // come after the hooks, which React needs in the same order on each render.
  if (master.error) return <MasterFailed area={AREA} master={master} />;
  if (!master.loaded) return <Loading message={t('detail.states.loading')} />;
  return (
    <>
      <ConsultForm footer={<VoiceStartButton area={AREA} master={master} voice={voice} />}>
        <MasterCard area={AREA} master={master} />
        <ConsultCard
          area={AREA}
          master={master}
          mode="voice"
          isFree={voice.isFree}
          disabled={isOpening}
          onSelect={() => void openTextConsultation({ masterId })}
        >
          <VoiceBody master={master} voice={voice} balance={recharge.balance} />
        </ConsultCard>
        <VoiceDetails master={master} voice={voice} />
      </ConsultForm>
      {voice.confirmation}
      <RechargePackageSheet {...recharge.sheet} />
    </>
  );
}
