/**
 * Writes seconds as padded minutes and seconds: 125 becomes 02:05, and 3600 becomes 60:00.
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

export const formatCountdown = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
