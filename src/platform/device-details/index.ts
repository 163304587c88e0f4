/*
 * Reads the device's details once, when the module loads; a missing list of processor
 * architectures becomes an empty one.
 */
import * as Device from 'expo-device';
import type { DeviceDetails } from './types';

export const deviceDetails: DeviceDetails = {
  brand: Device.brand,
  manufacturer: Device.manufacturer,
  modelName: Device.modelName,
  osName: Device.osName,
  osVersion: Device.osVersion,
  platformApiLevel: Device.platformApiLevel,
  supportedCpuArchitectures: Device.supportedCpuArchitectures ?? [],
};
