import { userEarningsOverviewSchema } from '@orlavo/shared-types/user-earnings';
import { reply } from '../contract';
import type { Sandbox } from '../domain';

export default function userEarnings({ api, signedIn }: Sandbox) {
  api.get('/me/user-earnings', (c) => {
    signedIn(c);
    // Nobody has been given a gift yet.
    return reply(c, userEarningsOverviewSchema, { lifetimeIncomeAmount: '0', todayIncomeAmount: '0' });
  });
}
