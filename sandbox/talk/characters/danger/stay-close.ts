import { isSmallTalk, questionsBefore, type Speech, sayNext, wasSaid } from '../speech';
import { isInDanger } from './hear-danger';

const MESSAGES_AFTERWARDS = 3;

/**
 * Whether one of these messages of one person, the newest last, was said in danger. The next ones still count, whatever
 * they ask: a "not yet" of the cards would weigh too much now.
 */
export const wasInDanger = (written: readonly string[]) =>
  written
    .filter((message, index) => index === written.length - 1 || !isSmallTalk(message))
    .slice(-1 - MESSAGES_AFTERWARDS)
    .some(isInDanger);

export const isSpokenInDanger = (speech: Speech) =>
  wasInDanger([...questionsBefore(speech), speech.question.message]);

export function stayClose(speech: Speech): string {
  const { danger, staysClose } = speech.texts.talk;
  return wasSaid(speech.talk, danger) ? sayNext(speech, staysClose) : danger;
}
