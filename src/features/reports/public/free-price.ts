export { FreeReportPriceBadge, FreeReportPriceMark } from '../badges/FreeReportPrice';
export { useReportBenefitAvailability } from '../catalog/use-report-benefit-availability';
