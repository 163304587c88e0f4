/*
 * Joins the page's own state with that of other apps' windows into "active" or "background".
 */
import { AppState } from 'react-native';
import { isInOtherApp, subscribeOtherApp } from './other-app';
import type { AppActivity } from './types';

export type { AppActivity } from './types';

export const getAppActivity = (): AppActivity =>
  AppState.currentState === 'active' && !isInOtherApp() ? 'active' : 'background';

export function subscribeAppActivity(listener: (activity: AppActivity) => void): () => void {
  // Either source can change while the joined answer stays the same. Comparing with the last
  // answer keeps the listener from hearing "background" twice.
  let last = getAppActivity();
  const tellChange = () => {
    const activity = getAppActivity();
    if (activity === last) return;
    last = activity;
    listener(activity);
  };
  const visibility = AppState.addEventListener('change', tellChange);
  const unsubscribe = subscribeOtherApp(tellChange);
  return () => {
    visibility?.remove();
    unsubscribe();
  };
}
