export { useLiveSummaryState } from '../state/summary-state';
