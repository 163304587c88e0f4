import { Platform } from 'react-native';
import { reportFault } from './faults';

// The app reads its server's address once, and every case has a sandbox of its own.
export const SERVER = 'http://localhost:8080';

const PHOTO =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPj/HwADBwIAMCbHYQAAAABJRU5ErkJggg==';

/** The photo that the user picks each time. Android tells of the original, and not of the copy that it hands out. */
export const PICKED = {
  canceled: false,
  assets: [
    Platform.OS === 'android'
      ? { uri: 'file:///cache/1.jpeg', fileName: 'Moon.HEIC', mimeType: 'image/heic', fileSize: 30_000_000 }
      : { uri: 'file:///cache/1.jpg', fileName: 'Moon.jpg', mimeType: 'image/jpeg', fileSize: 70 },
  ],
};

let sandboxHost = '';
let underway = 0;

export const connectTo = (sandboxUrl: string) => {
  sandboxHost = new URL(sandboxUrl).host;
};

export const isRequestUnderway = () => underway > 0;

function toSandbox(address: string | URL): string {
  const url = String(address).replace(new URL(SERVER).host, sandboxHost);
  if (new URL(url).host === sandboxHost) return url;
  reportFault('A request went past the sandbox', url);
  throw new TypeError('Network request failed');
}

const toState = (isConnected: boolean) => ({
  type: isConnected ? 'WIFI' : 'NONE',
  isConnected,
  isInternetReachable: isConnected,
});
let state = toState(true);
const listeners = new Set<(now: typeof state) => void>();

export const getNetworkState = () => state;

export function watchNetwork(listener: (now: typeof state) => void) {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
}

/** As the system tells it. Without a network every request fails. */
export function setOnline(isOnline: boolean) {
  if (isOnline === state.isConnected) return;
  state = toState(isOnline);
  for (const listener of listeners) listener(state);
}

export async function fetch(address: string | URL, request?: RequestInit): Promise<Response> {
  // Phones read their own files so.
  if (String(address).startsWith('file:')) return outside.fetch(PHOTO);
  if (!state.isConnected) throw new TypeError('Network request failed');
  underway += 1;
  try {
    return await outside.fetch(toSandbox(address), request);
  } finally {
    underway -= 1;
  }
}

export class WebSocket extends outside.WebSocket {
  constructor(
    address: string,
    protocols?: string | string[],
    options?: { headers?: Record<string, string> },
  ) {
    super(toSandbox(address), protocols, options);
    // Node throws an error that nobody listens for, as when a socket is closed while it connects. A phone doesn't.
    this.on('error', () => {});
  }
}
