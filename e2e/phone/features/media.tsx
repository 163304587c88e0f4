/*
 * Checks what the media code does where the phone can't play or record: a video explains itself,
 * and a call reports a code. A gift's sound is also started and stopped.
 */
import { expect, LIN, onPhone, shows } from '@orlavo/phone';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { hybridBridgeProxy } from '@/platform/live-bridge';
import { playOnce } from '@/platform/looping-sound';
import { requestMediaPermission } from '@/platform/media/permissions';
import { VideoView } from '@/platform/media/VideoView';

shows('a video that says why it has no picture', <VideoView source={null} />, ({ see }) =>
  see('sound or picture'),
);

onPhone('starts no silent call without the SDK', {}, async ({ sandbox }) => {
  await sandbox.admit(LIN.phoneNumber, 'call');
  // Joins the caller's signature and the room into one set of parameters.
  const params = { ...(await sandbox.userSig(LIN.phoneNumber)), roomId: 'call' };
  expect(await requestMediaPermission('microphone')).toBe('unavailable');
  const { code } = await hybridBridgeProxy.callAPI({ api: 'communication.join', params });
  // The join must answer with this code; any success would be a call without sound.
  expect(code).toBe(RELAY_CODE.deviceUnavailable);
});

// The run fails on a sound that ends any other.
onPhone("plays a gift's sound", {}, async ({ settle }) => {
  const stop = playOnce('https://media.orlavo.example/gifts/rose.mp3');
  await settle();
  stop();
});
