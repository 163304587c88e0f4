// Loaded on demand. The two hooks, useAdjustFeatureViewed and useAdjustTrackingLifecycle, have files of their own.
export {
  trackAdjustAppActivated,
  trackAdjustLoginSucceeded,
  trackAdjustRegistrationCompleted,
  trackAdjustRegistrationProfileEntrySubmitted,
} from './direct-events';
export { initializeAdjustSdk, isAdjustGooglePlayApp } from './sdk';
export {
  trackAdjustConfirmedAiQuestion,
  trackAdjustConfirmedProfileSubmission,
  trackAdjustConfirmedRegistration,
} from './tracking-runtime';
