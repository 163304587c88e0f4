export { MyReportsScreen as default } from '@/features/reports/screens/MyReportsScreen';
