/*
 * Drives the text start against a sandbox server and checks what was charged, which consultation
 * runs and which rooms were entered. Each test opens a world with its own sandbox, then one or
 * more pages in it, whose services are wrapped so that a named step can be lost, delayed or cut
 * off. The steps a press takes are recorded, while those of opening the page are not. Most of the
 * cases disturb one step, press again and expect a single payment for a single question.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { expect, test, vi } from 'vitest';
import type { ShownPrice } from '@/features/billing/public/hints';
import { keyValueStore } from '@/platform/key-value-store';
import { ApiError } from '@/services/api';
import { openSandbox } from '@/services/testing/sandbox';
import { getUserId } from '@/store/auth.store';
import { signInAs } from '@/store/testing/device';
import { LIN } from '../../../../../sandbox/people/seed';
import { getCachedMasterChatSession } from '../../entry/session-cache';
import type { StartFailure } from '../start-failure';
import { createTextStart } from './create-text-start';
import { type StartServices, startServices } from './start-services';

const PHONE = LIN.phoneNumber;
/**
 * Has to be the sandbox's own price for 'chen': the start compares it with the eligibility answer,
 * and any other number would end the first press as "price-changed".
 */
const PRICE = 50;
const QUESTION = 'Should I move?';
/**
 * The order of one undisturbed press. Eligibility appears twice because it is asked before the
 * session is created and again just before activation. The list also names the services to wrap,
 * where the repeated name simply yields the same wrapper again.
 */
const STEPS = [
  'resolveEntry',
  'checkEligibility',
  'createSession',
  'connect',
  'send',
  'checkEligibility',
  'activate',
  'sync',
] as const;
const WRITING_STEPS = ['createSession', 'send', 'activate', 'sync'] as const;
type Step = (typeof STEPS)[number];
type Act = () => Promise<unknown>;

/** A sandbox of its own, an empty device, and Lin, who has a question for Chen. */
async function openWorld() {
  const { sandbox } = await openSandbox(LIN);
  // Four times the price, 200 coins, so a second charge by mistake would go through and show up in
  // the ledger instead of failing for lack of coins.
  sandbox.setCoins(PHONE, 4 * PRICE);

  // The messaging client has tests of its own: here the question goes straight into the sandbox.
  const real: StartServices = {
    ...startServices,
    requireProfile: () => true,
    // Follows the signed-in user, so signing out in the middle of a start makes its next step
    // count as overtaken.
    isQualifiedOwner: (id) => id === getUserId(),
    countPress: vi.fn(),
    refreshBalance: vi.fn().mockResolvedValue(undefined),
    connect: vi.fn().mockImplementation(async (_, { sessionId }) => ({ chatUserId: sessionId })),
    // The connect stub above put the session id into chatUserId, which is how the text finds its
    // consultation here.
    send: async ({ chatUserId: sessionId }, text) => sandbox.writeInConsultation(PHONE, sessionId, text),
  };

  // The meddler gets the step's name and the call not yet made, so it can drop it, make it and
  // lose the answer, or keep it for later.
  async function openPage(meddle = (_: Step, act: Act) => act()) {
    const seen = { steps: [] as Step[], rooms: [] as string[], failures: [] as StartFailure[] };
    let isOpening = true;
    let price: ShownPrice = { unitCoins: PRICE };
    const watched = STEPS.map((name) => [
      name,
      (...given: unknown[]) => {
        const act = () => (real[name] as (...values: unknown[]) => Promise<unknown>)(...given);
        if (isOpening) return act();
        seen.steps.push(name);
        return meddle(name, act);
      },
    ]);
    const textStart = createTextStart({
      userId: LIN.id,
      masterId: 'chen',
      services: { ...real, ...Object.fromEntries(watched) },
      getPage: () => ({
        isAvailable: () => true,
        readPrice: () => price,
        readQuestion: () => QUESTION,
        buildMessageContext: () => ({}) as MasterChatMessageContext,
        showFailure(failure) {
          seen.failures.push(failure);
          // Stands in for the button showing the new price: the next press reads it and is no
          // longer refused for the difference.
          if (failure.kind === 'price-changed') price = failure.rule;
        },
        reportError() {},
        enterRoom: ({ sessionId }) => seen.rooms.push(sessionId),
      }),
    });
    const close = textStart.open();
    // open() has begun a check of its own without waiting. This one makes that one stale and can
    // be awaited, so the entry is settled, and a resumed room entered once, before recording
    // begins.
    await textStart.checkEntry();
    isOpening = false;
    return { ...textStart, ...seen, close, press: () => textStart.start('user') };
  }

  const charges = () => sandbox.ledgerOf(PHONE).filter(({ reason }) => reason === 'text_consultation');
  const running = () => sandbox.consultationsOf(PHONE).filter(({ status }) => status === 'ACTIVE');
  // Checks the ledger as well as the consultation: one charge, one active session, which is the
  // one last entered, and the question in it once. A question sent twice would make texts longer
  // and fail the match.
  function expectPaidOnce({ rooms }: { rooms: string[] }) {
    expect(charges()).toHaveLength(1);
    expect(running()).toMatchObject([{ sessionId: rooms.at(-1), texts: [QUESTION], paidCoins: PRICE }]);
  }
  return { sandbox, real, openPage, charges, running, expectPaidOnce };
}

/**
 * Rejects without making the call, so used alone it loses the request; chained after act() it
 * loses only the answer.
 */
const lost = () => Promise.reject(new ApiError('Network Error', { code: 'ERR_NETWORK' }));

/**
 * Without the cached session the next page has to learn of a running consultation from the server,
 * as another device would.
 */
const forgetSessions = () => keyValueStore.remove('master-chat.session-cache.v1');

/**
 * Strikes only the first call of the step. The flag is set before the mishap runs, so the next
 * press, or a second call of the same step, goes through untouched.
 */
function onceAt(step: Step, mishap: (act: Act) => Promise<unknown>) {
  let hasStruck = false;
  return (name: Step, act: Act) => {
    if (name !== step || hasStruck) return act();
    hasStruck = true;
    return mishap(act);
  };
}

interface Scene {
  act: Act;
  /** Ends the page: the step never returns. */
  reload(): Promise<never>;
  atTheEnd(work: Act): void;
}

const MISHAPS: [string, (scene: Scene) => Promise<unknown>][] = [
  ['a request is lost', lost],
  ['an answer is lost', ({ act }) => act().then(lost)],
  ['the page is reloaded after a step', ({ act, reload }) => act().then(reload)],
  ['the user goes on from another device', ({ act, reload }) => act().then(forgetSessions).then(reload)],
  [
    'a request arrives after a reload and a new start',
    ({ act, reload, atTheEnd }) => {
      // The call is kept back and made only after the new page has finished its start.
      atTheEnd(act);
      return reload();
    },
  ],
];

// Five mishaps at four writing steps make twenty cases.
test.each(MISHAPS.flatMap(([name, mishap]) => WRITING_STEPS.map((step) => ({ name, step, mishap }))))(
  'is paid once when $name: $step',
  async ({ step, mishap }) => {
    const { openPage, expectPaidOnce } = await openWorld();
    const late: Act[] = [];
    let endPage = () => {};
    const pageEnded = new Promise<'reloaded'>((resolve) => {
      endPage = () => resolve('reloaded');
    });
    // The executor is endPage itself: calling it resolves pageEnded, and as it ignores its own
    // resolve and reject, the step that awaits this promise hangs for good, like one whose page is
    // gone.
    const reload = () => new Promise<never>(endPage);

    let page = await openPage(
      onceAt(step, (act) => mishap({ act, reload, atTheEnd: (work) => late.push(work) })),
    );
    // press() would never settle after a reload, hence the race. A lost request or answer does let
    // it settle, with no room entered.
    if ((await Promise.race([page.press(), pageEnded])) === 'reloaded') page = await openPage();
    else expect(page.rooms).toEqual([]);
    // A page opened after the reload may already have resumed the running consultation, and then
    // there is nothing to press.
    if (page.rooms.length === 0) await page.press();
    // The server may refuse a late request, so its error is dropped; what counts is the payment
    // checked below.
    for (const work of late) await work().catch(() => {});
    expectPaidOnce(page);
  },
);

test('two taps are one start, whose steps come in order', async () => {
  const { openPage, expectPaidOnce } = await openWorld();
  const page = await openPage();
  await Promise.all([page.press(), page.press()]);
  expect(page.steps).toEqual(STEPS);
  expectPaidOnce(page);
});

test('goes on from an activation that never arrived, with the same session and message', async () => {
  const { sandbox, openPage, expectPaidOnce } = await openWorld();
  const page = await openPage(onceAt('activate', lost));
  await page.press();
  // Emptied in place, because the wrapped services go on pushing into this same array.
  page.steps.length = 0;
  await page.press();
  // The sync comes first because the earlier activation might have gone through. It finds no
  // order, so the price is checked and activation tried again, without a second createSession,
  // connect or send.
  expect(page.steps).toEqual(['resolveEntry', 'sync', 'checkEligibility', 'activate', 'sync']);
  expect(sandbox.consultationsOf(PHONE)).toHaveLength(1);
  expectPaidOnce(page);
});

// The last column is the number of presses until the new price is named. A price raised before or
// during sending is caught by an eligibility check of the same press; one raised at activation,
// whose request is lost, is caught by the second.
test.each([
  ['is open', 'resolveEntry', 1],
  ['sends its question', 'send', 1],
  ['has sent its question', 'activate', 2],
] as const)(
  'takes no other price than the button said, raised while the page %s',
  async (_, step, presses) => {
    const { sandbox, openPage, charges } = await openWorld();
    const page = await openPage(
      onceAt(step, (act) => {
        sandbox.master('chen', { chatPrice: 60 });
        return step === 'activate' ? lost() : act();
      }),
    );
    for (let press = 0; press < presses; press++) await page.press();
    expect([page.failures.at(-1)?.kind, charges()]).toEqual(['price-changed', []]);
    await page.press();
    // The press after the notice accepts 60, so 200 - 60 = 140 coins remain.
    expect([page.rooms.length, sandbox.coinsOf(PHONE)]).toEqual([1, 4 * PRICE - 60]);
  },
);

// Before activation nothing can have been paid, so a lost createSession stays "unexpected" and
// leaves the balance alone. From activation on, the failure becomes "unconfirmed" and the balance
// is fetched once.
test.each([
  ['createSession', 'unexpected', 0],
  ['activate', 'unconfirmed', 1],
  ['sync', 'unconfirmed', 1],
] as const)('after a lost answer to %s, calls the payment %s', async (step, kind, refreshes) => {
  const { real, openPage } = await openWorld();
  const page = await openPage(onceAt(step, (act) => act().then(lost)));
  await page.press();
  expect(page.failures).toEqual([{ kind }]);
  expect(real.refreshBalance).toHaveBeenCalledTimes(refreshes);
});

test('activates anew after a recharge, although the failed order answers the sync', async () => {
  const { sandbox, real, openPage, expectPaidOnce } = await openWorld();
  const page = await openPage(
    onceAt('activate', (act) => {
      // Leaves too little only after both eligibility checks have passed, so the refusal comes
      // from the activation itself.
      sandbox.setCoins(PHONE, 1);
      return act();
    }),
  );
  await page.press();
  expect(page.failures).toEqual([{ kind: 'billing', code: 'INSUFFICIENT_BALANCE_ON_ACTIVATE' }]);
  sandbox.setCoins(PHONE, PRICE);
  await page.start('retry');
  // The retry after a recharge belongs to the same press and is not counted again.
  expect(real.countPress).toHaveBeenCalledOnce();
  expectPaidOnce(page);
});

test('enters no room whose order was closed meanwhile, and then begins afresh', async () => {
  const { sandbox, openPage, running } = await openWorld();
  const page = await openPage(onceAt('activate', (act) => act().then(lost)));
  await page.press();
  const closedId = running()[0]?.sessionId ?? '';
  sandbox.closeConsultation(closedId, 'MASTER_REJECT');
  await page.press();
  // The sync reports a closed order, so activation is tried and refused for a reason other than
  // coins. That clears the pending start, and the next press creates a new session.
  expect([page.rooms, page.store.getState().pending]).toEqual([[], null]);
  await page.press();
  expect(running()).toMatchObject([{ sessionId: page.rooms[0] }]);
  // Of 200 coins 150 are left: the rejected order gave its 50 back, and the new one took 50.
  expect(sandbox.coinsOf(PHONE)).toBe(3 * PRICE);
});

test('resumes what another device has begun since the cached consultation ended', async () => {
  const { sandbox, openPage } = await openWorld();
  const first = await openPage();
  await first.press();
  sandbox.closeConsultation(first.rooms[0] ?? '');
  // No press is needed here: rooms fills from the entry check alone, and an ended consultation,
  // though cached, is not entered.
  expect((await openPage()).rooms).toEqual([]);
  const sessionId = sandbox.consult(PHONE, 'chen');
  expect((await openPage()).rooms).toEqual([sessionId]);
  expect(await getCachedMasterChatSession({ currentUserId: LIN.id, masterId: 'chen' })).toMatchObject({
    sessionId,
  });
});

test.each(['signs out', 'leaves'])('does nothing more for a user who %s during the start', async (how) => {
  const { openPage } = await openWorld();
  // The session does get created before the user goes. The step then finds itself overtaken, and
  // the start ends without connecting, entering a room or showing a failure.
  const page = await openPage(
    onceAt('createSession', (act) => act().finally(() => (how === 'leaves' ? page.close() : signInAs(null)))),
  );
  await page.press();
  expect([page.steps.at(-1), page.rooms, page.failures]).toEqual(['createSession', [], []]);
});

test.each([
  ['SELF', 'self'],
  ['PERSONAL_PROFILE_REQUIRED', 'profile-required'],
  ['ACTIVE_CONSULTATION_EXISTS', 'billing'],
] as const)('tells the refusal %s apart', async (reason, kind) => {
  const { sandbox, openPage } = await openWorld();
  const page = await openPage();
  sandbox.refuseNextConsultation('create', reason);
  await page.press();
  expect(page.failures).toMatchObject([{ kind }]);
});
