/*
 * Tests channel membership, tokens, links, joined channels, candidate filtering and the cast's
 * speech against a freshly started sandbox. Fake connections stand in for browser windows: they
 * call the relay operations directly and collect the events pushed to them. Most tests put people
 * inside a channel, act through one window and compare what the others received.
 */
import { type ChannelEvent, type ChannelState, RELAY_CODE } from '@orlavo/shared-types/relay';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { actAs } from '../cast/actor';
import { hasRealMember, unprompted } from '../cast/lively';
import { goOnAir, lineSpoken, say } from '../cast/speech';
import { HOUR_MS } from '../clock';
import type { Person } from '../people/person';
import { CHEN, LIN, NURUL } from '../people/seed';
import { type RunningSandbox, startSandbox } from '../server';
import { admit, closeChannel, joinChannels, NOTHING, VOICE } from './channels';
import type { Connection } from './connections';
import { logIn } from './logins';
import { perform } from './operations';
import { issueRtcToken } from './rtc-tokens';

const OFFER = { type: 'offer', sdp: 'v=0' };
let sandbox: RunningSandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

/**
 * A window without a socket. Pushed events pile up in an array that got and state read, so state()
 * is the latest one at the moment of asking. With null as the person nobody is logged in, and only
 * a token can open a channel.
 */
function windowOf(person: Person | null, channel: string) {
  const events: ChannelEvent[] = [];
  const connection: Connection = {
    windowId: `${person?.id}`,
    isCast: false,
    provenIds: new Set(),
    push: (_key, value) => void events.push(value as ChannelEvent),
    drop() {},
  };
  if (person) logIn(sandbox.store, connection, person);
  /** Gives the answer's code. */
  function call(name: string, params = {}) {
    // A refusal is thrown by perform and turned into its code here, so that tests can compare
    // plain results. The params come last and may replace the channel.
    try {
      perform(sandbox.store, connection, `channel.${name}`, { channel, ...params });
      return RELAY_CODE.ok;
    } catch (error) {
      return (error as { code: number }).code;
    }
  }
  const got = (type: ChannelEvent['type']) => events.filter((event) => event.type === type);
  return { call, got, state: () => got('state').at(-1) as ChannelState };
}

/**
 * Asks for sound and picture whatever the admission says, so tests can see the limit at work: with
 * VOICE, only audio is published.
 */
function inside(person: Person, channel: string, mayPublish = VOICE) {
  admit(sandbox.store, channel, person.id, { mayPublish });
  const window = windowOf(person, channel);
  window.call('join');
  window.call('publish', { audio: true, video: true });
  return window;
}

test('who wasn’t admitted does nothing in a channel, and hears nothing of it', () => {
  // Chen has to be inside as well before a link exists. Lin's state is read afterwards, so it
  // includes that link.
  const [lin] = [inside(LIN, 'room'), inside(CHEN, 'room')];
  const outsider = windowOf(NURUL, 'room');
  // The link is a real one, so the refusal can't be put down to an unknown link.
  const params = { audio: true, video: true, level: 9, link: lin.state().links[0]?.id, signal: OFFER };
  for (const name of ['join', 'publish', 'signal', 'level'])
    expect(outsider.call(name, params)).toBe(RELAY_CODE.forbidden);
  // With neither token nor login there is no person at all, hence a different code from the
  // outsider's.
  expect(windowOf(null, 'room').call('join')).toBe(RELAY_CODE.notLoggedIn);
  expect(outsider.got('state')).toEqual([]);
});

test('a token opens its own channel under its own number, until it expires or the channel closes', async () => {
  const { rtcToken: token } = issueRtcToken(sandbox.store, LIN, 'room', 7);
  // Lin is admitted to the other channel too, so the refusal there can only come from the token,
  // which was issued for 'room'.
  admit(sandbox.store, 'other', LIN.id);
  const window = windowOf(null, 'room');
  expect(window.call('join', { token, channel: 'other' })).toBe(RELAY_CODE.sigInvalid);
  expect(window.call('join', { token })).toBe(RELAY_CODE.ok);
  expect(window.state().self).toMatchObject({ userId: LIN.id, uid: 7 });

  closeChannel(sandbox.store, 'room');
  expect(window.got('expelled')).toMatchObject([{ reason: 'closed' }]);
  // The token is still good at this point, but closing took the admission away, and enterChannel
  // refuses.
  expect(window.call('join', { token })).toBe(RELAY_CODE.forbidden);
  // The token is checked before the admission, so once it has run out the code changes from
  // forbidden to sigExpired.
  await sandbox.advanceClock(13 * HOUR_MS);
  expect(window.call('join', { token })).toBe(RELAY_CODE.sigExpired);
});

test('listeners publish nothing, and signal along their own links only', () => {
  const [host, lin, nurul] = [
    inside(CHEN, 'room'),
    inside(LIN, 'room', NOTHING),
    inside(NURUL, 'room', NOTHING),
  ];
  // A listener sees every other member, other listeners included. Chen's video is false although
  // it was asked for, since the admission covers voice only.
  expect(lin.state().others).toMatchObject([
    { userId: CHEN.id, audio: true, video: false },
    { userId: NURUL.id, audio: false, video: false },
  ]);
  // Links exist only where there is something to receive: one to Chen, none between the two
  // listeners.
  expect(lin.state().links).toMatchObject([{ userId: CHEN.id }]);
  // reportLevel drops this, because Lin publishes no audio.
  lin.call('level', { level: 200 });
  expect(host.got('level')).toEqual([]);

  const link = lin.state().links[0]?.id;
  // Nurul is a member of the channel, but not an end of this link.
  expect(nurul.call('signal', { link, signal: OFFER })).toBe(RELAY_CODE.forbidden);
  lin.call('signal', { link, signal: OFFER });
  expect([host.got('signal').length, nurul.got('signal').length]).toEqual([1, 0]);

  // A failed link is replaced by a new one. The count stays at 1, while the old id is refused even
  // to the host, who was its other end.
  lin.call('signal', { link, signal: { type: 'failed' } });
  expect(lin.state().links).toHaveLength(1);
  expect(host.call('signal', { link, signal: OFFER })).toBe(RELAY_CODE.forbidden);
});

test('joined channels share those who publish, and no listener', () => {
  const [host, viewer] = [inside(CHEN, 'one'), inside(LIN, 'other', NOTHING)];
  const part = joinChannels(sandbox.store, 'one', 'other');
  expect(viewer.state()).toMatchObject({
    others: [{ userId: CHEN.id, channel: 'one' }],
    links: [{ userId: CHEN.id }],
  });
  // The host gets the link, as a connection needs both ends, but doesn't see the listener from the
  // other channel among the others.
  expect(host.state()).toMatchObject({ others: [], links: [{ userId: LIN.id }] });
  // The function that joinChannels gave back undoes the pair, and both the link and the shared
  // host vanish from the viewer's state.
  part();
  expect(viewer.state()).toMatchObject({ others: [], links: [] });
});

test('in a flow only UDP candidates pass, and they point at this machine', () => {
  sandbox.keepMediaOnLoopback();
  const [lin, chen] = [inside(LIN, 'room'), inside(CHEN, 'room')];
  const candidate = (text: string) => ({
    type: 'candidate',
    candidate: `candidate:1 1 ${text} typ host`,
    sdpMid: '0',
  });
  for (const signal of [
    candidate('udp 21 192.0.2.2 5000'),
    candidate('tcp 15 192.0.2.2 9'),
    { type: 'offer', sdp: 'v=0\r\na=candidate:1 1 udp 21 192.0.2.2 5000 typ host\r\na=mid:0\r\n' },
  ]) {
    lin.call('signal', { link: lin.state().links[0]?.id, signal });
  }
  expect(chen.got('signal')).toMatchObject([
    { signal: candidate('udp 21 127.0.0.1 5000') },
    { signal: { sdp: 'v=0\r\na=mid:0\r\n' } },
  ]);
});

test('the cast speak by themselves only when lively, and before a real person', async () => {
  const { store } = sandbox;
  const captions: string[] = [];
  // Subscribed before any time passes, so a line spoken too early would be caught as well.
  lineSpoken.on(store, ({ line }) => captions.push(line.text));
  admit(store, 'room', NURUL.id, { mayPublish: VOICE });
  goOnAir(actAs(store, NURUL), 'room');
  // A turn needs both a lively cast and a real member in the room, and the three hours below try
  // one combination each.
  unprompted(store, { everyMs: HOUR_MS, isWatched: () => hasRealMember(store, 'room') }, (turn) =>
    say(store, NURUL, `Line ${turn}`),
  );

  sandbox.cast({ lively: true });
  // Lively, but nobody real is watching, so this hour brings no line and uses up no turn.
  await sandbox.advanceClock(HOUR_MS);
  const lin = inside(LIN, 'room');
  await sandbox.advanceClock(HOUR_MS);
  // Lin is still in the room, so the silence of the last hour comes from the switch alone.
  sandbox.cast({ lively: false });
  await sandbox.advanceClock(HOUR_MS);

  // Only the second hour met both conditions, and its turn is numbered 0.
  expect(captions).toEqual(['Line 0']);
  expect(lin.got('line')).toMatchObject([{ userId: NURUL.id, line: { text: 'Line 0' } }]);
  // The level falls back to 0 once the line is over.
  expect(lin.got('level').at(-1)).toMatchObject({ level: 0 });
  // The cast have no media to send, so no link is made although Nurul may speak.
  expect(lin.state().links).toEqual([]);
});
