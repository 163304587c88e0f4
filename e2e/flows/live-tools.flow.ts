/*
 * Follows a host on air through the tools of their room, with a second visitor there to judge the
 * result. Chen comes in by the link that sharing put on the clipboard, and then must lose the
 * host's sound and picture as the microphone and camera are switched off. A voice effect is chosen
 * too, but how it sounds is not compared.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';

flow(
  'a host on air shares the room, changes how they sound, and falls silent and dark when they want to',
  { as: LIN.phoneNumber },
  async ({ sandbox, invite, open, press, see, seeNo, watch, watchNo, page }) => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write', 'camera', 'microphone']);
    await open('/party');
    await press('party-fixed-live-button');
    await watch('self');
    await press('Start Live');
    await see('live-chat-input');
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('live');

    await press('live.anchor.more');
    await press('video_live.settings.share');
    const clipboard = () => page.evaluate<string>('navigator.clipboard.readText()');
    // A flow before this one, in the same browser, may have left a link there.
    await expect.poll(clipboard).toContain(`${sandbox.url}/site/deeplink?g=`);
    const chen = await invite({ as: CHEN.phoneNumber });
    // Chen opens exactly what was copied, so a link that looks right but leads elsewhere fails
    // here.
    await chen.page.goto(await clipboard());
    await Promise.all([chen.watch(LIN), chen.hear(LIN)]);

    await press('live.anchor.more');
    await press('video_live.settings.audio');
    await press('live_kit.audio_effect.voice_child');
    await press('live_kit.audio_effect.close');
    await seeNo('live_kit.audio_effect.close');
    await press('live.anchor.more');
    await press('video_live.settings.microphone');
    await chen.hearNo(LIN);
    await press('live.anchor.more');
    // The reopened menu must know that the microphone is off.
    await see('Unmute');
    await press('video_live.settings.camera');
    await Promise.all([watchNo('self'), chen.watchNo(LIN)]);
  },
);
