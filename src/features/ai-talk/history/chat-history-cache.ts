import { onSignOut } from '@/store/sign-out-steps';

const MAX_ENTRIES = 12;

interface CacheKey {
  ownerUserId: string;
  contextFingerprint: string;
}

interface Transcript {
  messages: unknown;
  tarotReading: unknown;
}

const transcripts = new Map<string, Transcript & CacheKey>();

const keyOf = ({ ownerUserId, contextFingerprint }: CacheKey): string | null =>
  ownerUserId && contextFingerprint ? JSON.stringify([ownerUserId, contextFingerprint]) : null;

/** The name under which the transcript of a conversation is kept. */
export const getTalkFingerprint = (conversationId: string) => `talk:${conversationId}`;

export function getCachedChatHistory(of: CacheKey): Transcript | null {
  const found = transcripts.get(keyOf(of) ?? '');
  return found ? { messages: found.messages, tarotReading: found.tarotReading } : null;
}

/** Keeps the transcripts written last. Reading one doesn't make it younger. */
export function setCachedChatHistory(entry: Transcript & CacheKey): void {
  const key = keyOf(entry);
  if (!key) return;
  transcripts.delete(key);
  transcripts.set(key, entry);
  for (const oldest of transcripts.keys()) {
    if (transcripts.size <= MAX_ENTRIES) break;
    transcripts.delete(oldest);
  }
}

export function deleteCachedChatHistory(of: CacheKey): void {
  transcripts.delete(keyOf(of) ?? '');
}

/** Forgets what belongs to one user, or everything when it isn't known whose it was. */
export function clearChatHistoryMemoryCache(ownerUserId?: string): void {
  for (const [key, entry] of transcripts) {
    if (!ownerUserId || entry.ownerUserId === ownerUserId) transcripts.delete(key);
  }
}

onSignOut(({ userId }) => clearChatHistoryMemoryCache(userId));
