export { resolveReportPaymentMethods } from '../catalog/payment-methods';
export { useReportPurchaseHistory } from '../history/use-report-purchase-history';
export { useReportPurchase } from '../purchase/use-report-purchase';
