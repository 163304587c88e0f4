const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "03:05". The minutes aren't folded into hours. */
export const formatDuration = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
