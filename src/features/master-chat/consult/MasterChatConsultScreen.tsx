/*
 * Runs the consultation page: it reads the route's parameters, loads the master and lets the user
 * choose between text and voice before starting. Consult calls the hooks of both modes on every
 * render and gives them one shared recharge state; the mode merely picks which body, details and
 * start button are drawn. Switching tabs therefore unmounts neither hook.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { RechargePackageSheet } from '@/features/billing/public/recharge-sheet';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { ConsultCard } from './ConsultCard';
import { ConsultForm, ConsultPage, MasterFailed, MasterMissing } from './ConsultPage';
import { type ConsultMode, type ConsultParams, useConsultParams } from './consult-params';
import { MasterCard } from './master/MasterCard';
import { useConsultedMaster } from './master/use-consulted-master';
import { ProfilePicker, QuestionBody, TextDetails, TextStartButton } from './text/text-parts';
import { useTextConsult } from './text/use-text-consult';
import { useRecharge } from './use-recharge';
import { useVoiceConsult } from './voice/use-voice-consult';
import { VoiceBody, VoiceDetails, VoiceStartButton } from './voice/voice-parts';

const AREA = 'master-chat.master_chat_consult';

export function MasterChatConsultScreen() {
  const { masterId, ...params } = useConsultParams();
  const userId = useUserId();
  // The key joins user and master, so a change of either remounts Consult and nothing held for one
  // master carries over to the next.
  if (masterId) return <Consult key={`${userId}:${masterId}`} masterId={masterId} {...params} />;
  return (
    <ConsultPage area={AREA} mode={params.initialMode ?? 'text'}>
      <MasterMissing />
    </ConsultPage>
  );
}

// The form gives way to a failed check of its entry: what it holds lives here, above it.
function Consult(params: ConsultParams) {
  const { t } = useTranslation('party');
  // The parameter sets the first mode alone; a later change of it doesn't move the tab while
  // Consult stays mounted.
  const [mode, setMode] = useState(params.initialMode ?? 'text');
  const master = useConsultedMaster(params);
  const recharge = useRecharge();
  const text = useTextConsult({ masterId: params.masterId, master, recharge });
  const voice = useVoiceConsult(master, recharge);
  const isVoice = mode === 'voice';

  // Runs for switches in both directions, so tidy is called on the way back to text as well.
  function selectMode(next: ConsultMode) {
    Keyboard.dismiss();
    setMode(next);
    text.tidy();
  }

  // The entry check belongs to the text hook, yet it gates voice mode too. It comes first, so its
  // loading and error states also stand before a failed master.
  function renderBody() {
    if (text.entryStatus === 'loading') return <Loading message={t('detail.states.loading')} />;
    if (text.entryStatus === 'error') {
      return (
        <LoadFailed
          analytics={`${AREA}.retry_resolve_entry`}
          message={t('detail.textChat.errorBody')}
          onRetry={text.checkEntry}
        />
      );
    }
    // Set only while there is no record at all, so a failed refetch leaves the form standing.
    if (master.error) return <MasterFailed area={AREA} master={master} />;
    return (
      <ConsultForm
        footer={
          isVoice ? (
            <VoiceStartButton area={AREA} master={master} voice={voice} />
          ) : (
            <TextStartButton master={master} text={text} />
          )
        }
      >
        <MasterCard area={AREA} master={master} />
        <ConsultCard
          area={AREA}
          master={master}
          mode={mode}
          isFree={voice.isFree}
          disabled={text.isBusy}
          onSelect={selectMode}
        >
          {isVoice ? (
            <VoiceBody master={master} voice={voice} balance={recharge.balance} />
          ) : (
            <QuestionBody text={text} />
          )}
        </ConsultCard>
        {isVoice ? (
          <VoiceDetails master={master} voice={voice} />
        ) : (
          <TextDetails validation={text.validation} balance={recharge.balance} />
        )}
      </ConsultForm>
    );
  }

  // The confirmation and the recharge sheet stand outside renderBody, so they remain when the form
  // gives way to loading or an error.
  return (
    <ConsultPage area={AREA} mode={mode} cover={text.isPicking && <ProfilePicker text={text} />}>
      {renderBody()}
      {voice.confirmation}
      <RechargePackageSheet {...recharge.sheet} />
    </ConsultPage>
  );
}
