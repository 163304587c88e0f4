/*
 * Checks that real values such as `false` and 0 are printed and not mistaken for missing ones.
 */
import { expect, it } from 'vitest';
import { appUpdates } from '@/platform/app-updates';
import { getUpdateFacts } from './update-facts';

const ID = '0b7c9a52-6f31-4a7e-9d55-2f8f3f1f6c10';

// The running update is spread first, so fields not overridden, such as the channel, come from the
// test environment.
it('tells what is false or zero from what is unknown', () => {
  const facts = Object.fromEntries(
    getUpdateFacts({
      ...appUpdates.running,
      updateId: ID,
      isEmergencyLaunch: true,
      createdAt: new Date('2026-05-04T03:02:01Z'),
      launchDuration: 0,
    }),
  );
  expect(facts).toMatchObject({
    Channel: 'unknown',
    'Update ID': `0b7c9a52 | ${ID}`,
    'Updates enabled': 'false',
    'Emergency launch': 'true',
    'Created at': '2026-05-04T03:02:01.000Z',
    'Launch duration': '0ms',
  });
});
