import { getErrorStatus } from '@/core/failure';

const QUEUE_KEY = 'auth.pending-logout';

interface PendingLogoutSetup {
  storage: {
    get(key: string): string | null;
    set(key: string, value: string): void;
    remove(key: string): unknown;
  };
  logout(refreshToken: string): Promise<unknown>;
}

// Refresh tokens of ended sessions, kept until the server has revoked them.
export function createPendingLogouts({ storage, logout }: PendingLogoutSetup) {
  let running: Promise<boolean> | null = null;

  function read(): string[] {
    const stored = storage.get(QUEUE_KEY);
    if (!stored) return [];
    try {
      const value: unknown = JSON.parse(stored);
      if (Array.isArray(value)) return value.filter((token) => typeof token === 'string' && token !== '');
    } catch {}
    // Earlier versions held a single token, as plain text.
    return [stored];
  }

  function write(tokens: string[]) {
    if (tokens.length > 0) storage.set(QUEUE_KEY, JSON.stringify(tokens));
    else storage.remove(QUEUE_KEY);
  }

  async function sendAll(): Promise<boolean> {
    let hasSent = false;
    for (let [token] = read(); token !== undefined; [token] = read()) {
      const sent = token;
      try {
        await logout(sent);
        hasSent = true;
      } catch (error) {
        if (mayWorkLater(error)) throw error;
      }
      write(read().filter((queued) => queued !== sent));
    }
    return hasSent;
  }

  return {
    queue(refreshToken: string): void {
      const tokens = read();
      if (!tokens.includes(refreshToken)) write([...tokens, refreshToken]);
    },
    forget: () => write([]),
    // Answers whether the server ended at least one session.
    retry(): Promise<boolean> {
      running ??= sendAll().finally(() => {
        running = null;
      });
      return running;
    },
  };
}

// A token that the server or its own form rules out for good would hold up those behind it for ever.
function mayWorkLater(error: unknown): boolean {
  if (error instanceof Error && error.name === 'ZodError') return false;
  const status = getErrorStatus(error);
  return status === undefined || status === 408 || status === 429 || status >= 500;
}
