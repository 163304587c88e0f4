/*
 * Carries a device failure as a relay code, so callers can tell a refusal from an unusable device.
 */
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import type { DeviceKind } from './types';

export class DeviceError extends Error {
  readonly code: number;

  constructor(kind: DeviceKind, why: 'denied' | 'unavailable') {
    super(`The ${kind} is ${why}`);
    this.code = why === 'denied' ? RELAY_CODE.deviceDenied : RELAY_CODE.deviceUnavailable;
  }
}
