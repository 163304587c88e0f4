/*
 * Sends the feature's analytics as one event, told apart by its action. Parameters are renamed and
 * then held against a list of allowed names, so a new one is dropped silently until its name is
 * added here.
 */
import { trackAnalyticsEvent } from '@/core/analytics';

export const NEWCOMER_CONSULTATION_ANALYTICS_ACTIONS = [
  'benefit_view',
  'welcome_view',
  'welcome_consult_now',
  'welcome_dismiss',
  'master_select',
  'attempt_start',
  'attempt_wait',
  'attempt_cancel',
  'attempt_timeout',
  'replacement_view',
  'replacement_confirm',
  'reminder_enable',
  'reminder_cancel',
  'free_call_connect',
  'final_minute',
  'decision_view',
  'continue_paid',
  'continue_recharge',
  'vouchers_view',
  'vouchers_use_now',
  'vouchers_resume',
  'call_end',
] as const;
type NewcomerConsultationAnalyticsAction = (typeof NEWCOMER_CONSULTATION_ANALYTICS_ACTIONS)[number];

type Params = NonNullable<Parameters<typeof trackAnalyticsEvent>[1]>;

const SENT_AS = new Map([
  ['attemptId', 'attempt_id'],
  ['candidateMasterId', 'candidate_master_id'],
  ['entitlementId', 'entitlement_id'],
  ['masterId', 'master_id'],
  ['sessionId', 'session_id'],
]);
/**
 * Holds the names as they are sent, so the filter has to follow the renaming: master_id is in the
 * set, masterId is not. Keys that end up with the same name leave one entry, the last.
 */
const ALLOWED_NAMES = new Set([...SENT_AS.values(), 'benefit_status', 'phase', 'reason', 'status']);

export const sanitizeNewcomerConsultationParams = (params: Params): Params =>
  Object.fromEntries(
    Object.entries(params)
      .map(([key, value]) => [SENT_AS.get(key) ?? key, value] as const)
      .filter(([name]) => ALLOWED_NAMES.has(name)),
  );

export const trackNewcomerConsultation = (action: NewcomerConsultationAnalyticsAction, params: Params = {}) =>
  trackAnalyticsEvent('newcomer_consultation', { action, ...sanitizeNewcomerConsultationParams(params) });
