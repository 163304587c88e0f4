import {
  getCurrentNewcomerConsultationAttemptResponseSchema,
  getNewcomerConsultationMeResponseSchema,
} from '@orlavo/shared-types/newcomer-consultation';
import { reply } from '../contract';
import type { Sandbox } from '../domain';

export default function newcomerConsultation({ api, store, signedIn }: Sandbox) {
  api.get('/newcomer-consultation/me', (c) => {
    signedIn(c);
    return reply(c, getNewcomerConsultationMeResponseSchema, {
      benefit: {
        status: 'ineligible',
        entitlementId: null,
        grantedAt: null,
        expiresAt: null,
        usedAt: null,
        usedOrderId: null,
        benefitSnapshot: null,
        revision: 0,
      },
      serverNow: store.clock.iso(),
    });
  });

  api.get('/newcomer-consultation/attempts/current', (c) => {
    signedIn(c);
    return reply(c, getCurrentNewcomerConsultationAttemptResponseSchema, {
      attempt: null,
      serverNow: store.clock.iso(),
    });
  });
}
