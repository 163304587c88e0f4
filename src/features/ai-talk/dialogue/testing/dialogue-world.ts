/*
 * Opens a dialogue session on a scripted service, so that a test decides what the server answers
 * and when. State reads give copies of `server.state`, the other plain calls fail until a test
 * gives them an answer, and every stream that the session starts lands in `messages` or
 * `handoffs`, where the test feeds and ends it. Pending work is run by advancing vitest's fake
 * timers, so a test must turn those on before it creates a world.
 */
import type { ChatDialogueSendInput, ChatDialogueSseEvent } from '@orlavo/shared-types/chat';
import { QueryClient } from '@tanstack/react-query';
import { vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { ChatDialogueError } from '../chat-dialogue-error';
import type { ChatDialogueState } from '../server/chat-dialogue.service';
import type { StreamOptions } from '../server/create-dialogue-stream';
import { newComposerDraft } from '../session/composer';
import type { ConversationService } from '../session/conversation-service';
import { createDialogueSession } from '../session/create-dialogue-session';
import { aConversation, aState, CONVERSATION_ID, uuid } from './records';

/**
 * Picks the member with this name out of the event union, so that `send` checks the data against
 * its own event.
 */
type EventData<Name> = Extract<ChatDialogueSseEvent, { event: Name }>['data'];

/** A stream as the server's side of it: the test says what arrives and how it ends. */
function createScriptedStream<Request extends { sid?: string }>(
  request: Request,
  { signal, onEvent }: StreamOptions,
) {
  // Holds the place until the Promise below puts in the real function. It does so at once, before
  // anyone can abort or end the stream.
  let finish = (_failure?: Error) => {};
  const whole = new Promise<void>((resolve, reject) => {
    // A promise settles only once, so an `end()` after an abort changes nothing, and neither does
    // an abort after `end()`.
    finish = (failure) => (failure ? reject(failure) : resolve());
  });
  signal.addEventListener('abort', () => finish(new ChatDialogueError('CANCELLED')));
  // Streams whose request has no sid all share uuid(77); tests that need to tell them apart must
  // go by the stream object.
  const sid = request.sid ?? uuid(77);
  const stream = {
    request,
    signal,
    whole,
    // Given data wins over the default ids, so a test can also send an event for another
    // conversation or turn. The cast lets partial data through: fields left out are missing at run
    // time.
    send<Name extends ChatDialogueSseEvent['event']>(event: Name, data: Partial<EventData<Name>> = {}) {
      onEvent({ event, data: { conversationId: CONVERSATION_ID, sid, ...data } } as ChatDialogueSseEvent);
    },
    // Revision 2 is one above the default of `aConversation`, as if the server had moved on by
    // taking the message.
    accept(data: Partial<EventData<'conversation'>> = {}) {
      stream.send('conversation', {
        conversation: aConversation({ revision: 2 }),
        messageId: `answer-${sid}`,
        analysisId: null,
        authorRoleId: 'bazi',
        turnSequence: 1,
        ...data,
      });
    },
    // Only sends the event. `whole` stays open until the test calls `end()`.
    complete(fullText: string) {
      stream.send('completion', { fullText, status: 'completed', finishReason: 'stop' });
    },
    // Resolves `whole`, or rejects it with the failure, then waits so that the session has reacted
    // before the test looks.
    async end(failure?: Error) {
      finish(failure);
      await settle();
    },
  };
  return stream;
}

/** Lets everything happen that needs no time. */
export const settle = () => vi.advanceTimersByTimeAsync(0);

/**
 * The class is created without arguments and gets the code under `data`. Pass a class of its own
 * where the code under test tells errors apart by type.
 */
export const refused = (errorCode: string, Failure: new (...args: never[]) => Error = Error) =>
  Object.assign(new Failure(), { data: { errorCode } });

/** An open conversation with a server that the test plays. */
export async function createDialogueWorld(state: Partial<ChatDialogueState> = {}) {
  // An object around the state, so that a test can replace `server.state` and the next read sees
  // it.
  const server = { state: aState(state) };
  const messages: ReturnType<typeof createScriptedStream<ChatDialogueSendInput>>[] = [];
  const handoffs: ReturnType<typeof createScriptedStream>[] = [];
  const unanswered = async () => {
    throw new Error('Network Error');
  };

  // Each state read is a fresh clone. What the session holds therefore doesn't change along with
  // `server.state`, and equal states never arrive as the same object.
  const service = {
    getState: vi.fn<ConversationService['getState']>(async () => structuredClone(server.state)),
    createAnalysis: vi.fn<ConversationService['createAnalysis']>(unanswered),
    getAnalysis: vi.fn<ConversationService['getAnalysis']>(unanswered),
    drawAnalysis: vi.fn<ConversationService['drawAnalysis']>(unanswered),
    confirmAnalysis: vi.fn<ConversationService['confirmAnalysis']>(unanswered),
    cancelAnalysis: vi.fn<ConversationService['cancelAnalysis']>(unanswered),
    getExecution: vi.fn<ConversationService['getExecution']>(unanswered),
    recoverExecution: vi.fn<ConversationService['recoverExecution']>(unanswered),
    cancelExecution: vi.fn<ConversationService['cancelExecution']>(unanswered),
    streamMessage: vi.fn<ConversationService['streamMessage']>((request, options) => {
      const stream = createScriptedStream(request, options);
      messages.push(stream);
      return stream.whole;
    }),
    streamHandoff: vi.fn<ConversationService['streamHandoff']>((request, options) => {
      const stream = createScriptedStream(request as { sid?: string }, options);
      handoffs.push(stream);
      return stream.whole;
    }),
  };

  // The first id is uuid(101), clear of uuid(1) for the conversation and uuid(77) for streams
  // without a sid.
  let idCount = 100;
  const reportCompletion = vi.fn();
  const onConversation = vi.fn();
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const session = createDialogueSession({
    conversationId: CONVERSATION_ID,
    userId: 'lin',
    getSettings: () => ({ locale: 'en', deepThinking: false, onConversation }),
    draft: newComposerDraft(),
    service,
    queryClient,
    clock: systemClock,
    newId: () => {
      idCount += 1;
      return uuid(idCount);
    },
    // The owner matches `userId` and stays current, so no sign-in change comes in between.
    captureAuthGeneration: () => ({ ownerUserId: 'lin', isCurrent: () => true }),
    createCompletionTracker: () => reportCompletion,
  });
  // `open()` returns the function that closes the session. Settling here finishes whatever opening
  // starts without a delay.
  const close = session.open();
  await settle();

  return {
    server,
    service,
    messages,
    handoffs,
    reportCompletion,
    close,
    // A getter, so each read gives the present view. A view taken out of the world once stays as
    // it was.
    get view() {
      return session.getView();
    },
    /** The bubbles as their texts and how they stand. */
    get bubbles() {
      return session
        .getView()
        .liveMessages.get()
        .map(({ text, status }) => [text, status]);
    },
    /** Types into the composer and sends it. */
    async ask(question: string) {
      // The view is fetched again for sending, because typing may have put a new one in its place.
      session.getView().setInputValue(question);
      session.getView().sendMessage();
      await settle();
      // Simply the newest message stream, so the question must have started one by now.
      return messages.at(-1) as (typeof messages)[number];
    },
  };
}

export type DialogueWorld = Awaited<ReturnType<typeof createDialogueWorld>>;
