export { NetworkQualityPanel } from '../panels/NetworkQualityPanel';
export { UserInfoPanel } from '../panels/UserInfoPanel';
