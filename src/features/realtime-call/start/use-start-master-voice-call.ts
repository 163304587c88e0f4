import { useTranslation } from '@/i18n';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { useRealtimeCallInvitationStore } from '../invitations/invitation.store';
import { type MasterVoiceCallInput, startMasterVoiceCall } from './start-master-voice-call';

export function useStartMasterVoiceCall(input: MasterVoiceCallInput) {
  const { t } = useTranslation('party');
  const { isRunning, run } = useAsyncSingleFlight(() => startMasterVoiceCall(input, t));
  // It rings a moment before the page that shows it has come, and behind a small window.
  const isRinging = useRealtimeCallInvitationStore(
    ({ currentOutgoingInvitation: call }) =>
      call?.status === 'pending' && call.calleeUserId === input.masterUserId,
  );
  return { isStartingVoiceCall: isRunning, isRinging, startVoiceCall: run };
}
