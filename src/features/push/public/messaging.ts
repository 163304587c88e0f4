export {
  ensurePushNotificationToken,
  getInitialPushNotification,
  subscribeToForegroundPushMessages,
  subscribeToNotificationOpenedApp,
  subscribeToPushTokenRefresh,
  toAppPushNotificationFromFirebaseMessage,
} from '../device/messaging';
