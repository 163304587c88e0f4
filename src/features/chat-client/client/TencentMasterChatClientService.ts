/*
 * Carries out one user's chat requests through a messaging link and maps the native messages that
 * come back. An id is resolved first: a group's id goes through as it is, any other must be a key
 * registered in the `bindings` map. The binding gives the peer to address and the test that picks
 * one conversation's messages out of the native one, which several keys can share. Live events go
 * from the link to the delivery, which is handed the same map. So register before reading or
 * sending, and again once the map is cleared.
 */
import { tencentDirectMessageAttributesSchema } from '@orlavo/shared-types/direct-message';
import { IM_CODE, type ImHistoryPage, type TencentNativeMessage } from '@orlavo/shared-types/im';
import {
  MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY,
  type MasterChatCredential,
  masterChatMessageContextSchema,
  TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY,
  tencentMasterChatMessageBindingSchema,
} from '@orlavo/shared-types/master-chat';
import { isRecord } from '@/core/is-record';
import { newUuid } from '@/platform/ids';
import {
  type Attributes,
  DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY,
  readDirectAttributes,
  SUPPRESS_PUSH_ATTRIBUTE_KEY,
} from './attributes';
import { mapMessage } from './chat-message';
import type {
  ClientDependencies,
  ConversationAddress,
  ConversationSubscription,
  ConversationType,
  FailedText,
  IncomingSubscription,
  PageRequest,
  ResolvedConversation,
  TextDraft,
} from './client-types';
import { getTencentConversationKey, type TencentConversationBinding } from './conversation-key';
import { createDelivery, type Delivery } from './create-delivery';
import { createMessagingLink, type MessagingLink } from './create-messaging-link';
import { isUnread, NATIVE_PAGE_SIZE, previewOf, scanHistory } from './history';
import { belongsTo, namesDirectBinding } from './membership';

/**
 * Makes a `catch` handler that swallows one code and rethrows anything else, including a rejection
 * that is no record at all.
 */
const tolerate = (code: number) => (error: unknown) => {
  if (!isRecord(error) || error.code !== code) throw error;
};

/**
 * The binding is spread last, so it replaces one that the caller's attributes already hold. An
 * undefined `clientMessageId` gets a new id, and a binding that breaks the schema throws before
 * anything is sent.
 */
function paidAttributes(
  binding: TencentConversationBinding,
  attributes: Attributes,
  clientMessageId = newUuid(),
) {
  const named = tencentMasterChatMessageBindingSchema.parse({
    version: 1,
    sessionId: binding.businessConversationId,
    generation: binding.generation,
    clientMessageId,
  });
  return { ...attributes, [TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY]: named };
}

/**
 * One user's client for all chats: consultations and direct messages by their conversation keys, groups by
 * their ids. Its errors carry their code as their message.
 */
export class TencentMasterChatClientService {
  private readonly bindings = new Map<string, TencentConversationBinding>();
  private readonly link: MessagingLink;
  private readonly delivery: Delivery;

  constructor(dependencies: ClientDependencies) {
    // These callbacks look up `this.delivery` when they run, which is why the link can be created
    // before the delivery exists.
    this.link = createMessagingLink(dependencies, {
      onEvent: (event) => this.delivery.receive(event),
      onIdentityEnded: () => this.delivery.dropPending(),
      onIdentityReplaced: () => this.forgetConversations(),
    });
    // The map object itself is handed over: replacing it here, instead of clearing it, would leave
    // the delivery with the old one.
    this.delivery = createDelivery({
      bindings: this.bindings,
      getCredentials: () => this.link.credentials,
      register: (binding) => void this.registerConversation(binding),
      isOpen: this.link.isOpen,
      resolvePaidBinding: dependencies.resolvePaidBinding,
    });
  }

  /** The messaging app that the client is in, or on its way into. */
  get sdkAppId(): number | undefined {
    return this.link.credentials?.sdkAppId;
  }

  /**
   * Registering an equal binding again gives the same key and replaces the entry. Another
   * generation of the same consultation makes another key, and the older entry stays beside it.
   */
  registerConversation(binding: TencentConversationBinding) {
    const key = getTencentConversationKey(binding);
    this.bindings.set(key, binding);
    return key;
  }

  /**
   * Finds the native address behind an id, and throws for a key that isn't registered. A missing
   * type, "peer" and "chat" are treated alike.
   */
  private conversation(id: string, type?: ConversationType): ResolvedConversation {
    if (type === 'group') return { conversationId: id, conversationType: 'group', binding: null };
    if (type === 'chatroom') throw new Error('TENCENT_CONSULTATION_CHATROOM_UNSUPPORTED');
    const binding = this.bindings.get(id);
    if (!binding) throw new Error('TENCENT_CONVERSATION_BINDING_REQUIRED');
    // Without credentials there is no app to compare with, so the check passes. Once the client is
    // in app 8, a key made for app 7 is refused.
    if (this.sdkAppId !== undefined && this.sdkAppId !== binding.sdkAppId)
      throw new Error('TENCENT_CONVERSATION_BINDING_MISMATCH');
    // The native id is the peer's alone, so two consultations with the same person resolve to the
    // same one. Callers need `binding` to tell them apart.
    return { conversationId: binding.peerUserId, conversationType: 'chat', binding };
  }

  private forgetConversations() {
    this.delivery.forgetSubscribers();
    this.bindings.clear();
  }

  /** For the same identity it is a renewal, and keeps the bindings and subscriptions. */
  connect(credentials: MasterChatCredential): Promise<void> {
    return this.link.connect(credentials);
  }

  /**
   * Unlike a renewal, this empties the bindings: after connecting again, conversations must be
   * registered anew before their keys work.
   */
  async disconnect() {
    this.link.disconnect();
    this.forgetConversations();
  }

  async isConnected() {
    return this.link.isConnected();
  }

  /**
   * Being a member already counts as joined, so a join can be repeated. Other failures still
   * reject.
   */
  async joinGroup(groupId: string) {
    await this.link.call('joinGroup', { groupId }).catch(tolerate(IM_CODE.alreadyInGroup));
  }

  async quitGroup(groupId: string) {
    await this.link.call('quitGroup', { groupId }).catch(tolerate(IM_CODE.notInGroup));
  }

  fetchHistory(conversationId: string, request: PageRequest) {
    return this.history(conversationId, request, false);
  }

  fetchLocalMessages(conversationId: string, request: PageRequest) {
    return this.history(conversationId, request, true);
  }

  /**
   * Messages are mapped under the id that was asked for, since the native one would name just the
   * peer.
   */
  private async history(conversationId: string, request: PageRequest, local: boolean) {
    const { cursor, messages } = await this.readHistory(conversationId, request, local);
    return { cursor, messages: messages.map((message) => mapMessage(message, conversationId)) };
  }

  /**
   * A group's page comes back as the link gives it. For a binding, native pages are scanned and
   * filtered, so `pageSize` counts the messages kept and not the messages read.
   */
  private async readHistory(id: string, request: PageRequest, local: boolean, readAll = false) {
    const { binding, ...native } = this.conversation(id, request.conversationType);
    const { cursor = null, pageSize } = request;
    const readPage = (from: string | null, limit = NATIVE_PAGE_SIZE) =>
      this.link.call<ImHistoryPage>('history', { ...native, cursor: from, limit, local });
    if (!binding) return readPage(cursor, pageSize);
    // The user id is looked up for each message, not captured when the scan begins.
    const keeps = (message: TencentNativeMessage) =>
      belongsTo(message, binding, this.link.credentials?.userId);
    return scanHistory({ readPage, keeps, cursor, limit: readAll ? Number.POSITIVE_INFINITY : pageSize });
  }

  /**
   * Passes no conversation type, so it takes registered keys and not group ids. The page size has
   * no effect on them, because `readAll` lifts the limit.
   */
  private async readEverything(key: string, local: boolean) {
    return (await this.readHistory(key, { pageSize: NATIVE_PAGE_SIZE }, local, true)).messages;
  }

  /** Keeps a message that was never sent in this device's history. */
  async insertLocalFailedTextMessage(failed: FailedText) {
    const { conversationId, text, clientMessageId, errorCode, timestamp = Date.now() } = failed;
    const { binding, ...native } = this.conversation(conversationId, failed.conversationType);
    let attributes: Attributes = {
      [MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY]: true,
      [MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY]: clientMessageId,
      [MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY]: errorCode,
    };
    // The failure mark and the binding get the same client message id, so both name the same
    // attempt.
    if (binding?.domain === 'paid') attributes = paidAttributes(binding, attributes, clientMessageId);
    // The failure attributes alone don't say which direct conversation the message belongs to, so
    // its key is stored with them.
    if (binding?.domain === 'direct') attributes[DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY] = conversationId;
    const params = { ...native, text, clientMessageId, timestamp, attributes };
    return mapMessage(await this.link.call('insertFailed', params), conversationId);
  }

  /**
   * Previews come in the order of the keys. One key that can't be read rejects the whole batch.
   */
  fetchLocalConversationPreviews(keys: string[]) {
    return Promise.all(keys.map(async (key) => previewOf(key, await this.readEverything(key, true))));
  }

  /** What the service's history brings stays on the device, and the previews are made of that. */
  async syncConversationPreviewsFromServer(keys: string[]) {
    // The messages are dropped here, but the wait matters: a local read begun earlier would miss
    // what is still being fetched.
    await Promise.all(keys.map((key) => this.readEverything(key, false)));
    return this.fetchLocalConversationPreviews(keys);
  }

  fetchConversationPreviews(keys: string[]) {
    return this.syncConversationPreviewsFromServer(keys);
  }

  /**
   * Counts what the device already holds, without asking the service. A key listed twice is
   * counted twice.
   */
  async fetchConversationUnreadCount(keys: string[]) {
    const previews = await this.fetchLocalConversationPreviews(keys);
    return previews.reduce((sum, { unreadCount }) => sum + unreadCount, 0);
  }

  async markConversationAsRead(conversationId: string, conversationType?: ConversationType) {
    const { binding, ...native } = this.conversation(conversationId, conversationType);
    // A group has its native conversation to itself, so it can be marked as a whole.
    if (!binding) return void (await this.link.call('markRead', native));
    // Marking the whole native conversation would also mark what the same person wrote under other
    // keys, so the unread messages of this key are named one by one. With none, no call is made.
    const unread = (await this.readEverything(conversationId, true)).filter(isUnread);
    const messageIds = unread.map(({ sdkMessageId }) => sdkMessageId);
    if (messageIds.length > 0) await this.link.call('markMessagesRead', { ...native, messageIds });
  }

  async sendTextMessage(draft: TextDraft) {
    const { conversationId, conversationType, text, context, clientMessageId } = draft;
    const { binding, ...native } = this.conversation(conversationId, conversationType);
    // Copied because the context is written into it below, and the caller's draft must stay as it
    // was.
    let attributes = { ...draft.attributes };
    if (binding?.domain === 'paid') attributes = paidAttributes(binding, attributes, clientMessageId);
    // A direct message has to bring its own attributes: `parse` throws if they are missing or
    // malformed, and well-formed ones that name another conversation are refused here.
    if (
      binding?.domain === 'direct' &&
      !namesDirectBinding(tencentDirectMessageAttributesSchema.parse(attributes), binding)
    ) {
      throw new Error('TENCENT_CONVERSATION_BINDING_MISMATCH');
    }
    // The context is checked, then stored as a JSON string, a form that `readContext` turns back
    // into an object.
    if (context) {
      attributes[MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY] = JSON.stringify(
        masterChatMessageContextSchema.parse(context),
      );
    }
    // The flag has to be exactly `true`. Attributes that read as a direct message's suppress the
    // push even without it.
    const suppressPush =
      attributes[SUPPRESS_PUSH_ATTRIBUTE_KEY] === true || !!readDirectAttributes(attributes);
    return mapMessage(
      await this.link.call('sendText', { ...native, text, attributes, suppressPush }),
      conversationId,
    );
  }

  async sendImageMessage({ conversationId, conversationType, uri }: ConversationAddress & { uri: string }) {
    // A missing type is refused too, although elsewhere it stands for a conversation between two
    // people.
    if (conversationType !== 'group') throw new Error('TENCENT_CONSULTATION_IMAGE_UNSUPPORTED');
    return mapMessage(
      await this.link.call('sendImage', { conversationId, conversationType, path: uri }),
      conversationId,
    );
  }

  async sendTypingSignal({ conversationId, conversationType }: ConversationAddress) {
    const { binding, ...native } = this.conversation(conversationId, conversationType);
    if (binding?.domain === 'direct') throw new Error('TENCENT_DIRECT_TYPING_UNSUPPORTED');
    // Names the consultation, as the peer's id alone could mean several. For a group this is null,
    // and spreading null adds nothing.
    const named = binding && { attributes: paidAttributes(binding, {}) };
    await this.link.call('typing', { ...native, typing: true, ...named });
  }

  async translateTextMessage(
    request: Partial<ConversationAddress> & { text: string; targetLanguageCode: string; messageId?: string },
  ) {
    const { text, targetLanguageCode } = request;
    // "zh-CN" and "zh-Hans" are sent as "zh", while "zh-Hant" or "en" goes unchanged. The result
    // carries the code that the caller gave.
    const targetLanguage = ['zh-Hans', 'zh-CN'].includes(targetLanguageCode) ? 'zh' : targetLanguageCode;
    const result = await this.link.call<{ translatedText: string }>('translate', {
      text: text.trim(),
      targetLanguage,
    });
    return { ...result, targetLanguageCode };
  }

  subscribe(subscription: ConversationSubscription): () => void {
    // Called for its errors alone: an unknown key fails at once instead of leaving a subscription
    // that hears nothing.
    this.conversation(subscription.conversationId, subscription.conversationType);
    return this.delivery.subscribe(subscription);
  }

  subscribeToIncomingMessages(subscription: IncomingSubscription): () => void {
    return this.delivery.subscribeToIncomingMessages(subscription);
  }
}
