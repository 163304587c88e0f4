export { ScannerScreen as default } from '@/features/profile/scanner/ScannerScreen';
