/*
 * Scenarios in which sound and pictures really travel between browser windows by way of the
 * sandbox's relay. Each person is first admitted to a channel in the sandbox, then joins through
 * the app functions that openDoors makes reachable in the page. After that a flow changes one
 * thing at a time, such as a mute, a permission or the network, and checks on the other side what
 * can still be heard or seen.
 */
import { readFileSync } from 'node:fs';
import { CHEN, expect, flow, LIN, NURUL, openDoors, type Stage, type Visitor } from '@orlavo/e2e';
import { actAs } from '../../sandbox/cast/actor';
import { goOnAir } from '../../sandbox/cast/speech';
import { admit, NOTHING, VOICE_AND_PICTURE } from '../../sandbox/relay/channels';

type Caller = { id: string; phoneNumber: string };
type Sandbox = Stage['sandbox'];

const MUSIC = readFileSync(
  new URL('../../src/assets/realtime-call/master-voice-call-hold-music.mp3', import.meta.url),
);

/**
 * Admits the person but does not join yet. The caller decides when to run join, which lets the
 * last flow take the microphone away first. Each join asks for its signature anew.
 */
async function joinCall(sandbox: Sandbox, visitor: Visitor, { phoneNumber }: Caller) {
  const doors = await openDoors(visitor);
  sandbox.admit(phoneNumber, 'call');
  const join = () => doors.call('communication.join', { ...sandbox.userSig(phoneNumber), roomId: 'call' });
  return { ...doors, join };
}

/**
 * Logs in, admits without any right to publish and joins at once, so a host starts out silent and
 * unseen until a later admit allows more.
 */
async function joinRoom(sandbox: Sandbox, visitor: Visitor, { phoneNumber }: Caller) {
  const { doors, call } = await openDoors(visitor);
  const { sdkAppId, userId, userSig } = sandbox.userSig(phoneNumber);
  await call('login', { sdkAppID: sdkAppId, userID: userId, userSig });
  sandbox.admit(phoneNumber, 'room', { mayPublish: NOTHING });
  // The room object has live methods and cannot be copied out of the page, so a handle to it is
  // kept and passed into later calls. The joinRoom inside the callback is the page's own, not this
  // helper.
  const room = await doors.evaluateHandle(({ joinRoom }) => joinRoom('room'));
  expect(await room.evaluate(({ joined }) => joined)).toMatchObject({ code: 0 });
  // With an id it shows that person's picture, without one the own camera.
  const show = (id?: string) =>
    doors.evaluate(({ show }, { room, id }) => show(id ? room.videoOf(id) : room.local.video), { room, id });
  return { room, show };
}

/** Gives the addresses to which this window's links send. */
async function watchAddresses({ page }: Visitor) {
  // An init script works only from the next page load on, so this must be called before the window
  // opens the app's functions.
  await page.addInitScript(() => {
    const made: RTCPeerConnection[] = [];
    // push returns the new length, so one less is the index of the connection just added: the
    // first gives 1 and is read at 0. The page gets a real connection, and the list keeps it for
    // reading later.
    const construct = (Connection: typeof RTCPeerConnection, given: [RTCConfiguration]) =>
      made[made.push(new Connection(...given)) - 1] as RTCPeerConnection;
    Object.assign(window, { made, RTCPeerConnection: new Proxy(RTCPeerConnection, { construct }) });
  });
  return () =>
    page.evaluate(async () => {
      const { made } = window as unknown as { made: RTCPeerConnection[] };
      const addresses = new Set<string>();
      for (const connection of made) {
        (await connection.getStats()).forEach(({ type, address }) => {
          if (type === 'remote-candidate' && address) addresses.add(address);
        });
      }
      return [...addresses];
    });
}

flow('two people hear each other in a call, unless muted, and again after a lost socket', {}, async (lin) => {
  const { sandbox, invite } = lin;
  const chen = await invite();
  const addresses = [await watchAddresses(lin), await watchAddresses(chen)];
  const [linCall, chenCall] = [await joinCall(sandbox, lin, LIN), await joinCall(sandbox, chen, CHEN)];
  expect(await linCall.join()).toMatchObject({ code: 0 });
  expect(await chenCall.join()).toMatchObject({ code: 0 });
  await Promise.all([lin.hear(CHEN), chen.hear(LIN)]);
  // The exact list demands that a link exists and that none of them leads beyond this machine.
  for (const read of addresses) expect(await read()).toEqual(['127.0.0.1']);
  await expect
    .poll(linCall.events)
    .toContainEqual(expect.objectContaining({ name: 'network', localQuality: 1 }));

  // Muting stops only the own voice; Lin must still hear Chen. Suspending, at the end of this
  // flow, stops both directions.
  await linCall.call('communication.suspendAudio', { suspended: false, muted: true });
  await chen.hearNo(LIN);
  await lin.hear(CHEN);

  sandbox.dropSockets(LIN.phoneNumber, { forMs: 60_000 });
  await lin.hearNo(CHEN);
  await sandbox.advanceClock(60_000);
  await lin.hear(CHEN);
  // The mute has to survive the lost socket, so joining again must not open the microphone.
  await chen.hearNo(LIN);
  await linCall.call('communication.suspendAudio', { suspended: false, muted: false });
  await chen.hear(LIN);

  await chen.goOffline();
  // Waiting until the sandbox has dropped Chen makes sure that the sound heard afterwards comes
  // from a new connection, not from the old one.
  await expect.poll(() => sandbox.channelsOf(CHEN.phoneNumber)).toEqual([]);
  await chen.goOnline();
  await lin.hear(CHEN);

  await chenCall.call('communication.suspendAudio', { suspended: true, muted: false });
  await Promise.all([lin.hearNo(CHEN), chen.hearNo(LIN)]);
});

flow('a host is seen and heard with their music, only while they may publish', {}, async (lin) => {
  const { sandbox, invite } = lin;
  const chen = await invite();
  await chen.page.route('**/music.mp3', (route) => route.fulfill({ body: MUSIC, contentType: 'audio/mpeg' }));
  const [viewer, host] = [await joinRoom(sandbox, lin, LIN), await joinRoom(sandbox, chen, CHEN)];
  await Promise.all([viewer.show(CHEN.id), host.show()]);
  // The host offers sound and picture before being allowed to. The own preview works, but nothing
  // may reach the viewer.
  await host.room.evaluate(async ({ local, publish }) => {
    publish({ audio: true, video: true });
    await Promise.all([local.openMicrophone(), local.openCamera()]);
  });
  await chen.watch('self');
  await Promise.all([lin.hearNo(CHEN), lin.watchNo(CHEN)]);

  // The new right alone must start the sending, as publish is not called a second time.
  sandbox.admit(CHEN.phoneNumber, 'room', { mayPublish: VOICE_AND_PICTURE });
  await Promise.all([lin.hear(CHEN), lin.watch(CHEN)]);
  const speakers = () => viewer.room.evaluate(({ readLevels }) => readLevels().map(({ userId }) => userId));
  await expect.poll(speakers).toEqual([CHEN.id]);

  await host.room.evaluate(({ local }) => local.setMicrophoneGain(0));
  await lin.hearNo(CHEN);
  await host.room.evaluate(({ local }) => local.playMusic('/music.mp3', { loop: true }));
  await lin.hear(CHEN);
  // With the microphone at zero only music arrives. It is heard, but must not mark the host as a
  // speaker.
  expect(await speakers()).toEqual([]);

  await host.room.evaluate(async ({ local }) => {
    local.setBeauty({ smooth: 1, whiten: 1, ruddy: 1 });
    local.setVideoSize('guest');
    await local.openCamera('back');
  });
  // The new size counts at the viewer's end, so the height is read from the video that arrives
  // there, and polled because it changes a little later.
  await expect
    .poll(() => lin.page.locator('video').evaluate((video: HTMLVideoElement) => video.videoHeight))
    .toBe(320);
  await lin.watch(CHEN);
  await host.room.evaluate(({ local }) => local.closeCamera());
  await lin.watchNo(CHEN);
  await host.room.evaluate(({ local }) => local.openCamera());
  await lin.watch(CHEN);

  sandbox.admit(CHEN.phoneNumber, 'room', { mayPublish: NOTHING });
  await Promise.all([lin.hearNo(CHEN), lin.watchNo(CHEN)]);
});

flow('a seeded person is painted, and heard while they speak', {}, async (lin) => {
  const { sandbox } = lin;
  // This person has no window: the sandbox plays the part. The right to publish is given before
  // going on air, and both come before Lin joins.
  admit(sandbox.store, 'room', NURUL.id, { mayPublish: VOICE_AND_PICTURE });
  goOnAir(actAs(sandbox.store, NURUL), 'room', VOICE_AND_PICTURE);
  const { room, show } = await joinRoom(sandbox, lin, LIN);
  await show(NURUL.id);
  await lin.watch(NURUL);
  // Being on air gives a picture but no sound; that takes something to say.
  await lin.hearNo(NURUL);

  sandbox.say(NURUL.id, { text: 'The moon is in Libra tonight.', lengthMs: 60_000 });
  await lin.hear(NURUL);
  expect(await room.evaluate(({ readLevels }) => readLevels())).toMatchObject([{ userId: NURUL.id }]);
  await room.evaluate(({ leave }) => leave());
  await Promise.all([lin.hearNo(NURUL), lin.watchNo(NURUL)]);
});

flow('no call begins without the microphone', {}, async (lin) => {
  const { doors, join } = await joinCall(lin.sandbox, lin, LIN);
  const ask = () => doors.evaluate(({ requestMediaPermission }) => requestMediaPermission('microphone'));
  expect(await ask()).toBe('granted');

  await lin.page.context().clearPermissions();
  // Granting an empty list refuses everything not on it, which is what turns the earlier 'granted'
  // into 'blocked'.
  await lin.page.context().grantPermissions([]);
  expect(await ask()).toBe('blocked');
  // The refusal comes back as a result with a message and not as an exception, and the sandbox
  // must see no one in the channel.
  expect(await join()).toMatchObject({ message: 'The microphone is denied' });
  expect(lin.sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
});
