export const sameJson = (a: unknown, b: unknown): boolean => JSON.stringify(a) === JSON.stringify(b);

// Subscribers see no change where nothing changed.
export const keepIfSame = <T>(current: T, next: T): T => (sameJson(current, next) ? current : next);
