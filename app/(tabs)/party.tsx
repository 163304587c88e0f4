export { PartyScreen as default } from '@/features/party/tab/PartyScreen';
