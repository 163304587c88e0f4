// 1049 reads "1k+", 1050 "1.1k+".
export function formatCompactCount(count: number, withPlus: boolean): string {
  if (!(count >= 1000)) return String(count);
  return `${Math.round(count / 100) / 10}k${withPlus ? '+' : ''}`;
}

// Stands for a number that the server hasn't told.
export const UNKNOWN_NUMBER = '–';
