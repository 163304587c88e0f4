import type { StateResult } from '@/features/live-kit/calls/state-result';
import { type Kit, loadedKit } from './kit';

type Reason = 'sdk_failure' | 'bridge_rejected' | 'foreground_failure';

const CLOSE_DEVICES = ['closeLocalCamera', 'closeLocalMicrophone'];

function warn(operation: string, reason: Reason, code?: number) {
  console.warn('[TencentLiveCleanup]', { operation, reason, ...(Number.isFinite(code) && { code }) });
}

/** A call of the kit whose failure is logged. */
export async function callForCleanup(kit: Kit, operation: string): Promise<StateResult> {
  const result = await kit.callNativeAPI(operation).catch((error) => {
    warn(operation, 'bridge_rejected');
    throw error;
  });
  if (!result.success) warn(operation, 'sdk_failure', result.code);
  return result;
}

async function stopForegroundService(kit: Kit): Promise<boolean> {
  try {
    if ((await kit.stopForegroundService()) !== false) return true;
    warn('stopForegroundService', 'foreground_failure');
  } catch {
    warn('stopForegroundService', 'bridge_rejected');
  }
  return false;
}

/** Takes every step, whatever became of the one before. The room's state goes only after a clean release. */
async function release(kit: Kit, steps: string[], liveID: string | null) {
  kit.invalidatePendingDeviceOpens();
  let isClean = true;
  for (const step of steps) {
    const result = await callForCleanup(kit, step).catch(() => null);
    isClean &&= result?.success === true;
  }
  if (!(await stopForegroundService(kit)) || !isClean) throw new Error('TENCENT_MEDIA_CLEANUP_FAILED');
  kit.resetLiveRoomState(liveID);
}

/** Closes the devices, and ends or leaves whatever room the kit is in. The login stays. */
export async function releaseTencentLiveSessionRoom() {
  const kit = loadedKit();
  if (!kit) return;
  const { liveID, ownerUserID, userID } = kit.getLiveSessionSnapshot();
  const exit = ownerUserID && ownerUserID === userID ? 'endLive' : 'leaveLive';
  await release(kit, liveID ? [...CLOSE_DEVICES, exit] : CLOSE_DEVICES, liveID);
}

/** Closes the devices of this room, without leaving it. */
export async function releaseTencentLiveRoom(liveID: string) {
  const kit = loadedKit();
  if (!kit) return;
  const current = kit.getLiveSessionSnapshot().liveID;
  if (current && current !== liveID) throw new Error('TENCENT_ROOM_STILL_ACTIVE');
  await release(kit, CLOSE_DEVICES, liveID);
}
