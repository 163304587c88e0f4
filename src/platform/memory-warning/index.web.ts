// A browser never warns.
export const subscribeMemoryWarning =
  (_listener: () => void): (() => void) =>
  () => {};
