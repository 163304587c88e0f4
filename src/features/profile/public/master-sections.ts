export { MasterCenterAvailabilitySection } from '../master-sections/MasterCenterAvailabilitySection';
export {
  MasterCenterServicesSection,
  type MasterServiceCard,
} from '../master-sections/MasterCenterServicesSection';
export {
  MasterCenterUtilitySection,
  type MasterUtilityItem,
} from '../master-sections/MasterCenterUtilitySection';
export {
  MasterCenterWalletSection,
  type MasterIncomeTab,
} from '../master-sections/MasterCenterWalletSection';
