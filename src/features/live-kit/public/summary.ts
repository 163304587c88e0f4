export { useLiveSummaryState } from '../session/summary-state';
