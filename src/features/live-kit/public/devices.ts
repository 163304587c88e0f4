export * from '../devices/device-types';
export { useDeviceState } from '../devices/use-device-state';
