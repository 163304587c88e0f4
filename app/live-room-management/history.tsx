export { ModerationRecordsScreen as default } from '@/features/party/management/ModerationRecordsScreen';
