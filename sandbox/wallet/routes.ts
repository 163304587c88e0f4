import { appBootstrapRequestSchema, appBootstrapResponseSchema } from '@orlavo/shared-types/billing';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { walletOf } from './ledger';

export default function billing({ api, store, signedIn }: Sandbox) {
  api.post('/app/bootstrap', async (c) => {
    const person = signedIn(c);
    await read(c, appBootstrapRequestSchema);
    return reply(c, appBootstrapResponseSchema, {
      phase: 'PAID_PHASE',
      showRecharge: true,
      cashPayEnabled: true,
      walletSnapshot: walletOf(store, person),
      campaignGrantResult: { granted: false, grantType: null, grantedCoins: 0 },
      pricing: {
        voice: { unitCoins: 10, stepMinutes: 1 },
        text: { unitCoins: 50, maxMasterReplies: 10, validDurationHours: 24 },
      },
      announcements: [],
    });
  });
}
