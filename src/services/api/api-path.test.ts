/*
 * Checks that ids are encoded within a path, and that empty or dot-only ones throw.
 */
import { expect, it } from 'vitest';
import { apiPath } from './api-path';

it('keeps an id inside its own part of the path', () => {
  expect(apiPath`/users/${'6650f1'}/posts/${7}`).toBe('/users/6650f1/posts/7');
  expect(apiPath`/users/${'a/../b?c'}`).toBe('/users/a%2F..%2Fb%3Fc');
  for (const id of ['', '.', '..']) expect(() => apiPath`/users/${id}`).toThrow();
});
