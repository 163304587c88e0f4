export { ensureApnsPushNotificationToken } from '../device/permission';
export {
  initializePushNotificationPlatform,
  registerPushNotificationBackgroundHandler,
} from '../device/platform-setup';
export { unregisterTimPushLiveReminderForUser } from '../im-push/binding';
