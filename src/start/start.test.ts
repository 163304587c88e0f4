import { expect, test, vi } from 'vitest';

const deleteFile = vi.hoisted(() => vi.fn(async () => {}));
vi.mock('@/platform/cache-files', () => ({ getCacheDirectory: () => 'file:///cache/', deleteFile }));
vi.mock('@/platform/file-picker', () => import('../platform/file-picker/index.ts'));
vi.mock('expo-router/entry', async () => {
  const { z } = await import('zod');
  return { firstAnswer: z.object({ name: z.string() }).parse({ name: 'Lin' }) };
});

test('a phone throws away what a form left, and reads its first answers without compiling functions', async () => {
  const compile = vi.spyOn(globalThis, 'Function');
  // With its ending it is the phone's twin.
  await import('./index.tsx');
  expect(compile).not.toHaveBeenCalled();
  compile.mockRestore();
  expect(deleteFile).toHaveBeenCalledWith('file:///cache/ImagePicker');
});
