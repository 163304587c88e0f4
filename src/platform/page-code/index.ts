// A phone has the code of every page from the start.
export function loadPageAhead(_path: string): void {}
