// Screen readers choose their voice by it, and the browser its glyphs and line breaks.
export function setPageLanguage(locale: string): void {
  if (typeof document !== 'undefined') document.documentElement.lang = locale;
}
