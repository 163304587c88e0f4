import { z } from 'zod';
import { create } from 'zustand';
import { newUuid } from '@/platform/ids';
import { keyValueStore } from '@/platform/key-value-store';
import { onSignOut } from '@/store/sign-out-steps';
import { keepStored } from '@/store/stored/keep-stored';
import { storedRecord } from '@/store/stored/stored-record';

const STORAGE_KEY = 'chat-conversation-pointer.store.v2';
const FORMER_KEY = 'chat-conversation-pointer.store';
const FIRST_KEY = 'chat-conversation.store';
const VERSION = 1;

const pointerSchema = z.strictObject({ contextFingerprint: z.string().min(1), conversationId: z.uuid() });

/** Which conversation goes on in which context. */
export type ChatConversationPointer = z.infer<typeof pointerSchema>;

interface Pointers {
  pointer: ChatConversationPointer | null;
  pointersByContext: Record<string, ChatConversationPointer>;
}

interface PointerStore extends Pointers {
  getPointer: (fingerprint: string) => ChatConversationPointer | null;
  /** Gives the pointer of a context, a new one if it has none, and makes it the current one. */
  ensurePointer: (fingerprint: string) => ChatConversationPointer;
  /** Without a fingerprint, the current one goes. */
  clearPointer: (fingerprint?: string) => void;
  clearAllPointers: () => void;
}

interface ChatContext {
  fortuneMode: string;
  mode: string;
  profileIds: readonly string[];
  tarot?: unknown;
  locale: string;
}

export function buildChatContextFingerprint({ fortuneMode, mode, profileIds, tarot, locale }: ChatContext) {
  const language = locale.trim().toLowerCase();
  return JSON.stringify([fortuneMode, mode, profileIds, ...(tarot ? [tarot] : []), language]);
}

const NOTHING: Pointers = { pointer: null, pointersByContext: {} };

function readPointers(stored: unknown): Pointers {
  const { pointer: storedPointer, pointersByContext: storedMap } = Object(stored) as Record<string, unknown>;
  const pointersByContext: Pointers['pointersByContext'] = {};
  for (const [fingerprint, value] of Object.entries(Object(storedMap))) {
    const { data } = pointerSchema.safeParse(value);
    if (data?.contextFingerprint === fingerprint) pointersByContext[fingerprint] = data;
  }
  const pointer = pointerSchema.safeParse(storedPointer).data ?? null;
  if (pointer) pointersByContext[pointer.contextFingerprint] ??= pointer;
  return { pointer, pointersByContext };
}

function removeQuietly(key: string) {
  try {
    keyValueStore.remove(key);
  } catch {
    // Nobody reads it any more.
  }
}

const record = storedRecord({ key: STORAGE_KEY, lifetime: 'session', version: VERSION, read: readPointers });

// Earlier versions kept one pointer.
function takeOverFormerPointer() {
  try {
    const former = keyValueStore.get(STORAGE_KEY) === null && keyValueStore.get(FORMER_KEY);
    if (former) record.set(readPointers({ pointer: JSON.parse(former).state?.pointer }));
  } catch {
    // The next question begins a new conversation.
  }
}

export const useChatConversationPointerStore = create<PointerStore>((set, get) => ({
  ...NOTHING,
  getPointer: (fingerprint) => get().pointersByContext[fingerprint] ?? null,
  ensurePointer(fingerprint) {
    const { pointer: current, pointersByContext } = get();
    const known = pointersByContext[fingerprint];
    const pointer = known ?? { contextFingerprint: fingerprint, conversationId: newUuid() };
    if (!known || known !== current) {
      set({ pointer, pointersByContext: { ...pointersByContext, [fingerprint]: pointer } });
    }
    return pointer;
  },
  clearPointer(fingerprint = get().pointer?.contextFingerprint) {
    removeQuietly(FIRST_KEY);
    const { pointer, pointersByContext } = get();
    if (!fingerprint || !pointersByContext[fingerprint]) return;
    const { [fingerprint]: _cleared, ...rest } = pointersByContext;
    set({
      pointer: pointer?.contextFingerprint === fingerprint ? null : pointer,
      pointersByContext: rest,
    });
  },
  clearAllPointers() {
    removeQuietly(FIRST_KEY);
    removeQuietly(FORMER_KEY);
    if (Object.keys(get().pointersByContext).length > 0) set(NOTHING);
  },
}));

removeQuietly(FIRST_KEY);
takeOverFormerPointer();
keepStored(useChatConversationPointerStore, record);
onSignOut(() => useChatConversationPointerStore.getState().clearAllPointers());
