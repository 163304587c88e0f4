// The browser's clock starts with the page.
export const getRuntimeStartTime = (): number | undefined => 0;
