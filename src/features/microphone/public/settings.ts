export { openMicrophoneSettings, showNoMicrophoneAlert } from '../settings';
