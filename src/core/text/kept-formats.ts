// For "zh-CN" Android would write in the phone's own language: it knows Chinese by its bare name.
const toKnownLocale = (locale?: string) => (locale?.startsWith('zh') ? 'zh' : locale);

/** Formats by their language and form. A phone takes a millisecond or more to make one, so each is kept. */
export function keepFormats<Form, Format>(Type: new (locale?: string, form?: Form) => Format) {
  const kept = new Map<string, Format>();
  return (locale: string | undefined, form: Form, circumstance?: unknown): Format => {
    const key = JSON.stringify([locale, form, circumstance]);
    const format = kept.get(key) ?? new Type(toKnownLocale(locale), form);
    kept.set(key, format);
    return format;
  };
}
