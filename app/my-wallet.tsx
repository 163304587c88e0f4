export { MyWalletScreen as default } from '@/features/wallet/balance/MyWalletScreen';
