import { opens } from '@orlavo/phone';

opens('/bazi?tab=flow', async ({ press, see }) => {
  await see('flow-liushi-item-0');
  await press('bazi-tab-match');
  await see('user-profile-picker-panel');
});
