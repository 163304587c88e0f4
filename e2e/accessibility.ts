import axe from 'axe-core';
import type { Locator } from 'playwright-core';

const GRAVE = ['critical', 'serious'];

/** What axe-core finds critical or serious in a part of the page: a paragraph for each rule that is broken. */
export async function findBarriers(part: Locator): Promise<string[]> {
  await part.page().evaluate(axe.source);
  const { violations } = await part.evaluate((element) =>
    (window as unknown as { axe: typeof axe }).axe.run(element, {
      resultTypes: ['violations'],
      iframes: false,
      // Whoever steers by voice says what they read.
      rules: { 'label-content-name-mismatch': { enabled: true } },
    }),
  );
  return violations
    .filter(({ impact }) => GRAVE.includes(impact ?? ''))
    .map(({ id, help, nodes }) => [`${id}: ${help}`, ...nodes.map(describe)].join('\n'));
}

function describe({ html, any, all, none }: axe.NodeResult): string {
  const element = html.replace(/ (?:class|style)="[^"]*"/g, '').slice(0, 160);
  return `  ${element}\n    ${[...any, ...all, ...none][0]?.message}`;
}
