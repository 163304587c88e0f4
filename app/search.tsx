export { PartySearchScreen as default } from '@/features/party/search/PartySearchScreen';
