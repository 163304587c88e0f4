const APP_BASE = 'orlavo://app';

interface SystemUrl {
  host: string;
  // Without its leading slashes.
  path: string;
  params: URLSearchParams;
}

// Reads a link or a bare path, which counts as one of the app's own.
export function parseSystemUrl(link: string): SystemUrl | null {
  try {
    const { host, pathname, searchParams } = new URL(link, APP_BASE);
    return { host, path: pathname.replace(/^\/+/, ''), params: searchParams };
  } catch {
    return null;
  }
}
