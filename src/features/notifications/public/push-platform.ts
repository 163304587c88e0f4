export {
  initializePushNotificationPlatform,
  registerPushNotificationBackgroundHandler,
} from '../services/push-platform';
