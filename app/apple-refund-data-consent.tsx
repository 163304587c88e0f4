export { AppleRefundDataConsentScreen as default } from '@/features/wallet/consent/AppleRefundDataConsentScreen';
