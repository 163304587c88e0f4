/*
 * Names the system 'Browser' and leaves the rest null or empty.
 */
import type { DeviceDetails } from './types';

export const deviceDetails: DeviceDetails = {
  brand: null,
  manufacturer: null,
  modelName: null,
  osName: 'Browser',
  osVersion: null,
  platformApiLevel: null,
  supportedCpuArchitectures: [],
};
