export { HeaderTab, TAB_PURPLE } from '../HeaderTab';
export { HomeUserProfilesButton } from '../HomeUserProfilesButton';
export { TabStrip } from '../TabStrip';
