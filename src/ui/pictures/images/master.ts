export { masterIcons } from './master-icons';
export { masterImages } from './master-images';
export { masterWithdrawIcons, masterWithdrawImages } from './master-withdraw';
