export { PartySearchScreen as default } from '@/features/party-tab/search/PartySearchScreen';
