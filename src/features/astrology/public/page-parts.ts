export { HeaderTab } from '../layout/HeaderTab';
export { HomeUserProfilesButton } from '../layout/HomeUserProfilesButton';
export { surfaces } from '../layout/surfaces';
export { TabStrip } from '../layout/TabStrip';
