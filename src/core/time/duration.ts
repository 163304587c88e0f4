export const DAY_MS = 86_400_000;

/** 7 as "07". */
export const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "03:05". The minutes aren't folded into hours. */
export const formatDuration = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

/** "3:05" */
export const formatTimeLeft = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;

/** "03:04:05". What lies ahead counts as now. */
export function formatLongDuration(milliseconds: number): string {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  return `${twoDigits(Math.floor(seconds / 3600))}:${formatDuration(seconds % 3600)}`;
}
