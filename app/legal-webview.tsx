export { LegalWebViewScreen as default } from '@/features/legal/LegalWebViewScreen';
