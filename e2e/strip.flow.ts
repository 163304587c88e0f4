/*
 * Leads one signed-in visitor through six pages of the app, photographs each, and joins the
 * shrunken pictures into a single transparent strip. The order in which the pictures are taken is
 * their order from left to right.
 */
import { resolve } from 'node:path';
import sharp from 'sharp';
import { MALI } from '../sandbox/people/masters';
import { flow, LIN } from './index';
import { PHONE_SIZE } from './visitor';

const STRIP = resolve(import.meta.dirname, '../docs/screens.webp');
const WIDTH = 260;
/**
 * Keeps the phone's proportions: 260 * 844 / 390 is 562.67, rounded to 563, since sharp wants
 * whole pixels.
 */
const HEIGHT = Math.round((WIDTH * PHONE_SIZE.height) / PHONE_SIZE.width);
const GAP = 14;
const CORNERS = Buffer.from(`<svg><rect width="${WIDTH}" height="${HEIGHT}" rx="18"/></svg>`);

/** Takes the README's pictures anew: npm run e2e -- e2e/strip.flow.ts */
flow('six screens for the README', { as: LIN.phoneNumber, motion: true }, async (lin) => {
  const { open, press, see, seeNo, type, watch, settle, page, sandbox, screenshot } = lin;
  const screens: string[] = [];
  const take = async (name: string) => {
    await settle();
    // What moves in comes to rest.
    await page.waitForTimeout(1500);
    screens.push(await screenshot(name));
  };

  await open('/');
  await take('home');

  await open('/chat');
  await see('Luna');
  await take('character');

  await open('/ai-talk-launch?launchRoleId=tarot');
  await type('chat-input', 'Shall I take the new job?');
  await press('chat-send-button');
  await see('Choose your first card');
  // The same spot is pressed three times. Each press waits until the card before it lies in its
  // slot, or two presses could fall on one draw.
  for (const index of [0, 1, 2]) {
    await page.mouse.click(200, 740);
    await see(`tarot-draw-slot-card-${index}`);
    await page.waitForTimeout(1000);
  }
  await see('Your Tarot Reading');
  await take('tarot');

  // The coins are set before the page opens, so that it finds them when it loads.
  sandbox.setCoins(LIN.phoneNumber, 500);
  await open('/soulmate-portrait');
  await press('soulmate-gender-male');
  await press('soulmate.preview.generate');
  await press('report-purchase-confirm');
  await see('soulmate.result.save');
  await take('portrait');

  await open('/master-detail?masterId=chen');
  await take('master');

  sandbox.setCoins(LIN.phoneNumber, 600);
  await open('/party');
  await press('party-room-card-moonlight-tarot');
  await watch(MALI);
  await press('live.audience.gift');
  await press('live-gift-lantern');
  await press('live_kit.gift.send');
  // The gift panel has to be gone before the picture, or it would cover part of the room.
  await page.keyboard.press('Escape');
  await seeNo('live-gift-lantern');
  await see('live-gift-effect');
  await page.waitForTimeout(800);
  // Takes the focus off whatever holds it, so that no mark of it shows in the picture.
  await page.evaluate(() => (document.activeElement as HTMLElement | null)?.blur());
  // Taken without `take`, whose settling and further 1.5 seconds would come on top of the 800 ms
  // since the gift's effect appeared.
  screens.push(await screenshot('live room'));

  // Promise.all keeps the order of `screens`, whichever picture is done first.
  const pictures = await Promise.all(
    screens.map((file) =>
      sharp(file)
        .resize({ width: WIDTH, height: HEIGHT })
        .composite([{ input: CORNERS, blend: 'dest-in' }])
        .png()
        .toBuffer(),
    ),
  );
  // No gap follows the last picture: six of them take 6 * 274 - 14 = 1630 pixels.
  const width = pictures.length * (WIDTH + GAP) - GAP;
  await sharp({ create: { width, height: HEIGHT, channels: 4, background: '#0000' } })
    .composite(pictures.map((input, index) => ({ input, left: index * (WIDTH + GAP), top: 0 })))
    .webp({ quality: 82 })
    .toFile(STRIP);
});
