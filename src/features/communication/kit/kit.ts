export type Kit = typeof import('./login-parts');

let kit: Kit | undefined;

/** Undefined until the first login: before it there is nothing to release or to log out. */
export const loadedKit = () => kit;

export async function loadKit(): Promise<Kit> {
  kit ??= await import('./login-parts');
  return kit;
}
