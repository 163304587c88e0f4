import { subscribeAppActivity } from '@/platform/app-state';

/** Calls back whenever the app comes to the front. Gives back its own end. */
export const watchForeground = (onFront: () => void): (() => void) =>
  subscribeAppActivity((activity) => {
    if (activity === 'active') onFront();
  });
