export { ReportPreviewRoute as default } from '@/features/onboarding/routes/ReportPreviewRoute';
