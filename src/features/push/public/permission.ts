export { ensureApnsPushNotificationToken, openAndroidNotificationSettings } from '../device/permission';
