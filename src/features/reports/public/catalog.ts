export { formatUnlockedCount } from '../catalog/report-offer';
export { useReportCatalog } from '../catalog/use-report-catalog';
