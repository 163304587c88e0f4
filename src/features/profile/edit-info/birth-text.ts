// A date and time of birth as they were said at that place, such as "1990-05-01T08:30+08:00". While they are
// picked, the same digits are the UTC fields of an instant: the device's own time zone would move them.
const UNSAID = '1995-08-24T00:00';
const ZONE = /(?:Z|[+-]\d{2}:\d{2})$/;
const DATE = /^\d{4}-\d{2}-\d{2}$/;

export function normalizeBirthDateTimeValue(text?: string | null): string {
  const value = text?.trim() ?? '';
  return DATE.test(value) ? `${value}T12:00+00:00` : value;
}

export const dateOfBirth = (text: string): string => text.slice(0, 10);
export const timeOfBirth = (text: string): string => text.slice(11, 16);

export function parseBirthDateTime(text: string): Date {
  const instant = new Date(`${text.replace(ZONE, '')}Z`);
  return Number.isNaN(instant.getTime()) ? new Date(`${UNSAID}Z`) : instant;
}

// Keeps the time zone that was known before.
export function formatBirthDateTime(draft: Date, previous: string): string {
  const [zone = '+00:00'] = previous.match(ZONE) ?? [];
  return draft.toISOString().slice(0, 16) + zone;
}
