import { askBeforeOpening } from '@/platform/media/permissions';
import { callNativeAPI } from '../calls/call-native-api';
import { assertSuccess, type OperationCallbacks, operation } from '../calls/operation';
import type { StateResult } from '../calls/state-result';
import { logTrouble } from '../log';
import { loginStore } from '../session/login-store';
import { createDeviceOpenGuard, type DeviceKind, trackDeviceOpen } from './open-guard';

interface OpenRequest extends OperationCallbacks {
  /** Whether the caller still wants the device. */
  isActive?: () => boolean;
  isFront?: boolean;
}

const NATIVE_NAMES = { camera: 'Camera', microphone: 'Microphone' };

/** Asks nothing of the other opens that are under way. */
const closeStale = (kind: DeviceKind) => () =>
  callNativeAPI(`closeLocal${NATIVE_NAMES[kind]}`, undefined, { preserveDeviceOpens: true });

/** After a time-out, the answer that comes late decides. */
async function settle(result: StateResult, settleOpen: (opened: boolean) => Promise<void>) {
  if (result.success || !result.late) await settleOpen(result.success);
  else void result.late.then(({ success }) => settleOpen(success));
}

/** One that is overtaken tells nobody, and a device that it opens after all is closed again. */
export const openDevice =
  (kind: DeviceKind) =>
  async ({ onSuccess, onError, isActive, ...params }: OpenRequest = {}): Promise<void> => {
    const userID = () => loginStore.getState().loginUserInfo?.userID;
    const startedBy = userID();
    const isCallerActive = () => userID() === startedBy && (isActive?.() ?? true);

    const isWanted = createDeviceOpenGuard(isCallerActive);
    if (!isWanted()) return;
    // Whatever the answer is, the native side decides.
    await askBeforeOpening(kind).catch(() => logTrouble('devices'));
    if (!isWanted()) return;

    const isCurrent = createDeviceOpenGuard(isCallerActive, kind);
    const settleOpen = trackDeviceOpen(kind, closeStale(kind));
    const result = await callNativeAPI(`openLocal${NATIVE_NAMES[kind]}`, params);
    await settle(result, settleOpen);
    if (!isCurrent()) return;
    await operation(async () => assertSuccess(result, `Open local ${kind} failed`))({ onSuccess, onError });
  };

/** Reports nothing, unless the caller must know whether the device is off. */
export const closeDevice =
  (kind: DeviceKind) =>
  async ({ throwOnError = false } = {}): Promise<void> => {
    const result = await callNativeAPI(`closeLocal${NATIVE_NAMES[kind]}`);
    if (throwOnError) assertSuccess(result, `Close local ${kind} failed`);
  };
