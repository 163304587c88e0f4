export { PartyScreen as default } from '@/features/party-tab/screen/PartyScreen';
