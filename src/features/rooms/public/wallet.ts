export { refreshWallet, syncLiveGiftWallet, updateWalletFromBalance } from '../gifts/wallet';
