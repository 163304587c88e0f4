export { RealtimeCallPairProfileSelectorScreen as default } from '@/features/realtime-call/selectors/RealtimeCallPairProfileSelectorScreen';
