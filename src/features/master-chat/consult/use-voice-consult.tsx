/*
 * Answers with fixed values whatever it is given: no free call, `canStart` false and a `start`
 * without effect.
 */
import type { ConsultedMaster } from './use-consulted-master';
import type { Recharge } from './use-recharge';

export type VoiceConsult = ReturnType<typeof useVoiceConsult>;

// Calls can't be made yet.
export const useVoiceConsult = (_master: ConsultedMaster, _recharge: Recharge) => ({
  isFree: false,
  freeMinutes: 5,
  isStarting: false,
  canStart: false,
  start() {},
  confirmation: null,
});
