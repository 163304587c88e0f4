export { resolveVoiceRoomManagementErrorFeedback } from '../people/error-feedback';
