/*
 * Serves balance, preview, submission and history for both kinds of income, and the bank accounts
 * that they share. Each handler makes an Earner from the signed-in person, reads the body or query
 * through a schema, and replies with the schema of its contract. Submissions run through once
 * under a key of person and request id, so a repeat doesn't withdraw again. Without that header
 * the key is new each time, and a repeat isn't recognised.
 */
import { REQUEST_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import {
  createMasterWithdrawBankAccountRequestSchema,
  createMasterWithdrawBankAccountResponseSchema,
  createMasterWithdrawPreviewResponseSchema,
  createMasterWithdrawRequestResponseSchema,
  getMasterWithdrawBankAccountsResponseSchema,
  getMasterWithdrawBanksResponseSchema,
  getMasterWithdrawHistoryResponseSchema,
  getMasterWithdrawHomeResponseSchema,
} from '@orlavo/shared-types/master';
import {
  type CreateWithdrawPreviewRequest,
  createWithdrawRequestSchema,
  WITHDRAW_BANK_DIRECTORY,
  withdrawHistoryPageSchema,
  withdrawHistoryQuerySchema,
  withdrawHomeSchema,
  withdrawPreviewSchema,
  withdrawRequestSchema,
} from '@orlavo/shared-types/withdrawal';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { ownMaster } from '../masters/masters';
import { newId } from '../people/people';
import { Refusal } from '../refusal';
import { once } from '../store';
import { withdrawHomeOf } from './balance';
import { addBankAccount, bankAccountsOf } from './bank-accounts';
import { quote, withdraw } from './payouts';
import { historyRowOf, masterRecordOf, recordOf } from './records';
import { type Earner, type Withdrawal, withdrawalsOf } from './withdrawals';

const OWN = '/me/user-earnings/withdraw';

export default function withdrawalRoutes({ api, store, signedIn }: Sandbox) {
  // The source is fixed by the route and the person by the sign-in, so neither can be chosen in
  // the body.
  const asUser = (c: Context): Earner => ({ personId: signedIn(c).id, source: 'USER_EARNINGS' });
  // The history route has no id in its path, so ownMaster gets undefined there.
  const asMaster = (c: Context): Earner => ({
    personId: ownMaster(store, signedIn(c).id, c.req.param('id')).userId,
    source: 'MASTER_CONSULTATION',
  });
  // Preview and submission read the same body, so a client can send what it has previewed
  // unchanged.
  const bodyOf = (c: Context) => read(c, createWithdrawRequestSchema);

  /** A browser or a phone may repeat a request by itself, and so may the earner: its id is paid once. */
  const payOnce = (c: Context, earner: Earner, body: CreateWithdrawPreviewRequest) =>
    once(store, `withdrawal ${earner.personId} ${c.req.header(REQUEST_ID_HEADER) ?? newId()}`, () =>
      withdraw(store, earner, body),
    );

  function historyOf<Row>(c: Context, earner: Earner, rowOf: (withdrawal: Withdrawal) => Row) {
    const { page, pageSize } = readQuery(c, withdrawHistoryQuerySchema);
    const all = withdrawalsOf(store, earner);
    // Pages count from 1. With 45 withdrawals and a page size of 20, page 2 takes indexes 20 to 39
    // and has more after it, since 40 < 45. A page past the end is empty.
    const items = all.slice((page - 1) * pageSize, page * pageSize).map(rowOf);
    return { items, page, pageSize, total: all.length, hasMore: page * pageSize < all.length };
  }

  // The second is where older servers have them.
  for (const base of ['/withdraw', '/master/withdraw']) {
    api.get(`${base}/banks`, (c) => {
      // The result is dropped, as the directory is the same for everybody.
      signedIn(c);
      return reply(c, getMasterWithdrawBanksResponseSchema, { banks: WITHDRAW_BANK_DIRECTORY });
    });
    api.get(`${base}/bank-accounts`, (c) =>
      reply(c, getMasterWithdrawBankAccountsResponseSchema, {
        bankAccounts: bankAccountsOf(store, signedIn(c).id),
      }),
    );
    api.post(`${base}/bank-accounts`, async (c) => {
      // An account that is already held isn't added again and gets the same empty answer, so the
      // request can be repeated.
      addBankAccount(store, signedIn(c).id, await read(c, createMasterWithdrawBankAccountRequestSchema));
      return reply(c, createMasterWithdrawBankAccountResponseSchema, {});
    });
  }

  api.get('/master/:id/withdraw/home', (c) =>
    reply(c, getMasterWithdrawHomeResponseSchema, { home: withdrawHomeOf(store, asMaster(c)) }),
  );
  api.post('/master/:id/withdraw/preview', async (c) =>
    reply(c, createMasterWithdrawPreviewResponseSchema, {
      preview: quote(store, asMaster(c), await bodyOf(c)),
    }),
  );
  api.post('/master/:id/withdraw/requests', async (c) => {
    const [earner, body] = [asMaster(c), await bodyOf(c)];
    // Has to come before the payment. Afterwards the sum is frozen and the month's turn is used,
    // so the preview would name an obstacle to the very withdrawal that has just been accepted.
    const preview = quote(store, earner, body);
    // The quote doesn't throw for a bad amount. That refusal comes from withdraw, inside payOnce.
    const withdrawRequest = masterRecordOf(await payOnce(c, earner, body), preview);
    return reply(c, createMasterWithdrawRequestResponseSchema, { withdrawRequest });
  });
  api.get('/master/withdraw/requests', (c) =>
    reply(c, getMasterWithdrawHistoryResponseSchema, { page: historyOf(c, asMaster(c), historyRowOf) }),
  );

  api.get(`${OWN}/home`, (c) => reply(c, withdrawHomeSchema, withdrawHomeOf(store, asUser(c))));
  api.post(`${OWN}/preview`, async (c) =>
    reply(c, withdrawPreviewSchema, quote(store, asUser(c), await bodyOf(c))),
  );
  // The record for users holds no quote, so none is made here, unlike for masters.
  api.post(`${OWN}/requests`, async (c) =>
    reply(c, withdrawRequestSchema, recordOf(await payOnce(c, asUser(c), await bodyOf(c)))),
  );
  api.get(`${OWN}/requests`, (c) => reply(c, withdrawHistoryPageSchema, historyOf(c, asUser(c), recordOf)));
  api.get(`${OWN}/requests/:id`, (c) => {
    // Searches only the caller's own withdrawals from user earnings. Somebody else's id, or that
    // of a withdrawal of master income, gets the same 404 as one that doesn't exist.
    const withdrawal = withdrawalsOf(store, asUser(c)).find(({ id }) => id === c.req.param('id'));
    if (!withdrawal) throw new Refusal(404, 'WITHDRAW_REQUEST_NOT_FOUND', 'There is no such withdrawal.');
    return reply(c, withdrawRequestSchema, recordOf(withdrawal));
  });
}
