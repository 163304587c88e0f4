// The page around the app has a colour of its own.
export function setWindowColor(_color: string): void {}
