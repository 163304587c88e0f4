import { LIN, onAndroid } from '@orlavo/android';

onAndroid('draws tarot cards by hand', {}, async ({ open, type, press, see, seeNo, sandbox }) => {
  await open('/ai-talk-launch?launchRoleId=tarot');
  await type('chat-input', 'Shall I go?');
  await press('chat-send-button');
  await see('Choose your first card');
  for (const index of [0, 1, 2]) {
    await press(`tarot-draw-deck-card-hit-${index}`);
    await see(`tarot-draw-slot-card-${index}`);
  }
  sandbox.nextAnswer({ text: 'Go.' });
  await press('tarot-draw-confirm');
  await seeNo('tarot-reading-draw-overlay');
  await see('Your Tarot cards');
});

onAndroid('buys tarot readings', {}, async ({ open, press, see, seeNo, sandbox }) => {
  sandbox.spendTarotReadings(LIN.phoneNumber);
  await open('/ai-talk-launch?launchRoleId=tarot');
  await press('tarot-unlock-readings-button');
  await press('tarot-credit-pack-tarot-10');
  await press('tarot-purchase-button');
  await see('Purchase successful');
  await seeNo('tarot-unlock-readings-button');
});
