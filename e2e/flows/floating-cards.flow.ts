import { expect, flow, LIN } from '@orlavo/e2e';

flow('lets a finger pull a floating card a little way', { as: LIN.phoneNumber }, async ({ open, page }) => {
  await open('/tarot-magic-scene');
  const card = page.getByTestId('tarot-magic-card-0');
  await card.waitFor();
  const centre = async () => {
    const { x, y, width, height } = (await card.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    return { x: x + width / 2, y: y + height / 2 };
  };
  const home = await centre();
  const awayFromHome = async () => Math.round((await centre()).x - home.x);

  await page.mouse.move(home.x, home.y);
  await page.mouse.down();
  await page.mouse.move(home.x + 100, home.y, { steps: 5 });
  await expect.poll(awayFromHome).toBe(58);
  await page.mouse.move(home.x + 120, home.y);
  await expect.poll(awayFromHome).toBe(0);
  await page.mouse.move(home.x + 50, home.y);
  expect(await awayFromHome()).toBe(0);
  await page.mouse.up();

  await page.mouse.move(home.x, home.y);
  await page.mouse.down();
  await page.mouse.move(home.x + 50, home.y, { steps: 5 });
  await expect.poll(awayFromHome).toBe(29);
  await page.mouse.up();
  await expect.poll(awayFromHome).toBe(0);
});
