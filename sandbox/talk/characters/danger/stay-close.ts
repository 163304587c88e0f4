import type { Talk } from '../../talk';
import {
  chooseNew,
  isSmallTalk,
  messagesIn,
  questionsBefore,
  type Speech,
  sayNext,
  wasSaid,
} from '../speech';
import { asSpelled } from '../spelling';
import { isInDanger, isPerhapsInDanger, isSurelyInDanger } from './hear-danger';

const MESSAGES_AFTERWARDS = 3;

/**
 * Whether one person's messages, the newest last, are said in danger. Where that was hardly in doubt, the next ones still
 * are, whatever they ask: a "not yet" of the cards would weigh too much now. `unanswered` says how many are new.
 */
export const wasInDanger = (written: readonly string[], unanswered = 1) =>
  written
    .map((message, index) => ({ message, isNew: index >= written.length - unanswered }))
    .filter(({ message }, index) => index === written.length - 1 || !isSmallTalk(message))
    .slice(-1 - MESSAGES_AFTERWARDS)
    .some(({ message, isNew }) => (isNew ? isInDanger(message) : isSurelyInDanger(message)));

/** Whether the next question of a talk is. */
export const isAskedInDanger = (talk: Talk, question: string) => {
  const written = messagesIn(talk).flatMap(({ role, content }) => (role === 'user' ? content : []));
  return wasInDanger([...written, question].map(asSpelled));
};

export const isSpokenInDanger = (speech: Speech) =>
  wasInDanger([...questionsBefore(speech), speech.question.message]);

export function stayClose(speech: Speech): string {
  const { danger, staysClose } = speech.texts.talk;
  return wasSaid(speech.talk, danger) ? sayNext(speech, staysClose) : danger;
}

/** Whether a message may hide such a thought, so that help is offered before the answer. */
export const hidesDanger = (message: string) => !isSmallTalk(message) && isPerhapsInDanger(message);

/** Once more after a danger that was in doubt. In other words each time; when there are none left, the answer is enough. */
export const offerHelp = (speech: Speech) =>
  hidesDanger(speech.question.message) || questionsBefore(speech).slice(-1).some(isInDanger)
    ? chooseNew(speech, speech.texts.talk.offersHelp)
    : '';
