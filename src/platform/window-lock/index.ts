// Runs the work while no other window runs work of that name. A phone has one window.
export const withWindowLock = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> => work();

// Lets the browser's other windows know what this one is doing. Gives back its own end.
export const markWindow =
  (_doing: string): (() => void) =>
  () => {};

export const isAnotherWindow = async (_doing: string): Promise<boolean> => false;
