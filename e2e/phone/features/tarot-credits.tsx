/*
 * Uses up the tarot readings before the chat opens, buys a pack there, and checks that the button
 * to unlock more is gone.
 */
import { LIN, onPhone } from '@orlavo/phone';

onPhone('buys tarot readings', {}, async ({ open, press, see, seeNo, sandbox }) => {
  sandbox.spendTarotReadings(LIN.phoneNumber);
  await open('/ai-talk-launch?launchRoleId=tarot');
  await press('tarot-unlock-readings-button');
  await press('tarot-credit-pack-tarot-10');
  await press('tarot-purchase-button');
  await see('Purchase successful');
  await seeNo('tarot-unlock-readings-button');
});
