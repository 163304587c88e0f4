export { isPersonalProfileRequiredError } from '../start/start-failure';
export { useStartMasterVoiceCall } from '../start/use-start-master-voice-call';
