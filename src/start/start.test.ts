import { expect, test, vi } from 'vitest';

vi.mock('expo-router/entry', async () => {
  const { z } = await import('zod');
  return { firstAnswer: z.object({ name: z.string() }).parse({ name: 'Lin' }) };
});

test('a phone reads its first answers without compiling a function for each kind', async () => {
  const compile = vi.spyOn(globalThis, 'Function');
  // With its ending it is the phone's twin.
  await import('./index.tsx');
  expect(compile).not.toHaveBeenCalled();
  compile.mockRestore();
});
