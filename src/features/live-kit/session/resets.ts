/*
 * Clears what is remembered of one room after leaving it, or of the whole session after a logout.
 * Both resets first invalidate pending device opens and remove listeners, then clear the stores,
 * so pushes to the removed listeners can't fill them again.
 */
import { removeAllSDKListeners, removeLiveListeners } from '../bridge/HybridBridge';
import { deviceStore } from '../devices/device-store';
import { invalidatePendingDeviceOpens } from '../devices/open-guard';
import { liveListStore } from '../live-list/live-list-store';
import { perLiveStores } from '../stores/per-live-store';
import { hostedLive } from './hosted-live';
import { getLiveSessionSnapshot } from './live-session';
import { loginStore } from './login-store';

function forgetHostedLive() {
  delete hostedLive.currentLiveID;
  delete hostedLive.summaryData;
}

/** After the device has left a room. */
export function resetLiveRoomState(liveID: string | null | undefined) {
  // Without an ID there is no room to clear, so nothing is touched.
  if (!liveID) return;
  invalidatePendingDeviceOpens();
  removeLiveListeners(liveID);
  for (const store of perLiveStores) store.clearState(liveID);
  // Must be read before `currentLive` is set to null, because the last step needs it too.
  const wasCurrent = liveListStore.getState().currentLive?.liveID === liveID;
  if (wasCurrent) liveListStore.setState({ currentLive: null });
  // The notes also go when they name this room although it isn't current. Leaving 'a' while 'b' is
  // current and noted leaves b's notes in place.
  if (wasCurrent || hostedLive.currentLiveID === liveID) forgetHostedLive();
}

/** After the logout. */
export function resetLiveSessionState() {
  invalidatePendingDeviceOpens();
  // Chat listeners survive this, as the session tests expect.
  removeAllSDKListeners();
  for (const store of perLiveStores) store.clearAll();
  for (const store of [liveListStore, loginStore, deviceStore]) store.clearState();
  forgetHostedLive();
  // Whoever took the snapshot before must see another, also when the same user logs in again.
  getLiveSessionSnapshot();
}
