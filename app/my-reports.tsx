export { MyReportsScreen as default } from '@/features/reports/history/MyReportsScreen';
