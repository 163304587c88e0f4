export {
  dismissPresentedPushNotifications,
  reconcilePresentedVoiceConsultationNotifications,
} from '../device/local-notifications';
