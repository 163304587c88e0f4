export { MyWalletHistory as default } from '@/features/wallet/history/MyWalletHistory';
