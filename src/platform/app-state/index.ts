/*
 * Reports whether the app is in front, with the system's states narrowed to three.
 */
import { AppState } from 'react-native';
import type { AppActivity } from './types';

export type { AppActivity } from './types';

// While it starts, the system may not know yet.
const toActivity = (state: typeof AppState.currentState): AppActivity =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const getAppActivity = (): AppActivity => toActivity(AppState.currentState);

/**
 * The listener hears later changes only, so read the present state with `getAppActivity`. The
 * returned function ends the subscription.
 */
export function subscribeAppActivity(listener: (activity: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(toActivity(state)));
  return () => subscription.remove();
}
