// A phone has its own.
export const SystemTray = (): null => null;
