// A browser neither tells nor warns.
export const isMemoryShort: boolean = false;

export const subscribeMemoryWarning =
  (_listener: () => void): (() => void) =>
  () => {};
