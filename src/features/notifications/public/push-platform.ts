export { ensureApnsPushNotificationToken } from '../device/messaging';
export {
  initializePushNotificationPlatform,
  registerPushNotificationBackgroundHandler,
} from '../device/platform-setup';
export { unregisterTimPushLiveReminderForUser } from '../im-push/binding';
