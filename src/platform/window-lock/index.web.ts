// Runs the work while no other window runs work of that name. Only a secure context has locks.
export const withWindowLock = async (name: string, work: () => Promise<void>): Promise<void> => {
  const locks = globalThis.navigator?.locks;
  await (locks ? locks.request(`orlavo.${name}`, work) : work());
};
