/*
 * Renders nothing and ties two reporters to one flag: the user's behaviour events, and route
 * analytics, which also pause whenever the app isn't active.
 */
import { useEffect } from 'react';
import { behaviorRoutes } from '@/core/analytics';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';
import { useUserBehaviorLifecycle } from './use-user-behavior-lifecycle';

// Reports behaviour while the user consents and really sees the app.
export function BehaviorLifecycleCoordinator({ enabled }: { enabled: boolean }): null {
  useUserBehaviorLifecycle(enabled);

  useEffect(() => {
    if (!enabled) return;
    const follow = () => behaviorRoutes.setEnabled(getAppActivity() === 'active');
    follow();
    const unsubscribe = subscribeAppActivity(follow);
    return () => {
      // Unsubscribing comes first, so no later change can turn the routes on again.
      unsubscribe();
      behaviorRoutes.setEnabled(false);
    };
  }, [enabled]);

  return null;
}
