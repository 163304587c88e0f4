export { ReportGenerationDebugScreen as default } from '@/features/shell/routes/redirects';
