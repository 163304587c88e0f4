export function findWebView(projectRoot: string): string;
