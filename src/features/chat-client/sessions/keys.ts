// It names no user: the whole query cache is cleared at sign-out.
export const MASTER_CHAT_SESSIONS_QUERY_KEY = ['master-chat', 'sessions'] as const;

export const MASTER_CHAT_SESSIONS_STALE_TIME_MS = 30_000;
