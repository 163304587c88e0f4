export { ModerationRecordsScreen as default } from '@/features/party-room/people/management/ModerationRecordsScreen';
