import type { DeliveredPush } from '@orlavo/shared-types/relay';
import { createListeners } from '@/core/listeners';
import { keyValueStore } from '../../key-value-store';
import { restartApp } from '../../restart';
import type { LocalNotification } from '../types';

/** Who put it there, and so who hears of a tap. */
export type Road = DeliveredPush['road'] | 'local';

export interface TrayEntry extends LocalNotification {
  road: Road;
  /** It came while no window was open. As on a phone, a tap on it starts the app. */
  startsApp?: boolean;
}

export const TRAY_KEY = 'push.tray';
const launchKey = (road: Road) => `push.launch-tap.${road}`;
const MAX_ENTRIES = 20;

function read<Value>(key: string): Value | null {
  try {
    return JSON.parse(keyValueStore.get(key) ?? 'null');
  } catch {
    return null;
  }
}

export const trayChanges = createListeners<[]>();
export const taps = {
  local: createListeners<[TrayEntry]>(),
  messaging: createListeners<[TrayEntry]>(),
  im: createListeners<[TrayEntry]>(),
};

/** The newest first. Like a phone's, the tray outlasts the app. */
export const listTray = () => read<TrayEntry[]>(TRAY_KEY) ?? [];

function keep(entries: TrayEntry[]) {
  keyValueStore.set(TRAY_KEY, JSON.stringify(entries.slice(0, MAX_ENTRIES)));
  trayChanges.tell();
}

const allBut = (identifier: string) => listTray().filter((entry) => entry.identifier !== identifier);

export const addToTray = (entry: TrayEntry) => keep([entry, ...allBut(entry.identifier)]);
export const removeFromTray = (identifier: string) => keep(allBut(identifier));
export const clearTray = () => keep([]);

let isRestarting = false;

/** A tap that nobody listens for yet is kept until the app asks for it. */
export function tap(entry: TrayEntry) {
  removeFromTray(entry.identifier);
  if (!entry.startsApp && !taps[entry.road].isEmpty()) return taps[entry.road].tell(entry);
  keyValueStore.set(launchKey(entry.road), JSON.stringify(entry));
  if (!entry.startsApp) return;
  isRestarting = true;
  void restartApp();
}

export function takeLaunchTap(road: Road) {
  // The page that is on its way out would take the tap with it.
  if (isRestarting) return null;
  const entry = read<TrayEntry>(launchKey(road));
  keyValueStore.remove(launchKey(road));
  return entry;
}
