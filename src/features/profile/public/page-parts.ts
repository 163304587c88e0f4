export {
  createCommunityItem,
  createProfileAccountUtilityItems,
  ScanEntryIcon,
} from '../me/account-utility-items';
export { NotificationButton } from '../me/NotificationButton';
export { ProfileAccountServicesSection } from '../me/ProfileAccountServicesSection';
export { ProfileBrightEdgeCard } from '../me/ProfileBrightEdgeCard';
export { ProfileIdentityCard } from '../me/ProfileIdentityCard';
export { ProfilePageShell } from '../me/ProfilePageShell';
export { MasterCenterStatsSection, ProfileStatsSection } from '../me/ProfileStatsSection';
export { ProfileUtilityCard } from '../me/ProfileUtilityCard';
export { ProfileWalletCard } from '../me/ProfileWalletCard';
