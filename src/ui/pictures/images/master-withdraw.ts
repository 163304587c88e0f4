export { masterWithdrawIcons } from './master-withdraw-icons';
export { masterWithdrawImages } from './master-withdraw-images';
