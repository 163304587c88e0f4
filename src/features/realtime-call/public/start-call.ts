export { useStartMasterVoiceCall } from '../start/use-start-master-voice-call';
