/*
 * Plays out the answer to a turn as events in the turn's log, while the message in the timeline
 * grows along with them. The whole answer is known before the first event; the pauses in `speak`
 * only pace it. A turn may be cancelled during a pause, so the status is looked at after each one.
 * Completing, failing and cancelling all go through `settle` before the log ends, whereas an
 * unknown outcome stays unsettled until `recoverTurn` completes it.
 */
import { randomUUID } from 'node:crypto';
import type {
  ChatDialogueErrorCode,
  ChatDialogueMessage,
  ChatRoleRecommendation,
} from '@orlavo/shared-types/chat';
import { splitWords } from '../languages';
import type { Store } from '../store';
import type { Answer } from './characters/answer';
import type { Question } from './characters/speech';
import { thinkOfAnswer } from './characters/think-of-answer';
import { describeError } from './refusal';
import { type AnswerScript, takeAnswerScript } from './scripts';
import { addToTimeline, changeTalk, type Talk, type Turn } from './talk';

const HEARTBEAT_MS = 10_000;
const STAGE_MS = 450;
const THOUGHT_MS = 60;
const WORD_MS = 28;

/** Lets the current character answer, in their own time. */
export async function answer(store: Store, talk: Talk, turn: Turn, question: Question) {
  try {
    await speak(talk, turn, thinkOfAnswer(store, talk, question), takeAnswerScript(store));
  } catch (error) {
    console.error(error);
    fail(talk, turn, 'LLM_FAILED');
  }
}

/** Speaks word by word, whether or not anybody listens. */
async function speak(talk: Talk, turn: Turn, answer: Answer, script: AnswerScript) {
  const { execution, log } = turn;
  const message = answerIn(talk, turn);
  // The turn keeps the whole text even if only part of it is spoken, since `recoverTurn` needs it
  // later.
  turn.answer = { ...answer, text: script.text ?? answer.text };
  const { text, thinking, sources, language } = turn.answer;
  const words = script.pieceLength ? splitEvenly(text, script.pieceLength) : splitWords(text, language);
  // Any scripted end cuts the answer to its first half, rounded up: of 7 words, 4 are spoken.
  const spoken = script.end ? words.slice(0, Math.ceil(words.length / 2)) : words;
  // Sleeps in slices of at most HEARTBEAT_MS with a heartbeat between them, and tells whether the
  // turn is still running. A pause of 25,000 ms is 10,000, a heartbeat, 10,000, a heartbeat, then
  // 5,000.
  const isRunningAfter = async (ms: number) => {
    for (let left = ms; left > 0 && execution.status === 'running'; left -= HEARTBEAT_MS) {
      await talk.clock.sleep(Math.min(left, HEARTBEAT_MS));
      if (left > HEARTBEAT_MS) log.add({ event: 'heartbeat', data: { at: talk.clock.iso() } });
    }
    return execution.status === 'running';
  };

  for (const stage of answer.stages) {
    log.add({ event: 'status', data: { stage } });
    if (!(await isRunningAfter(STAGE_MS))) return;
  }
  for (const content of splitWords(thinking, language)) {
    log.add({ event: 'thinking', data: { content } });
    if (!(await isRunningAfter(THOUGHT_MS))) return;
  }
  // Kept in the message only once all of it was told; a turn cancelled while thinking has none.
  if (thinking) message.thinking = thinking;
  if (sources.length) {
    message.sources = sources;
    log.add({ event: 'sources', data: { sources } });
  }
  for (const content of spoken) {
    message.content += content;
    log.add({ event: 'text', data: { content } });
    if (!(await isRunningAfter(script.paceMs ?? WORD_MS))) return;
  }
  await script.until;
  // The script may have held the answer here for long, and a cancelled turn is already settled.
  if (execution.status === 'running') finish(talk, turn, script.end);
}

/** The whole answer, without the waiting. */
export function answerAtOnce(store: Store, talk: Talk, turn: Turn, question: Question) {
  // `complete` takes text, thinking and candidates from `turn.answer`, so this has to be set
  // first.
  turn.answer = thinkOfAnswer(store, talk, question);
  complete(talk, turn);
}

function finish(talk: Talk, turn: Turn, end: AnswerScript['end']) {
  const { execution, log } = turn;
  switch (end) {
    case undefined:
    case 'length':
      return complete(talk, turn, end);
    case 'unknown':
    case 'payment':
      // No `settle` here: the message keeps the spoken half, and the log ends without a completion
      // or an error.
      Object.assign(execution, { status: 'unknown', paymentRequired: end === 'payment' });
      changeTalk(talk);
      return log.end();
    default:
      // Whatever else a script can name as its end is an error code, and the turn fails with it.
      return fail(talk, turn, end);
  }
}

function complete(talk: Talk, turn: Turn, end?: 'length') {
  const { execution, log, answer } = turn;
  const { candidates = [], thinking = '' } = answer ?? {};
  const message = answerIn(talk, turn);
  // A cut answer keeps what was spoken. Otherwise the full text replaces it, which is how a
  // recovered turn gets from 4 words to all 7, and how `answerAtOnce` gets any text.
  if (!end) message.content = answer?.text ?? message.content;
  const outcome = end
    ? ({ status: 'incomplete', finishReason: 'length', errorCode: 'OUTPUT_LIMIT_REACHED' } as const)
    : ({ status: 'completed', finishReason: 'stop' } as const);
  const recommendation: ChatRoleRecommendation | false = candidates.length > 0 && {
    id: randomUUID(),
    conversationId: talk.conversation.id,
    sourceRoleId: execution.authorRoleId,
    anchorMessageId: message.id,
    originTurnId: execution.sid,
    candidates,
    status: 'available',
  };
  if (recommendation) {
    const { recommendations } = talk.conversation;
    // Only the newest recommendation stays available.
    for (const earlier of recommendations) earlier.status = 'expired';
    recommendations.push(recommendation);
    addToTimeline(talk, { kind: 'recommendation', id: recommendation.id, recommendation });
  }
  // Comes after the recommendation was added, so that the change of the talk made in `settle`
  // covers both.
  settle(talk, turn, outcome);
  // The client may send the next question at once, with the revision of this record.
  log.add({ event: 'conversation' });
  if (recommendation) log.add({ event: 'recommendations', data: { recommendation } });
  log.add({
    event: 'completion',
    data: { fullText: message.content, ...(thinking && { fullThinking: thinking }), ...outcome },
  });
  log.add({ event: 'done' });
  log.end();
}

function fail(talk: Talk, turn: Turn, errorCode: ChatDialogueErrorCode) {
  settle(talk, turn, { status: 'failed', errorCode });
  turn.log.add({ event: 'error', data: describeError(errorCode) });
  turn.log.end();
}

/**
 * Doesn't look at the status itself: whether the turn is still busy is for the caller to ask.
 * `speak` notices after its current sleep and stops.
 */
export function cancelTurn(talk: Talk, turn: Turn) {
  settle(talk, turn, { status: 'cancelled' });
  turn.log.add({ event: 'error', data: describeError('CANCELLED') });
  turn.log.end();
}

/** Finishes an answer whose outcome was unsure. */
export function recoverTurn(talk: Talk, turn: Turn) {
  if (turn.execution.status === 'unknown') complete(talk, turn);
}

type Outcome = Pick<ChatDialogueMessage, 'finishReason' | 'errorCode'> & {
  status: 'completed' | 'incomplete' | 'failed' | 'cancelled';
};

/**
 * Writes the outcome to the execution and to its message, so that the two agree. It also takes
 * back a demand for payment, and tells a handoff how its reply ended if this turn is that reply.
 */
function settle(talk: Talk, turn: Turn, outcome: Outcome) {
  const { execution } = turn;
  Object.assign(execution, outcome, {
    canRegenerate: outcome.status !== 'completed',
    paymentRequired: false,
  });
  Object.assign(answerIn(talk, turn), outcome);
  const { handoff } = talk.conversation;
  if (handoff?.replySid === execution.sid) handoff.replyStatus = outcome.status;
  changeTalk(talk);
}

/**
 * The cast hides a missing message, so the message must be in the timeline before the answer
 * begins.
 */
const answerIn = ({ timeline }: Talk, { execution }: Turn) =>
  timeline.find(({ id }) => id === execution.messageId) as ChatDialogueMessage;

/**
 * The last piece may be shorter: 10 characters by 4 give pieces of 4, 4 and 2. An empty text gives
 * none.
 */
const splitEvenly = (text: string, length: number) =>
  Array.from({ length: Math.ceil(text.length / length) }, (_, index) =>
    text.slice(index * length, (index + 1) * length),
  );
