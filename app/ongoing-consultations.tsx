export { OngoingConsultationsScreen as default } from '@/features/master-chat/ongoing/OngoingConsultationsScreen';
