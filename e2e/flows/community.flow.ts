/*
 * Follows the community poster from the screen into the downloaded file and reads its QR code,
 * which proves more than a visible image would. The sandbox publishes new groups and withholds
 * their image, while the flow's clock is moved on between visits. The second flow looks at the
 * mainland's group and its layout on a small phone.
 */
import { type AppWindow, flow, LIN } from '@orlavo/e2e';
import readQrCode from 'jsqr';
import sharp from 'sharp';
import { expect } from 'vitest';
import { groupLink } from '../../sandbox/community/groups';

const SAVE = 'profile.community.save_image';

/** Presses a button that hands out the poster, and scans it as a friend's phone would. */
async function scanPoster({ page, press }: AppWindow, button: string) {
  // Waits for the download and presses at the same time, since the download may begin before the
  // press has returned.
  const [file] = await Promise.all([page.waitForEvent('download'), press(button)]);
  // jsQR reads four bytes per pixel, so an alpha channel is added before the raw pixels are taken.
  const { data, info } = await sharp(await file.path())
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const code = readQrCode(new Uint8ClampedArray(data), info.width, info.height);
  // Without a readable code the second entry is undefined, and the comparison with the group's
  // link fails.
  return [file.suggestedFilename(), code?.data];
}

flow(
  'saves and shares a poster whose code can be scanned, and never one that isn’t on the screen yet',
  { as: LIN.phoneNumber, clock: true, expectErrors: /503/ },
  async (stage) => {
    const { open, press, see, find, sandbox, passTime, checkAccessibility } = stage;
    await open('/profile');
    await press('Community');
    expect(await scanPoster(stage, SAVE)).toEqual(['orlavo-community-3.png', groupLink('overseas', 3)]);
    await see('Saved to your photos.');
    await checkAccessibility();

    await press('profile.community.back');
    sandbox.publishCommunity('overseas', 4);
    // Just the image of group 4 fails. The page knows of the new group but has nothing to show for
    // it, so neither button may hand out a poster, the old one included.
    sandbox.hold('GET /media/community/overseas/4/qr.png', { status: 503 });
    // Lets time pass between the publishing and the next visit, which has to show group 4 and not
    // the 3 loaded earlier.
    await passTime(31_000);
    await press('Community');
    await see('profile.community.retry');
    expect(await find(SAVE).isDisabled()).toBe(true);
    expect(await find('profile.community.share').isDisabled()).toBe(true);

    sandbox.release();
    await press('profile.community.retry');
    // Sharing ends in a download here too, so the same scan serves both buttons.
    expect(await scanPoster(stage, 'profile.community.share')).toEqual([
      'orlavo-community-4.png',
      groupLink('overseas', 4),
    ]);
  },
);

flow(
  'shows the mainland’s group there, with its whole code above the buttons on a small phone',
  { as: LIN.phoneNumber, locale: 'en-CN', size: 'small' },
  async ({ open, see, reload, page, find, sandbox }) => {
    await open('/community');
    await see('WeChat group');
    const code = await page.getByRole('img', { name: 'WeChat group' }).boundingBox();
    const button = await find(SAVE).boundingBox();
    // The lower edge of the code has to lie above the upper edge of the button. The fallbacks 999
    // and 0 make a missing box fail.
    expect((code?.y ?? 0) + (code?.height ?? 999)).toBeLessThan(button?.y ?? 0);
    // null takes the group away, and the page has to say so instead of showing the earlier code.
    sandbox.publishCommunity('mainland', null);
    await reload();
    await see('No community QR code is available.');
  },
);
