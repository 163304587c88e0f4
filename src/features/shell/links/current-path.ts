let currentPath = '/';

// The page in view with all its parameters. Analytics keeps a record of its own, which leaves most of them out.
export const buildCurrentRoutePath = (): string => currentPath;

export function recordCurrentPath(path: string): void {
  currentPath = path || '/';
}
