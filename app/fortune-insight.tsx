export { FortuneInsightScreen as default } from '@/features/home/insight/FortuneInsightScreen';
