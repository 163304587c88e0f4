/**
 * Null stands for an unknown detail; unknown architectures are an empty list.
 */
export interface DeviceDetails {
  brand: string | null;
  manufacturer: string | null;
  modelName: string | null;
  osName: string | null;
  osVersion: string | null;
  platformApiLevel: number | null;
  supportedCpuArchitectures: string[];
}
