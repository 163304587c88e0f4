/*
 * Drives the battle control through its ports with mocked SDK and server calls and a fake clock,
 * and looks at the store, the texts told and the calls made. A battle b1 is invited, followed and
 * ended in turn, with refusals put in where a failure matters. The last test is about
 * createGiftRefresh alone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { type BattleControl, createBattleControl } from './create-battle-control';
import { createGiftRefresh } from './create-gift-refresh';

const server = {
  incomingInvitationOwner: 'app' as const,
  unfinished: vi.fn(async (): Promise<{ pkSessionId: string; battleId: string } | null> => null),
  prepare: vi.fn(async () => ({ pkSessionId: 'pk' })),
  observe: vi.fn(async (_battle: object) => {}),
  end: vi.fn(async (_battle: object) => {}),
};
const request = vi.fn(async () => ({ battleID: 'b1' }));
const cancel = vi.fn(async () => {});
const exit = vi.fn(async (_battleID: string) => {});
const tell = vi.fn();
let control: BattleControl;

/**
 * Even with zero seconds this lets pending promises run on, which the checks after an unawaited
 * call depend on.
 */
const later = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
const told = () => tell.mock.calls.map(([text]) => text);
const outgoing = () => control.store.getState().outgoing;
const refuse = async () => {
  throw new Error('Refused');
};

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  // Some tests make calls refuse for good, so everything is reset and the good answers are set
  // again before each control is built.
  vi.resetAllMocks();
  server.unfinished.mockResolvedValue(null);
  server.prepare.mockResolvedValue({ pkSessionId: 'pk' });
  request.mockResolvedValue({ battleID: 'b1' });
  for (const call of [server.observe, server.end, cancel, exit]) call.mockResolvedValue(undefined);
  control = createBattleControl({
    clock: systemClock,
    getPeers: () => ['ana'],
    getServer: () => server,
    request,
    cancel,
    exit,
    tell,
  });
  control.start();
});

// Each row gives a way for the invitation to end and the texts the host should see; an accepted or
// withdrawn one ends without a word.
test.each<[string, () => void, string[]]>([
  ['is accepted', () => control.follow('b1'), []],
  ['is declined', () => control.onRejected({ battleID: 'b1' }), ['battle.invitationRejected']],
  ['gets no answer', () => vi.advanceTimersByTime(30_000), ['battle.invitationTimeout']],
  ['is withdrawn', () => void control.cancel(), []],
])('an invitation that %s is over, and another can follow', async (_case, finish, words) => {
  await control.invite();
  expect(outgoing()).toBe('b1');
  // Word of another battle, b0, must leave the invitation for b1 standing.
  control.onRejected({ battleID: 'b0' });
  expect(outgoing()).toBe('b1');
  finish();
  await later();
  expect([outgoing(), told()]).toEqual([null, words]);
  // In the accepted case b1 is running by now, and open would offer its end instead of the picker.
  // In the other cases this changes nothing.
  control.follow('');
  control.open();
  expect(control.store.getState().open).toBe('picker');
});

test('a battle that was left over is ended first, and an answer that comes too late changes nothing', async () => {
  server.unfinished.mockResolvedValue({ pkSessionId: 'old', battleId: 'b0' });
  // Only the SDK refuses here. The server's end goes through, and that is enough for the new
  // invitation to go ahead.
  exit.mockImplementation(refuse);
  await control.invite();
  expect(server.end).toHaveBeenCalledWith({ battleID: 'b0', pkSessionId: 'old' });
  expect(outgoing()).toBe('b1');
  await control.cancel();

  // Now both refuse, so the old battle counts as still active and no new one is asked for.
  server.end.mockImplementation(refuse);
  await control.invite();
  expect([outgoing(), told()]).toEqual([null, ['battle.unavailable']]);

  // The server never answers, so the invitation stays pending: cancel just tells the host to wait,
  // and the limit of 120 seconds closes it.
  server.unfinished.mockReturnValue(new Promise(() => {}));
  void control.invite();
  await control.cancel();
  await later(120);
  expect([outgoing(), told().slice(1)]).toEqual([null, ['battle.waitingNotice', 'toast.operationFailed']]);
});

test("a battle that another host asked for isn't taken for the one that this host had prepared", async () => {
  await control.invite();
  // The rejection drops the name "pk" that was prepared for b1, so b2 must be reported and ended
  // without it.
  control.onRejected({ battleID: 'b1' });
  control.follow('b2');
  expect(server.observe).toHaveBeenLastCalledWith({ battleID: 'b2', pkSessionId: undefined });
  await control.endBattle();
  expect(server.end).toHaveBeenCalledWith({ battleID: 'b2' });
});

test.each([
  ['both are told', true, true, true, []],
  ["the server doesn't answer", true, false, true, ['battle.endedSyncing']],
  ['the SDK refuses', false, true, true, []],
  ['neither answers', false, false, false, ['toast.operationFailed']],
])('ends a battle when %s', async (_case, exits, syncs, isOver, words) => {
  control.follow('b1');
  if (!exits) exit.mockImplementation(refuse);
  if (!syncs) server.end.mockImplementation(refuse);
  // The second call joins the first, so exit runs once and both get the same result. The texts
  // show that the first call's mode holds.
  const ends = Promise.all([control.endBattle(), control.endBattle('quiet')]);
  // Comes while the end is still under way, which is why battle.stateSyncing is the first text in
  // every row.
  control.open();
  expect(await ends).toEqual([isOver, isOver]);
  expect(told()).toEqual(['battle.stateSyncing', ...words]);
  expect(exit).toHaveBeenCalledTimes(1);
});

test('tells the server of a battle until it has heard', async () => {
  // Two refusals and then success: with 750 ms between tries the third call comes after 1.5
  // seconds, and no fourth follows.
  server.observe.mockImplementationOnce(refuse).mockImplementationOnce(refuse);
  control.follow('b1');
  await later(10);
  expect(server.observe).toHaveBeenCalledTimes(3);
});

test('asks who has given most at the first of many gifts, and once more a second later', async () => {
  const refresh = vi.fn();
  const { noticeGift } = createGiftRefresh(systemClock, refresh);
  // Ten gifts 50 ms apart take half a second, so all of them fall before the second refresh.
  for (let gift = 0; gift < 10; gift++) {
    noticeGift();
    await later(0.05);
  }
  expect(refresh).toHaveBeenCalledTimes(1);
  await later(10);
  expect(refresh).toHaveBeenCalledTimes(2);
});
