/*
 * Translates one chat message, doing as little work as it can. A request passes the checks that
 * need no network, then the cache, then the requests already under way; what is left takes one of
 * two places and runs the caller's execute, with one retry. The places and the requests under way
 * are module state, shared by all callers.
 */
import { isRecord } from '@/core/is-record';
import { resolveLocale } from '@/i18n/locales';
import {
  areTranslationTextsEquivalent,
  resolveMessageTranslationSourceLanguage,
} from '@/i18n/translation-language';
import { getUserId } from '@/store/auth.store';
import { getCachedTranslation, setCachedTranslation } from './translation-cache';

const LONGEST_TEXT = 10_000;
const AT_ONCE = 2;
const ATTEMPTS = 2;
/**
 * Another attempt with the same text and language can't change these.
 */
const FINAL_CODES = [
  'CHAT_TRANSLATION_INVALID_INPUT',
  'CHAT_TRANSLATION_TEXT_TOO_LONG',
  'CHAT_TRANSLATION_LANGUAGE_UNSUPPORTED',
  'CHAT_TRANSLATION_EMPTY_RESULT',
];

type Execute = (targetLanguageCode: string) => Promise<string>;

interface TranslationRequest {
  /** Translates through the caller's own channel. */
  execute: Execute;
  messageId: string;
  sourceText: string;
  targetLocale: string;
}

const inFlight = new Map<string, Promise<string | null>>();
const waiting: (() => void)[] = [];
let running = 0;

export function mapLocaleToChatTranslationLanguage(locale?: string | null) {
  const resolved = resolveLocale(locale);
  return resolved === 'zh-CN' ? 'zh-Hans' : resolved;
}

/** Null when there is nothing to show. Rejects only when `execute` has failed for good. */
export async function translateChatMessage(request: TranslationRequest): Promise<string | null> {
  const messageId = request.messageId.trim();
  const source = request.sourceText.trim();
  // Spreading counts code points, so an emoji such as 🙂 counts as one and not as two.
  if (!messageId || !source || [...source].length > LONGEST_TEXT) return null;
  const sourceLanguage = resolveMessageTranslationSourceLanguage(source);
  if (!sourceLanguage || sourceLanguage === resolveLocale(request.targetLocale)) return null;

  const language = mapLocaleToChatTranslationLanguage(request.targetLocale);
  const cacheKey = `${messageId}:${language}`;
  // Holds the text too, so an edited message doesn't get the answer for its old wording. The cache
  // key leaves it out, and the cache compares the text itself.
  const flightKey = JSON.stringify([messageId, language, source]);
  const known = getCachedTranslation(cacheKey, source) ?? inFlight.get(flightKey);
  if (known) return known;

  const userId = getUserId();
  const flight = inTurn(async () => {
    const text = (await executeWithOneRetry(request.execute, language)).trim();
    if (!text || areTranslationTextsEquivalent(text, source)) return null;
    // If the account changed while this ran, the text is returned but not kept, since the cache
    // would now be another user's.
    if (getUserId() === userId) setCachedTranslation(cacheKey, source, text);
    return text;
  }).finally(() => inFlight.delete(flightKey));
  // Set before the finally above can run, because that waits for a later microtask even if the job
  // ends at once.
  inFlight.set(flightKey, flight);
  return flight;
}

async function inTurn<Result>(job: () => Promise<Result>) {
  if (running < AT_ONCE) running++;
  else await new Promise<void>((start) => waiting.push(start));
  try {
    return await job();
  } finally {
    // The place is handed on without lowering running: with two running and one waiting it stays
    // 2. Lowering it first would let a newcomer in before the waiter wakes, making three.
    const startNext = waiting.shift();
    if (startNext) startNext();
    else running--;
  }
}

async function executeWithOneRetry(execute: Execute, language: string) {
  // Ends by return or throw. The retry follows at once and keeps its place.
  for (let attempts = 1; ; attempts++) {
    try {
      return await execute(language);
    } catch (error) {
      const code = getSafeTranslationErrorCode(error);
      if (attempts < ATTEMPTS && !FINAL_CODES.includes(code)) continue;
      console.warn('[chat-translation] request failed', { attempts, code, language });
      throw error;
    }
  }
}

// What goes into the log must not be able to hold the message.
function getSafeTranslationErrorCode(error: unknown) {
  const code = isRecord(error) ? error.code : undefined;
  if (Number.isFinite(code)) return String(code);
  // "not found" has a space, so it becomes the general code, which isn't final and is retried.
  return typeof code === 'string' && /^[\w.-]{1,80}$/.test(code) ? code : 'CHAT_TRANSLATION_FAILED';
}
