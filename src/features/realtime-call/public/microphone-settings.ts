export { openMicrophoneSettings } from '../utils/realtime-call-permission';
