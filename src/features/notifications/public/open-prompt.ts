export { PostLoginNotificationOpenPrompt } from '../opens/PostLoginNotificationOpenPrompt';
