export { MasterCenterScreen } from '../center/MasterCenterScreen';
