export { RealtimeCallSingleProfileSelectorScreen as default } from '@/features/realtime-call/selectors/RealtimeCallSingleProfileSelectorScreen';
