export { ReportDetailScreen as default } from '@/features/reports/screens/ReportDetailScreen';
