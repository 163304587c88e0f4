export { isPersonalProfileRequiredError } from '@/features/user-profile/public/required-error';
export { useStartMasterVoiceCall } from '../start/use-start-master-voice-call';
