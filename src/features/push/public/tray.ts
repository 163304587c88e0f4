export {
  configureLocalPushNotifications,
  getInitialLocalPushNotification,
  isDomesticAndroidBusinessNotificationSupported,
  presentDomesticAndroidBusinessNotification,
  subscribeToForegroundLocalPushNotifications,
  subscribeToLocalNotificationResponses,
} from '../device/local-notifications';
