export { setAnalyticsUserId, trackAnalyticsEvent, trackButtonPress } from './events';
export { getCurrentAnalyticsRouteContext } from './route-context';
export { AnalyticsRouteTracker, AnalyticsUserIdTracker } from './trackers';
