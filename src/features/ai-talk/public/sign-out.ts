export { clearAiTalkState } from '../sign-out';
