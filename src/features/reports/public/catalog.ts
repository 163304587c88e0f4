export { useReportCatalog } from '../catalog/use-report-catalog';
