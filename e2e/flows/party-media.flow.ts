import { CHEN, expect, flow, LIN, openDoors, type Stage, type Visitor } from '@orlavo/e2e';
import { personById } from '../../sandbox/people/people';
import { admit, VOICE, VOICE_AND_PICTURE } from '../../sandbox/relay/channels';
import { issueRtcToken } from '../../sandbox/relay/rtc-tokens';
import { roomEnvelope, takenSeat } from '../../src/features/party-room/testing/room';

type Person = typeof LIN | typeof CHEN;
type Mode = 'voice' | 'video';

const CHANNEL = 'channel-1';
const UIDS = new Map<Person, number>([
  [CHEN, 1],
  [LIN, 2],
]);
const HOST = takenSeat(0, CHEN.id, 1);

/** What the server would answer to somebody who enters. Chen is the host. */
function envelopeOf({ store }: Stage['sandbox'], person: Person, change: object = {}) {
  const uid = UIDS.get(person) ?? 0;
  const { rtcToken } = issueRtcToken(store, personById(store, person.id) as never, CHANNEL, uid);
  const isSeated = 'rtcRole' in change;
  return roomEnvelope({
    rtcToken,
    selfRtcUid: uid,
    chat: { status: 'pending', chatUserId: person.id },
    snapshot: { room: { hostUserId: CHEN.id }, seats: isSeated ? [HOST, takenSeat(1, LIN.id, 2)] : [HOST] },
    ...change,
  });
}

async function enter(visitor: Visitor, mode: Mode, envelope: ReturnType<typeof roomEnvelope>) {
  const { doors } = await openDoors(visitor);
  const driver = await doors.evaluateHandle(
    ({ selectRoomRtcDriver }, mode) => selectRoomRtcDriver(mode),
    mode,
  );
  const room = () => doors.evaluate(({ getRoom }) => getRoom());
  await driver.evaluate((driver, envelope) => driver.join(envelope), envelope);
  await expect.poll(async () => (await room()).rtcConnectionState).toBe('connected');
  return { doors, driver, room };
}

flow('people on the seats of a voice room hear each other, and the host’s music', {}, async (lin) => {
  const { sandbox, invite } = lin;
  const chen = await invite();
  for (const { id } of [LIN, CHEN]) admit(sandbox.store, CHANNEL, id, { mayPublish: VOICE });
  const seated = { rtcRole: 'broadcaster' };
  const host = await enter(chen, 'voice', envelopeOf(sandbox, CHEN, seated));
  const guest = await enter(lin, 'voice', envelopeOf(sandbox, LIN));
  await lin.hear(CHEN);
  await chen.hearNo(LIN);
  await expect.poll(async () => (await guest.room()).activeSpeakerRtcUid).toBe(1);
  expect((await guest.room()).connectedRtcUids).toEqual([1, 2]);

  await guest.driver.evaluate((driver, envelope) => driver.join(envelope), envelopeOf(sandbox, LIN, seated));
  await chen.hear(LIN);

  await host.driver.evaluate((driver) => driver.setLocalAudioMuted(true));
  await lin.hearNo(CHEN);
  await host.doors.evaluate(({ selectRoomRtcDriver, musicUrls }) =>
    selectRoomRtcDriver('voice').playBackgroundMusic({ trackUrls: musicUrls, loopEnabled: true, volume: 1 }),
  );
  await lin.hear(CHEN);

  sandbox.expel(LIN.phoneNumber);
  await expect.poll(async () => (await guest.room()).rtcConnectionState).toBe('failed');
  await host.driver.evaluate((driver) => driver.leave());
  await expect.poll(() => sandbox.channelsOf(CHEN.phoneNumber)).toEqual([]);
});

flow('viewers of a video room see and hear its host, unless the camera is off', {}, async (lin) => {
  const { sandbox, invite } = lin;
  const chen = await invite();
  admit(sandbox.store, CHANNEL, CHEN.id, { mayPublish: VOICE_AND_PICTURE });
  const viewer = await enter(lin, 'video', envelopeOf(sandbox, LIN));
  await viewer.doors.evaluate(({ show, roomPicture }) => show(roomPicture(1)));
  const host = await enter(chen, 'video', envelopeOf(sandbox, CHEN, { rtcRole: 'broadcaster' }));
  await host.doors.evaluate(({ show, roomPicture }) => show(roomPicture(0)));
  await Promise.all([chen.watch('self'), lin.watch(CHEN), lin.hear(CHEN)]);

  await host.driver.evaluate((driver) => driver.setAppActive(false));
  await lin.watchNo(CHEN);
  await host.driver.evaluate((driver) => driver.setAppActive(true));
  await lin.watch(CHEN);
  await host.driver.evaluate((driver) => driver.leaveForRealtimeCall());
  await Promise.all([lin.watchNo(CHEN), lin.hearNo(CHEN), chen.watchNo('self')]);
});

flow(
  'a listener reads what is said in their own language',
  { as: LIN.phoneNumber, locale: 'zh-CN' },
  async ({ open, press, see }) => {
    await open('/party');
    await press('Tea and stars');
    await see('Welcome in, Lin Yue! Find yourself a seat, or just listen for a while.');
    await see('Lin Yue，欢迎欢迎！上麦坐坐，或者先听一会儿都可以。');
  },
);
