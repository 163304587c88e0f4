// A browser has no navigation bar below the page.
export function showNavigationBar(_style: 'light' | 'dark'): void {}
