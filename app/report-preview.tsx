export { ReportPreviewScreen as default } from '@/features/reports/preview/ReportPreviewScreen';
