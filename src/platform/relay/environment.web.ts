export const hasRelay: boolean = true;

export const isOnline = (): boolean => navigator.onLine;
