export { ReportPreviewScreen as default } from '@/features/reports/screens/ReportPreviewScreen';
