/*
 * Answers that the signed-in person is not eligible for onboarding; nothing is stored, and only
 * `updatedAt` differs from one answer to the next.
 */
import type { Sandbox } from '../server';

export default function onboarding({ api, signedIn }: Sandbox) {
  api.get('/onboarding/state', (c) => {
    signedIn(c);
    return c.json({
      stage: 'not_eligible',
      experienceVariant: 'legacy',
      interest: null,
      personalProfileId: null,
      benefit: { status: 'unavailable', reservedReportId: null, usedAt: null },
      report: null,
      revision: 0,
      updatedAt: new Date().toISOString(),
    });
  });
}
