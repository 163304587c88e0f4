/*
 * Buys a portrait with coins and waits for its result; an unknown result must open as well.
 */
import { LIN, onPhone, opens } from '@orlavo/phone';
import { viewsOfType } from '../harness/views';

opens('/soulmate-portrait?resultId=unknown');

onPhone(
  'buys a soulmate portrait and reveals it',
  { as: LIN.phoneNumber },
  async ({ open, press, see, until, sandbox }) => {
    await sandbox.setCoins(LIN.phoneNumber, 500);
    // With both times at 0 the order is not slowed down.
    await sandbox.steerNextReportOrder({ startMs: 0, writeMs: 0 });
    await open('/soulmate-portrait');
    await press('soulmate-gender-male');
    await press('soulmate.preview.generate');
    await press('report-purchase-confirm');
    // An image without a blur has no radius, and undefined > 0 is false.
    await until('the portrait in its blur', () =>
      viewsOfType('Image').some(({ props }) => props.blurRadius > 0),
    );
    await see('soulmate.result.save');
  },
);
