export { type HostKit, hostKit } from '../session/host-kit';
