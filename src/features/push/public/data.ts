export {
  type AppPushNotification,
  getDeliveryKey,
  isAddressedToAnother,
  isCallPushData,
  isLiveStartPushNotificationData,
  normalizePushNotificationData,
  type PushData,
  readEmbeddedRecord,
  textOrNull,
  trimmedOrNull,
} from '../payload/push-data';
export { createRecentKeys } from '../payload/recent-keys';
