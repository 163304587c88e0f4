import { onPhone } from '@orlavo/phone';
import { screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

const CAMERA = 'CameraView' as unknown as ComponentType<{
  onBarcodeScanned?(code: { type: string; data: string }): void;
}>;

onPhone('scans the code of a web login', {}, async ({ open, press, see, seeNo, until, sandbox }) => {
  await open('/scanner');
  const camera = await until('the camera', () => screen.UNSAFE_queryByType(CAMERA));
  camera.props.onBarcodeScanned({ type: 'qr', data: sandbox.offerWebLogin() });
  await see('Windows');
  await press('web-login-cancel');
  await seeNo('web-login-cancel');
});
