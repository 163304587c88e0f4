export { BlockedPeopleScreen as default } from '@/features/party-room/people/management/BlockedPeopleScreen';
