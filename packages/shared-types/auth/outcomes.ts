/*
 * Turns the shared outcome codes and a fixed list of stages into schemas; a new outcome code is
 * added in the constants, not here.
 */
import { z } from 'zod';
import { AUTH_OUTCOME_CODES } from '../auth-constants';

export const authOutcomeCodeSchema = z.enum(AUTH_OUTCOME_CODES);
export type AuthOutcomeCode = z.infer<typeof authOutcomeCodeSchema>;

export const authObservabilityStageSchema = z.enum([
  'provider_login',
  'pending_auth',
  'complete_login',
  'wallet_init',
  'session_start',
  'session_refresh',
  'ui',
]);
export type AuthObservabilityStage = z.infer<typeof authObservabilityStageSchema>;
