export { refreshWallet, updateWalletFromBalance } from '../sending/wallet';
