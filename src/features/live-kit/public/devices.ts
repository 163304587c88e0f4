export * from '../state/devices/device-types';
export { useDeviceState } from '../state/devices/use-device-state';
