/*
 * Plays a scan by calling the camera view's own handler with a code that the sandbox has just
 * offered, then cancels the login.
 */
import { onPhone } from '@orlavo/phone';
import { viewsOfType } from '../harness/views';

onPhone('scans the code of a web login', {}, async ({ open, press, see, seeNo, until, sandbox }) => {
  await open('/scanner');
  const camera = await until('the camera', () => viewsOfType('CameraView')[0]);
  camera.props.onBarcodeScanned({ type: 'qr', data: sandbox.offerWebLogin() });
  await see('Windows');
  await press('web-login-cancel');
  await seeNo('web-login-cancel');
});
