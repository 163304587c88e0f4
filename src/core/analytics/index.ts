export { type BehaviorMove, behaviorNavigation } from './behavior-navigation';
export {
  type BehaviorPoint,
  behaviorEnvironment,
  sendBehaviorEvent,
  setIdentifiedPointSender,
} from './behavior-points';
export { type BehaviorTab, behaviorRoutes, behaviorScreenListeners } from './behavior-routes';
export { type ButtonPress, setAnalyticsUserId, trackAnalyticsEvent, trackButtonPress } from './events';
export { getCurrentAnalyticsRouteContext, rememberPage } from './route-context';
export { AnalyticsRouteTracker, AnalyticsUserIdTracker } from './trackers';
export { useBehaviorScreen } from './use-behavior-screen';
