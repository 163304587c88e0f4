import { questionsBefore, type Speech, sayNext, wasSaid } from '../speech';
import { isInDanger } from './hear-danger';

const MESSAGES_AFTERWARDS = 3;

/** Also of the next messages, whatever they ask: a "not yet" of the cards would weigh too much now. */
export const isSpokenInDanger = (speech: Speech) =>
  isInDanger(speech.question.message) || questionsBefore(speech).slice(-MESSAGES_AFTERWARDS).some(isInDanger);

export function stayClose(speech: Speech): string {
  const { danger, staysClose } = speech.texts.talk;
  return wasSaid(speech.talk, danger) ? sayNext(speech, staysClose) : danger;
}
