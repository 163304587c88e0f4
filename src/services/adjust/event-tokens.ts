import { buildSettings } from '@/core/build-settings';

// Events of the app's own funnel, with their names towards the crash reporter.
export const ADJUST_EVENT_NAMES = {
  appActivated: 'app_activated',
  registrationCompleted: 'registration_completed',
  registrationCompletedNonUnique: 'registration_completed_non_unique',
  registrationProfileEntrySubmitted: 'registration_profile_entry_submitted',
  loginSucceeded: 'login_succeeded',
} as const;
export type AdjustEventKey = keyof typeof ADJUST_EVENT_NAMES;

export type AdjustFeatureEvent =
  | 'homeViewed'
  | 'aiReportViewed'
  | 'aiCompanionViewed'
  | 'dailyInsightViewed'
  | 'astrologyViewed'
  | 'roomViewed';

const tokens = new Map(
  (buildSettings.adjustEventTokens ?? '').split(',').map((pair) => {
    const [name = '', token = ''] = pair.split(':');
    return [name.trim(), token.trim()];
  }),
);

// The attribution account gives each event a token. Without one, an event isn't sent.
export const getAdjustEventToken = (
  event: AdjustEventKey | AdjustFeatureEvent | 'firstAiQuestionAsked',
): string | null => tokens.get(event) || null;
