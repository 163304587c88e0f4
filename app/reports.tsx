export { ReportsRoute as default } from '@/features/reports/routes/ReportsRoute';
