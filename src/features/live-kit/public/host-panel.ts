export { CoHostPanel } from '../hosts/CoHostPanel';
export type { HostCandidate } from '../hosts/use-candidates';
