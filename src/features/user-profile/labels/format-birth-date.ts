// Month, day and year; a text that holds no date stays as it is.
export function formatBirthDate(birthTime: string): string {
  const [year, month, day] = birthTime.slice(0, 10).split('-');
  return year && month && day ? `${month}/${day}/${year}` : birthTime;
}
