import { newcomerConsultationMeResponseSchema } from '@orlavo/shared-types/newcomer-consultation';
import { reply } from '../contract';
import type { Sandbox } from '../domain';

export default function newcomerConsultation({ api, store, signedIn }: Sandbox) {
  api.get('/newcomer-consultation/me', (c) => {
    signedIn(c);
    // No master takes calls yet, so nobody is promised a free one.
    return reply(c, newcomerConsultationMeResponseSchema, {
      benefit: { status: 'ineligible' },
      serverNow: store.clock.iso(),
    });
  });
}
