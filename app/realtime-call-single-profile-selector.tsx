export { RealtimeCallSingleProfileSelectorScreen as default } from '@/features/realtime-call/chart-choice/RealtimeCallSingleProfileSelectorScreen';
