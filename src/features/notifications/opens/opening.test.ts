/*
 * Checks that a sign-out settles openVisibly even if the work it wraps never ends.
 */
import { expect, test } from 'vitest';
import { signOutSteps } from '@/store/sign-out-steps';
import { openVisibly } from './opening';

test('a sign-out ends the wait before anybody was told of it', async () => {
  const opened = openVisibly(() => new Promise<never>(() => {}));
  for (const { run } of signOutSteps) run({ isCurrent: () => true });
  expect(await opened).toBeUndefined();
  // The finally block has taken its own step out again.
  expect(signOutSteps.size).toBe(0);
});
