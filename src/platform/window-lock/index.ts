// Runs the work while no other window runs work of that name. A phone has one window.
export const withWindowLock = (_name: string, work: () => Promise<void>): Promise<void> => work();
