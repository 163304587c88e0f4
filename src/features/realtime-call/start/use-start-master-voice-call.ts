import { useTranslation } from '@/i18n';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { type MasterVoiceCallInput, startMasterVoiceCall } from './start-master-voice-call';

export function useStartMasterVoiceCall(input: MasterVoiceCallInput) {
  const { t } = useTranslation('party');
  const { isRunning, run } = useAsyncSingleFlight(() => startMasterVoiceCall(input, t));
  return { isStartingVoiceCall: isRunning, startVoiceCall: run };
}
