export { MasterVoiceCallConsultScreen as default } from '@/features/master-chat/consult/voice/MasterVoiceCallConsultScreen';
