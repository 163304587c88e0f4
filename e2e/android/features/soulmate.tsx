import { LIN, onAndroid, opens } from '@orlavo/android';

opens('/soulmate-portrait?resultId=unknown');

onAndroid(
  'buys a soulmate portrait and reveals it',
  { as: LIN.phoneNumber },
  async ({ open, press, see, sandbox }) => {
    await sandbox.setCoins(LIN.phoneNumber, 500);
    await sandbox.steerNextReportOrder({ startMs: 0, writeMs: 0 });
    await open('/soulmate-portrait');
    await press('soulmate-gender-male');
    await press('soulmate.preview.generate');
    await press('report-purchase-confirm');
    await see('soulmate.result.save');
  },
);
