/*
 * Opens the tables of a chart by their address and checks what they show, how often the server is
 * asked, and whether the rows are even. The sandbox can make a calculation fail; otherwise the
 * expected positions come from its seeded people.
 */
import { parametersPath } from '../chart-parameters';
import { expect, flow, LIN } from '../flow';

const asLin = { as: LIN.phoneNumber };

flow('shows a chart’s tables after a failed calculation, and after a reload', asLin, async (visitor) => {
  const { open, press, see, reload, sandbox, checkAccessibility } = visitor;
  // Set before the page opens, because the page asks for its chart as it loads.
  sandbox.nextChart('failed');
  await open(parametersPath('natal'));
  await press('astrology.parameters.retry');
  await see('Aries 28°');
  await reload();
  await see('Aries 28°');
  await see('parameters-aspects-section');
  await checkAccessibility();
});

flow('turns from one partner to the other without asking again', asLin, async (visitor) => {
  const { open, press, see, page } = visitor;
  const asked: string[] = [];
  // The listener belongs to the page and outlives both visits, so the list holds the requests of
  // the whole flow.
  page.on('request', (request) => {
    if (request.url().includes('/api/astrology/')) asked.push(request.url());
  });
  await open(parametersPath('synastry', { activePairSide: 'b' }));
  await see('Planets of B');
  await see('Virgo 9°');
  await press('pair-side-switcher-a');
  await see('B’s planets in A’s houses');
  // The long table grows batch by batch, until it has all its rows.
  const aspects = page.getByTestId('parameters-aspects-section');
  // Both conditions are needed: "Loading more" is also absent before the table appears, and more
  // than 31 rows may be there while others are still to come.
  await expect.poll(() => aspects.getByRole('row').count()).toBeGreaterThan(31);
  await expect.poll(() => aspects.getByText('Loading more').count()).toBe(0);
  expect(asked).toHaveLength(1);

  // 'tomorrow' is no calendar date. The page has to say so by itself, and the count stays at 1.
  await open(parametersPath('transit', { targetDate: 'tomorrow' }));
  await see('zodiac-parameters-unavailable');
  expect(asked).toHaveLength(1);
});

// Declares two flows, one for each phone size, since a narrow screen is where text would wrap and
// stretch a row.
for (const size of ['usual', 'small'] as const)
  flow(`gives all rows of a table one height (${size} phone)`, { ...asLin, size }, async (visitor) => {
    for (const mode of ['natal', 'transit']) {
      await visitor.open(parametersPath(mode));
      await visitor.see('parameters-aspects-section');
      for (const table of await visitor.page.getByRole('table').all()) {
        // Leaves out the first row of the table, its header, which may have another height.
        const [, ...rows] = await table.getByRole('row').all();
        const boxes = await Promise.all(rows.map((row) => row.boundingBox()));
        // A divider stands above all rows but the first.
        const heights = boxes.map((box) => Math.round((box?.height ?? 0) / 4));
        // Rounding to steps of four pixels absorbs the divider: 48 and 49 both give 12. A table
        // without further rows gives an empty set, whose size 0 fails as well.
        expect(new Set(heights).size).toBe(1);
      }
    }
  });
