export { MarketingNotificationsScreen as default } from '@/features/marketing/preferences/MarketingNotificationsScreen';
