// What the master centre and other pages about a person share with the me tab.
export { createProfileAccountUtilityItems, ScanEntryIcon } from './me/account-utility-items';
export { useMeIdentityStore } from './me/me-identity.store';
export { NotificationButton } from './me/NotificationButton';
export { ProfileAccountServicesSection } from './me/ProfileAccountServicesSection';
export { ProfileIdentityCard } from './me/ProfileIdentityCard';
export { ProfileMasterLevelBadge } from './me/ProfileMasterLevelBadge';
export { ProfilePageShell } from './me/ProfilePageShell';
export { MasterCenterStatsSection } from './me/ProfileStatsSection';
export { ProfileUtilityCard, type ProfileUtilityItem } from './me/ProfileUtilityCard';
export { ProfileWalletCard } from './me/ProfileWalletCard';
export { useActiveProfileLocale } from './utils/active-profile-locale';
export { resolveDisplayBioText } from './utils/bio-text';
export { getLanguageLabel } from './utils/language-options';
