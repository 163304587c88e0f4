export { type HostKit, hostKit } from '../state/host-kit';
