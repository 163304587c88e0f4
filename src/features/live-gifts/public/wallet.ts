export { updateWalletFromBalance } from '../sending/wallet';
