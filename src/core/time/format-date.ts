// Browsers have no Khmer. Its dates are of the same order as British ones.
const KHMER_NAMES: Record<string, string> = {
  Jan: 'មករា',
  Feb: 'កុម្ភៈ',
  Mar: 'មីនា',
  Apr: 'មេសា',
  May: 'ឧសភា',
  Jun: 'មិថុនា',
  Jul: 'កក្កដា',
  Aug: 'សីហា',
  Sep: 'កញ្ញា',
  Oct: 'តុលា',
  Nov: 'វិច្ឆិកា',
  Dec: 'ធ្នូ',
  Sun: 'អាទិត្យ',
  Mon: 'ចន្ទ',
  Tue: 'អង្គារ',
  Wed: 'ពុធ',
  Thu: 'ព្រហស្បតិ៍',
  Fri: 'សុក្រ',
  Sat: 'សៅរ៍',
};

/**
 * A day, a time or both, in any of the app's languages. In the device's time zone, unless the form names one. The
 * years are those of birthdays, charts and reports: Thai would count 543 more.
 */
export function formatDate(
  date: Date | string | number,
  locale: string,
  form: Intl.DateTimeFormatOptions,
): string {
  const isKhmer = locale.startsWith('km');
  const text = new Date(date).toLocaleString(isKhmer ? 'en-GB' : locale, {
    calendar: 'gregory',
    ...form,
  });
  return isKhmer ? text.replace(/[A-Z][a-z]{2,}/g, (name) => KHMER_NAMES[name.slice(0, 3)] ?? name) : text;
}
