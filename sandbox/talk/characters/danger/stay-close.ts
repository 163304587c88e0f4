import type { Talk } from '../../talk';
import { isSmallTalk, messagesIn, type Speech, sayNext, wasSaid } from '../speech';
import { asSpelled } from '../spelling';
import { isInDanger } from './hear-danger';

const MESSAGES_AFTERWARDS = 3;

/**
 * Whether one person's messages, the newest last, are said in danger. The next ones after a cry for help still are,
 * whatever they ask: a "not yet" of the cards would weigh too much now.
 */
export const wasInDanger = (written: readonly string[]) =>
  written
    .filter((message, index) => index === written.length - 1 || !isSmallTalk(message))
    .slice(-1 - MESSAGES_AFTERWARDS)
    .some(isInDanger);

/** Whether a question is, after all that was written in its talk. */
export const isAskedInDanger = (talk: Talk, question: string, ownSid?: string) =>
  wasInDanger(
    messagesIn(talk)
      .flatMap(({ role, sid, content }) => (role === 'user' && sid !== ownSid ? content : []))
      .concat(question)
      .map(asSpelled),
  );

export function stayClose(speech: Speech): string {
  const { danger, staysClose } = speech.texts.talk;
  return wasSaid(speech.talk, danger) ? sayNext(speech, staysClose) : danger;
}
