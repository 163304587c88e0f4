export { CoHostPanel } from '../hosts/CoHostPanel';
