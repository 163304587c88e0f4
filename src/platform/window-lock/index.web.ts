// Runs the work while no other window runs work of that name. Only a secure context has locks.
export const withWindowLock = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> => {
  const locks = globalThis.navigator?.locks;
  return locks ? locks.request(`orlavo.${name}`, work) : work();
};

// A closed window loses its marks.
const ownMark = Math.random().toString(36).slice(2);
const nameOf = (doing: string) => `window.${doing}.`;

// Lets the browser's other windows know what this one is doing. Gives back its own end.
export function markWindow(doing: string): () => void {
  let end = () => {};
  const isOver = new Promise<void>((resolve) => {
    end = resolve;
  });
  void withWindowLock(nameOf(doing) + ownMark, () => isOver);
  return end;
}

export async function isAnotherWindow(doing: string): Promise<boolean> {
  const { held = [] } = (await globalThis.navigator?.locks?.query()) ?? {};
  const mark = `orlavo.${nameOf(doing)}`;
  return held.some(({ name = '' }) => name.startsWith(mark) && !name.endsWith(`.${ownMark}`));
}
