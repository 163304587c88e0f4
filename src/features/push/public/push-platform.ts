export {
  retryPendingTimPushLiveReminderUnbinds,
  unregisterTimPushLiveReminderForUser,
} from '../binding/binding';
export {
  initializePushNotificationPlatform,
  registerPushNotificationBackgroundHandler,
} from '../device/platform-setup';
