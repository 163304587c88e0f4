export { RealtimeCallPairProfileSelectorScreen as default } from '@/features/realtime-call/chart-choice/RealtimeCallPairProfileSelectorScreen';
