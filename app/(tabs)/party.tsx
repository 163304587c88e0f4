export { PartyTabScreen as default } from '@/features/party/PartyTabScreen';
