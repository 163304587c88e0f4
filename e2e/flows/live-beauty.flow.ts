import { expect, flow, LIN } from '@orlavo/e2e';

/** In the page: how far the own picture's colours are from grey. */
function readColour(): number {
  const video = document.querySelector<HTMLVideoElement>('video[data-person="self"]');
  const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
  const pen = canvas.getContext('2d');
  if (!video?.videoWidth || !pen) return Number.NaN;
  pen.drawImage(video, 0, 0, 8, 8);
  const [red = 0, green = 0, blue = 0] = pen.getImageData(4, 1, 1, 1).data;
  return Math.max(red, green, blue) - Math.min(red, green, blue);
}

flow(
  'a host turns their picture grey before a live, finds it so after a reload, and takes the filter off on air',
  { as: LIN.phoneNumber },
  async ({ open, press, see, seeNo, find, watch, reload, page }) => {
    const isGrey = async () => (await page.evaluate(readColour)) < 10;
    await open('/party');
    await press('party-fixed-live-button');
    await watch('self');
    expect(await isGrey()).toBe(false);
    await press('live_kit.before_live.open_beauty');
    await press('live.beauty.item.beauty.1');
    await see('live.beauty.item.beauty.1.0');
    await expect.poll(() => find('live.beauty.value').innerText()).toBe('40');
    await press('live.beauty.back');
    await press('live.beauty.category.filter');
    await press('live.beauty.item.filter.material.heibai_lf');
    await find('live.beauty.slider').press('End');
    await expect.poll(isGrey).toBe(true);
    await page.keyboard.press('Escape');
    await seeNo('tencent-advanced-beauty-panel');

    await reload();
    await watch('self');
    await expect.poll(isGrey).toBe(true);
    await press('Start Live');
    await press('live.anchor.more');
    await press('video_live.settings.beauty');
    await press('live.beauty.category.filter');
    await press('live.beauty.item.filter.0');
    await expect.poll(isGrey).toBe(false);
  },
);
