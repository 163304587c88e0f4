export { MasterPriceSettingsScreen as default } from '@/features/master/prices/MasterPriceSettingsScreen';
