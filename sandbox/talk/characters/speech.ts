import type { ChatDialogueSendRequest, ChatRoleId } from '@orlavo/shared-types/chat';
import { stableHash } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { DAY_MS } from '../../clock';
import type { raisesToday } from '../../fortune-tasks/tasks';
import type { Talk } from '../talk';
import { fill } from './describe';
import { hearTone } from './hearing';
import type { Language, Subject } from './language';
import { spellOut } from './spelling';

const QUOTE_LENGTH = 60;

export type Question = Pick<ChatDialogueSendRequest, 'sid' | 'message' | 'analysisId' | 'locale'> &
  Partial<Pick<ChatDialogueSendRequest, 'deepThinking' | 'timeZone'>>;

export interface Speech {
  talk: Talk;
  question: Question;
  language: TranslationLanguage;
  texts: Language;
  name: string;
  subject: Subject;
  /** What the asker's scores have gained today. */
  raises: ReturnType<typeof raisesToday>;
  /** What stands between two sentences. */
  join: string;
}

/** Whose craft a chart is read by: beside cards that lie there, no other card is drawn. */
export const craftIn = ({ talk, question }: Speech): ChatRoleId =>
  question.analysisId && talk.activeAnalysis?.reading ? 'orlavo' : talk.conversation.currentRoleId;

export const messagesIn = ({ timeline }: Talk) =>
  timeline.flatMap((item) => (item.kind === 'message' ? item : []));
export const isSmallTalk = (message: string) => ['hello', 'thanks', 'nod'].includes(hearTone(message));
/** What the person has asked in this talk until now, without the "hello" and "ok" in between. */
export const questionsBefore = ({ talk, question, language }: Speech) =>
  messagesIn(talk)
    .filter(({ role, sid }) => role === 'user' && sid !== question.sid)
    .map(({ content }) => spellOut(content, language))
    .filter((content) => !isSmallTalk(content));
export const wasSaid = (talk: Talk, line: string) =>
  messagesIn(talk).some(({ role, content }) => role === 'assistant' && content.includes(line));

/** A line that hasn't been said in this talk, if there is one left: another for another person, and on another day. */
export function chooseNew({ talk, question, name }: Speech, lines: readonly string[]): string {
  const fresh = lines.map((line) => fill(line, { name })).filter((line) => !wasSaid(talk, line));
  const today = Math.floor(talk.clock.now() / DAY_MS);
  const start = today + stableHash(talk.ownerId) + question.message.length;
  return fresh[(start + messagesIn(talk).length) % fresh.length] ?? '';
}

/** The same where something has to be said: once all lines have been, the one comes back that wasn't heard for longest. */
export function sayNext(speech: Speech, lines: readonly string[]): string {
  const saidAt = (line: string) =>
    messagesIn(speech.talk).findLastIndex(
      ({ role, content }) => role === 'assistant' && content.includes(line),
    );
  const known = lines.map((line) => fill(line, { name: speech.name }));
  return chooseNew(speech, lines) || (known.sort((one, other) => saidAt(one) - saidAt(other))[0] ?? '');
}

export function shorten(text: string): string {
  const letters = [...text];
  return letters.length > QUOTE_LENGTH ? `${letters.slice(0, QUOTE_LENGTH - 1).join('')}…` : text;
}

/** Takes up an earlier question, but not twice in the same words. */
export function quoteOnce(talk: Talk, line: string, quote: string): string {
  const frame = line.split('{{quote}}').reduce((one, other) => (one.length > other.length ? one : other));
  return wasSaid(talk, frame) ? '' : fill(line, { quote: shorten(quote) });
}
