type LoadPage = (path: string) => Promise<unknown>;

let loadPage: LoadPage | null = null;

export const setPageLoader = (load: LoadPage): void => {
  loadPage = load;
};

// For a page that the one in view leads to, and that has to open without a connection too.
export function loadPageAhead(path: string): void {
  loadPage?.(path).catch(() => {});
}
