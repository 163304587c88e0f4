export const KHMER_PENDING_CONTENT_TEXT = 'មាតិកាកំពុងបកប្រែ';
export const KHMER_PENDING_SHORT_TEXT = 'កំពុងបកប្រែ';

export const isKhmerLocale = (locale: string) => locale.toLowerCase().startsWith('km');

export const hasForeignDynamicText = (text: string) => /[\u3400-\u9FFFA-Za-z]/.test(text);

export const isUsableKhmerDynamicText = (text: string) =>
  /[\u1780-\u17FF]/.test(text) && !hasForeignDynamicText(text);

export const hasDisplayValue = (text: string) => text.trim() !== '';

/** The server translates into Khmer last. Until it has, the reader is told so and not shown another script. */
export const sanitizeDynamicText = (text: string, locale: string, options: { fallback?: string } = {}) =>
  hasDisplayValue(text) && isKhmerLocale(locale) && !isUsableKhmerDynamicText(text)
    ? (options.fallback ?? KHMER_PENDING_CONTENT_TEXT)
    : text;
