export { RealtimeCallSummaryScreen as default } from '@/features/realtime-call/summary/RealtimeCallSummaryScreen';
