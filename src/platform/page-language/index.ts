// A phone's screen reader follows the system's language.
export function setPageLanguage(_locale: string): void {}
