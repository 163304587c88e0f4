// On phones the router itself receives the links that arrive while the app runs.
export const subscribeDeliveredLinks =
  (_onLink: (link: string) => void): (() => void) =>
  () => {};
