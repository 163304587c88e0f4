/*
 * Puts a host and a viewer in one live room through the doors page and follows picture, sound,
 * chat and a guest's seat between them. The record is prepared in the sandbox's store first; then
 * each window logs in and gets helpers that run actions inside its page. The host has to create
 * the live before the viewer can join it.
 */
import { CHEN, expect, flow, LIN, openDoors, type Stage, type Visitor } from '@orlavo/e2e';
import { reportSdkResult, startRoom } from '../../sandbox/live/hosting';
import { type LiveRoom, liveIdOf } from '../../sandbox/live/room';
import { knownPerson } from '../../sandbox/people/people';

type Sandbox = Stage['sandbox'];

/**
 * Marks the record as started and admits Chen before either window opens the room. The host's
 * createLive comes later, under the id that is derived from this record.
 */
function startLive({ store }: Sandbox) {
  const record = startRoom(store, knownPerson(store, LIN.phoneNumber), {
    idempotencyKey: 'tea',
    title: 'Tea at nine',
    category: 'life',
    coverUrl: null,
    mediaMode: 'video',
    accessType: 'public',
  });
  reportSdkResult(store, record, 'started');
  record.admitted.add(CHEN.id);
  return record;
}

async function openRoom(sandbox: Sandbox, visitor: Visitor, who: typeof LIN | typeof CHEN, record: LiveRoom) {
  const { doors, call } = await openDoors(visitor);
  const { sdkAppId, userId, userSig } = sandbox.userSig(who.phoneNumber);
  await call('login', { sdkAppID: sdkAppId, userID: userId, userSig });
  const liveID = liveIdOf(record);
  // The callback runs in the page and cannot reach the variables here, so what it needs is passed
  // as an argument.
  await doors.evaluate(({ showLive }, shown) => showLive(shown.liveID, shown.isHost), {
    liveID,
    isHost: who === LIN,
  });
  // Taken from the door's own operate, so a misspelt action does not compile.
  type Name = Parameters<typeof import('../doors/live-room')['operate']>[0];
  const operate = (name: Name, params: object = {}) =>
    doors.evaluate(({ operate }, request) => operate(request.name as Name, request.params), {
      name,
      params: { liveID, ...params },
    });
  // What observe returns is a function that lives in the page, so it is kept as a handle and
  // called there by readPicture.
  const observeHost = () =>
    doors.evaluateHandle(({ observe }, [live, self, host]) => observe(live, self, host), [
      liveID,
      who.id,
      LIN.id,
    ] as const);
  return { liveID, operate, observeHost };
}

flow('two windows share a live room: picture, sound, words, and a guest on screen', {}, async (lin) => {
  const { sandbox, invite } = lin;
  const chen = await invite();
  const record = startLive(sandbox);
  const host = await openRoom(sandbox, lin, LIN, record);
  const viewer = await openRoom(sandbox, chen, CHEN, record);

  await host.operate('openLocalCamera');
  await lin.watch('self');
  expect(
    await host.operate('createLive', { liveInfo: { liveID: host.liveID, liveName: 'Tea at nine' } }),
  ).toBeUndefined();
  await host.operate('openLocalMicrophone');
  expect(await viewer.operate('joinLive')).toBeUndefined();
  await chen.see('In Tea at nine');
  await Promise.all([chen.watch(LIN), chen.hear(LIN)]);
  const picture = await viewer.observeHost();
  const readPicture = () => picture.evaluate((read) => read());
  await expect.poll(readPicture).toBe('playing');

  await viewer.operate('sendTextMessage', { text: 'Good evening' });
  await Promise.all([lin.see('Good evening'), chen.see('Good evening')]);

  await viewer.operate('openLocalCamera');
  await viewer.operate('openLocalMicrophone');
  await viewer.operate('applyForSeat');
  // Asking alone must not put Chen on the host's screen, although their camera is already open.
  await lin.watchNo(CHEN);
  await host.operate('acceptApplication', { userID: CHEN.id });
  await Promise.all([lin.watch(CHEN), lin.hear(CHEN), chen.watch('self')]);

  // The camera closes while the live still runs, so that 'stopped' is due to the camera and not to
  // the end of the live.
  await host.operate('closeLocalCamera');
  await chen.watchNo(LIN);
  await expect.poll(readPicture).toBe('stopped');
  await host.operate('endLive');
  await Promise.all([chen.see('In no room'), chen.watchNo('self'), chen.hearNo(LIN)]);
  expect(record.status).toBe('closed');
});
