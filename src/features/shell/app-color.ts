// Behind every page, and behind the app itself.
export const APP_COLOR = '#F4EEF8';
