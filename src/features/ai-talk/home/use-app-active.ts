/*
 * Tells whether the app is in the `active` state, and renders the caller again when that answer's
 * source changes.
 */
import { useSyncExternalStore } from 'react';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';

export const useAppActive = (): boolean =>
  useSyncExternalStore(subscribeAppActivity, getAppActivity) === 'active';
