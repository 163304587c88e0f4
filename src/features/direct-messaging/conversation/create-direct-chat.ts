import type {
  CreateDirectMessageSendIntentRequest,
  DirectMessage,
  DirectMessageSendIntent,
} from '@orlavo/shared-types/direct-message';
import type { MasterChatCredential } from '@orlavo/shared-types/master-chat';
import { createStore } from 'zustand/vanilla';
import { getErrorCode } from '@/core/failure';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import type { TencentMasterChatClientService } from '@/features/chat-client/public/client';
import {
  getTencentConversationKey,
  type TencentConversationBinding,
} from '@/features/chat-client/public/conversation-key';
import type { DirectMessageReceiptOwner } from '@/features/chat-client/public/receipts';
import {
  type DirectLocalMessage,
  establishesDirectContactAfterSend,
  mergeDirectMessages,
  STRANGER_LIMIT,
  upsertDirectMessage,
} from '../timeline/local-messages';
import { toLocalMessage } from '../timeline/to-local-message';
import { toDirectConversationErrorLog } from './errors';

const PAGE = { conversationType: 'peer', pageSize: 50 } as const;
const BINDING_MISMATCH = 'MESSAGE_PROVIDER_BINDING_MISMATCH';

export interface DirectChatState {
  /** The messages between two people; with a master, only the own sends that are under way or have failed. */
  messages: DirectLocalMessage[];
  /** What the server gave back for sends to a master. */
  intentMessages: DirectMessage[];
  history: 'loading' | 'loaded' | 'failed';
  isSending: boolean;
  hasLocallyEstablishedContact: boolean;
}

export interface DirectChatDependencies {
  getClient(): Pick<
    TencentMasterChatClientService,
    | 'registerConversation'
    | 'connect'
    | 'subscribe'
    | 'fetchHistory'
    | 'fetchLocalMessages'
    | 'sendTextMessage'
    | 'insertLocalFailedTextMessage'
  >;
  getSessionKey(appUserId: string): string | null;
  createAuth(): Promise<{ credentials: MasterChatCredential[] }>;
  createIntent(request: CreateDirectMessageSendIntentRequest): Promise<{ intent: DirectMessageSendIntent }>;
  acknowledge(messages: TencentChatMessage[], owner: DirectMessageReceiptOwner): Promise<number>;
  /** Fetches the conversation, and what shows it, again. Gives whether that worked. */
  refresh(): Promise<boolean>;
  onLoadFailed(): void;
  onSendFailed(code: string | undefined): void;
  newId(): string;
  now(): number;
  log(step: string, details: object): void;
}

const convert = (
  messages: TencentChatMessage[],
  { businessConversationId, generation }: TencentConversationBinding,
) =>
  messages.flatMap(
    (message) => toLocalMessage(message, { conversationId: businessConversationId, generation }) ?? [],
  );

const hasFailed = ({ status }: DirectLocalMessage) => status === 'failed';

const addressOf = (binding: TencentConversationBinding) =>
  ({ conversationId: getTencentConversationKey(binding), conversationType: 'peer' }) as const;

/** One conversation while its screen is open: its timeline, the runs that load it, and sending. */
export function createDirectChat(dependencies: DirectChatDependencies) {
  const { getClient, refresh, log } = dependencies;
  const store = createStore<DirectChatState>(() => ({
    messages: [],
    intentMessages: [],
    history: 'loading',
    isSending: false,
    hasLocallyEstablishedContact: false,
  }));
  const { getState: get, setState: set } = store;
  const upsert = (id: string, message: DirectLocalMessage) =>
    set({ messages: upsertDirectMessage(get().messages, id, message) });
  let shownKey: string | null = null;

  /** The token is renewed at every return to the front, which must take neither the page nor an unsent text away. */
  function prepareTimeline(binding: TencentConversationBinding | null) {
    const key = binding && getTencentConversationKey(binding);
    if (key !== shownKey) set({ messages: get().messages.filter(hasFailed), history: 'loading' });
    else if (get().history === 'failed') set({ history: 'loading' });
    shownKey = key;
  }

  /** Loads the timeline anew and follows it. Gives back its own end. */
  function load(binding: TencentConversationBinding | null, owner: DirectMessageReceiptOwner) {
    const ids = {
      userId: owner.appUserId,
      conversationId: binding?.businessConversationId,
      peerUserId: binding?.peerUserId,
    };
    let stage = 'start';
    let isCancelled = false;
    let unsubscribe: (() => void) | undefined;

    async function acknowledge(messages: TencentChatMessage[]) {
      if ((await dependencies.acknowledge(messages, owner)) > 0 && !isCancelled) await refresh();
    }

    async function run() {
      log('provider load start', ids);
      stage = 'connecting';
      if (!binding) throw new Error(BINDING_MISMATCH);
      const client = getClient();
      client.registerConversation(binding);
      const [credential] = (await dependencies.createAuth()).credentials;
      if (!credential) throw new Error('TENCENT_CREDENTIAL_REQUIRED');
      if (credential.sdkAppId !== binding.sdkAppId) throw new Error(BINDING_MISMATCH);
      if (isCancelled || dependencies.getSessionKey(owner.appUserId) !== owner.appSessionKey) return;
      await client.connect(credential);
      if (isCancelled) return;
      log('provider connected', ids);

      stage = 'subscribing';
      // A client that has changed its identity has forgotten its bindings.
      client.registerConversation(binding);
      unsubscribe = client.subscribe({
        ...addressOf(binding),
        onMessages(batch) {
          const delivered = convert(batch, binding);
          if (isCancelled || delivered.length === 0) return;
          // What was written before it may still be on its way, or have failed to load.
          set({ messages: mergeDirectMessages(get().messages, delivered) });
          void acknowledge(batch);
        },
        // The network is back a moment before the messages are.
        onConnectionEvent(event) {
          if (isCancelled || event !== 'connected' || get().history !== 'failed') return;
          set({ history: 'loading' });
          loadHistory(client, binding).catch(fail);
        },
      });
      log('provider subscribed', ids);
      await loadHistory(client, binding);
    }

    async function loadHistory(client: ReturnType<typeof getClient>, known: TencentConversationBinding) {
      const key = getTencentConversationKey(known);
      stage = 'fetching_history';
      const [{ messages: served }, { messages: local }] = await Promise.all([
        client.fetchHistory(key, PAGE),
        client.fetchLocalMessages(key, PAGE).catch(() => ({ messages: [] })),
      ]);
      if (isCancelled) return;
      // A text can have arrived although its sending was reported as failed.
      const arrived = convert(served, known).filter(({ id }) =>
        get().messages.some((held) => held.id === id && hasFailed(held)),
      );
      set({
        messages: mergeDirectMessages(convert([...served, ...local], known), get().messages, arrived),
        history: 'loaded',
      });
      log('provider history loaded', { ...ids, served: served.length, local: local.length });
      await acknowledge(served);
    }

    function fail(error: unknown) {
      log('provider load failed', { ...ids, stage, error: toDirectConversationErrorLog(error) });
      if (isCancelled) return;
      set({ history: 'failed' });
      dependencies.onLoadFailed();
    }

    prepareTimeline(binding);
    run().catch(fail);
    return () => {
      isCancelled = true;
      unsubscribe?.();
    };
  }

  async function handOver(own: DirectLocalMessage, binding: TencentConversationBinding | null) {
    const { id, text } = own;
    const { intent } = await dependencies.createIntent({ clientMessageId: id, text });
    if (intent.mode === 'server_batch') {
      const { messages, intentMessages } = get();
      const older = intentMessages.filter((held) => !intent.messages.some((given) => given.id === held.id));
      set({
        messages: messages.filter((held) => held.id !== id),
        intentMessages: [...older, ...intent.messages],
      });
      return;
    }
    if (!binding) throw new Error(BINDING_MISMATCH);
    const sent = await getClient().sendTextMessage({
      ...addressOf(binding),
      text,
      attributes: intent.attributes,
    });
    for (const message of convert([sent], binding)) upsert(id, message);
  }

  async function showFailure(
    own: DirectLocalMessage,
    binding: TencentConversationBinding | null,
    error: unknown,
  ) {
    const { id, text, timestamp } = own;
    const errorCode = getErrorCode(error) ?? undefined;
    upsert(id, { ...own, status: 'failed', errorCode });
    if (errorCode === 'CHAT_INTERACTION_NOT_ALLOWED') void refresh();
    if (!binding || errorCode !== STRANGER_LIMIT) return dependencies.onSendFailed(errorCode);
    // Its bubble says why, and is kept on the device to say so on later visits too.
    await getClient()
      .insertLocalFailedTextMessage({
        ...addressOf(binding),
        clientMessageId: id,
        errorCode,
        text,
        timestamp,
      })
      .catch(() => {});
  }

  /**
   * One at a time. `binding` is null with a master, whose conversation the server keeps by itself. Tells whether the
   * text is out.
   */
  async function send(text: string, binding: TencentConversationBinding | null, contactEstablished: boolean) {
    if (get().isSending) return false;
    const answersStranger = establishesDirectContactAfterSend(contactEstablished, get().messages);
    const id = dependencies.newId();
    const own: DirectLocalMessage = {
      id,
      kind: 'text',
      sender: 'self',
      status: 'sent',
      text,
      timestamp: dependencies.now(),
    };
    set({ isSending: true });
    upsert(id, own);
    try {
      await handOver(own, binding);
      if (answersStranger) set({ hasLocallyEstablishedContact: true });
      // The next text doesn't wait for this.
      void refresh().then((isFresh) => isFresh || dependencies.onLoadFailed());
      return true;
    } catch (error) {
      await showFailure(own, binding, error);
      return false;
    } finally {
      set({ isSending: false });
    }
  }

  return { store, load, send };
}
