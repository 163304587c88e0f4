export { BecomeAMasterScreen as default } from '@/features/master/application/BecomeAMasterScreen';
