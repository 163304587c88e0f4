export const formatBoundedRating = (value: number | null | undefined, fallback = '4.5'): string =>
  typeof value === 'number' && value > 0 && value <= 5 ? value.toFixed(1) : fallback;
