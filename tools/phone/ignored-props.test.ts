import { expect, it } from 'vitest';
import { listIgnoredProps } from './ignored-props';

// After an upgrade, `npx vitest run --project unit ignored-props -u` writes it anew, and its diff shows what has changed.
it('lists what native views take no notice of, as they are installed', async () => {
  await expect(`${listIgnoredProps().sort().join('\n')}\n`).toMatchFileSnapshot('ignored-props.txt');
});
