import {
  hybridBridgeProxy,
  type ListenerHandle,
  type NativeRequest,
  type NativeResponse,
  type PushListener,
} from '@/platform/live-bridge';
import { roomOfKey } from './listener-key';

interface Listening extends ListenerHandle {
  key: string;
  callback: PushListener;
}

const listenings = new Set<Listening>();

export const callAPI = (request: NativeRequest): Promise<NativeResponse> =>
  hybridBridgeProxy.callAPI(request);

export const supportsLiveLoginEvents = (): boolean => hybridBridgeProxy.supportsLiveLoginEvents === true;

export function addListener(key: string, callback: PushListener): ListenerHandle | undefined {
  // A function of its own, so that one callback can be added twice and removed once.
  const native = hybridBridgeProxy.addListener(key, (value) => callback(value));
  if (!native) return undefined;
  const remove = () => {
    if (listenings.delete(listening)) native.remove();
  };
  const listening = { key, callback, remove };
  listenings.add(listening);
  return { remove };
}

function removeWhere(matches: (listening: Listening) => boolean) {
  for (const listening of listenings) if (matches(listening)) listening.remove();
}

/** Without a callback, every callback of the key goes. */
export const removeListener = (key: string, callback?: PushListener) =>
  removeWhere((listening) => listening.key === key && (!callback || listening.callback === callback));

export const removeLiveListeners = (liveID: string) => removeWhere(({ key }) => roomOfKey(key) === liveID);

/** The plain channels stay: an open chat or call must not lose its events to a live room's logout. */
export const removeAllSDKListeners = () => removeWhere(({ key }) => roomOfKey(key) !== undefined);
