export { openMicrophoneSettings, showNoMicrophoneAlert } from '../utils/realtime-call-permission';
