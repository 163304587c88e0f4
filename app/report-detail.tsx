export { ReportDetailScreen as default } from '@/features/reports/pages/ReportDetailScreen';
