export { MasterCenterAvailabilitySection } from '../master-sections/MasterCenterAvailabilitySection';
export { MasterCenterServicesSection } from '../master-sections/MasterCenterServicesSection';
export { MasterCenterUtilitySection } from '../master-sections/MasterCenterUtilitySection';
export {
  MasterCenterWalletSection,
  type MasterIncomeTab,
} from '../master-sections/MasterCenterWalletSection';
