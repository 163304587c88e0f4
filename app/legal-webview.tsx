export { LegalWebViewScreen as default } from '@/features/legal/screens/LegalWebViewScreen';
