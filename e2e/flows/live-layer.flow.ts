/*
 * Checks what becomes of a live room once its viewer turns to something else. Escape shrinks the
 * room to a small window, which the first flow closes by hand and the second loses to an answered
 * call; the third opens a second window of the app beside the room. Sound, picture and the
 * channels that the sandbox lists for a person show whether the room goes on or has ended.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { MALI, SU } from '../../sandbox/people/masters';

const PILL = 'tencent-live-mini-window';

flow(
  'a link leads into a private live room, which goes on beside the pages until it is closed',
  { as: LIN.phoneNumber },
  async ({ open, press, type, see, seeNo, watch, hear, hearNo, page, sandbox }) => {
    const link = '/deeplink?g=live/twelve-palaces/twelve-palaces-1';
    await open(link);
    await type('room-password-input', '246810');
    await watch(SU);

    await page.keyboard.press('Escape');
    await see(PILL);
    await press('Me');
    // A minute of speech is still running when the pill is closed, so the silence afterwards comes
    // from the closing.
    sandbox.say(SU.id, { text: 'Twelve palaces, one sky.', lengthMs: 60_000 });
    await hear(SU);
    await press(`${PILL}-close-button`);
    await hearNo(SU);
    await seeNo(PILL);
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);

    sandbox.endLive('twelve-palaces');
    await open(link);
    await see('This live has ended.');
  },
);

flow(
  'a master leaves the live room that they watch to answer a call',
  { as: CHEN.phoneNumber },
  async ({ open, press, see, seeNo, watch, sandbox, page }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await page.keyboard.press('Escape');
    await see(PILL);
    sandbox.ringMaster();
    await press('Answer Call');
    await seeNo(PILL);
    await expect.poll(() => page.url()).toContain('/realtime-call-room');
    // One channel is left after answering; two would mean that the room is still joined beside the
    // call.
    await expect.poll(() => sandbox.channelsOf(CHEN.phoneNumber)).toHaveLength(1);
  },
);

flow(
  'a live room goes on while its viewer uses the app in a second window',
  { as: LIN.phoneNumber },
  async ({ open, press, hear, hearNo, watch, newWindow, sandbox }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    const second = await newWindow();
    await second.open('/master-chat/inbox');
    await second.see('messaging-takeover');
    await second.open('/tencent-business/anchor');
    await second.see('Please leave your current call or room');
    sandbox.say(MALI.id, { text: 'The moon is in Libra tonight.', lengthMs: 60_000 });
    await hear(MALI);

    await second.open('/master-chat/inbox');
    await second.press('Continue here');
    await second.seeNo('messaging-takeover');
    // Most of the minute is still to run, so it is the takeover by the second window that silences
    // the first.
    await hearNo(MALI);
  },
);
