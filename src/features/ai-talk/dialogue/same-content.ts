import { replaceEqualDeep } from '@tanstack/react-query';

/** The next record, in which every part that equals the previous one's is that very part. */
export const keepEqualParts = <T>(previous: T | undefined, next: T): T => replaceEqualDeep(previous, next);

export const isSameContent = (a: unknown, b: unknown): boolean => replaceEqualDeep(a, b) === a;

/** The previous list itself when the next one holds the very same items. */
export const keepSameList = <T>(previous: readonly T[], next: readonly T[]): readonly T[] =>
  next.length === previous.length && next.every((item, index) => item === previous[index]) ? previous : next;
