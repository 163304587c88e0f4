export { dismissPresentedPushNotifications } from '../services/presented-notifications';
