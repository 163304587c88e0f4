import { replaceEqualDeep } from '@tanstack/react-query';

/** The next record, in which every part that equals the previous one's is that very part. */
export const keepEqualParts = <T>(previous: T | undefined, next: T): T => replaceEqualDeep(previous, next);

export const isSameContent = (a: unknown, b: unknown): boolean => replaceEqualDeep(a, b) === a;
