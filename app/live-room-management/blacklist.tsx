export { BlockedPeopleScreen as default } from '@/features/party/management/BlockedPeopleScreen';
