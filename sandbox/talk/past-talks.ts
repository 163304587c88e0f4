/*
 * Fills the sandbox with finished conversations. recallTalk leads a talk through the same
 * takeQuestion as a live one, then sets its dates back; recallPastTalks does this for the seeded
 * people, once for each person and store.
 */
import { randomUUID } from 'node:crypto';
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { AppLocale } from '@orlavo/shared-types/common';
import { DAY_MS } from '../clock';
import type { Person } from '../people/person';
import { CHEN, LIN } from '../people/seed';
import { type Store, shelf } from '../store';
import { answerAtOnce } from './answers';
import { LANGUAGES } from './characters/languages';
import { takeQuestion } from './questions';
import { startTalk, type Talk } from './talk';

interface PastTalk {
  roleId: ChatRoleId;
  questions: string[];
  daysAgo?: number;
  readOnly?: boolean;
  locale?: AppLocale;
}

/** A talk as if it had been led before. */
export function recallTalk(
  store: Store,
  person: Person,
  { roleId, questions, daysAgo = 0, readOnly, locale = 'en' }: PastTalk,
) {
  const talk = startTalk(store, person, { conversationId: randomUUID(), initialRoleId: roleId, locale });
  for (const message of questions) {
    // The revision is read anew in each round, because every question taken in raises it and
    // takeQuestion refuses an outdated one.
    const question = {
      sid: randomUUID(),
      expectedRevision: talk.conversation.revision,
      message,
      locale,
      timeZone: 'UTC',
      analysisId: null,
      deepThinking: false,
    } as const;
    // Nothing is awaited here, so the turn has to be over when answerAtOnce returns; otherwise the
    // next question would be refused as EXECUTION_IN_PROGRESS.
    answerAtOnce(store, talk, takeQuestion(talk, question), question);
  }
  // Has to follow the questions, since each of them sets lastActivityAt to the present.
  moveBack(talk, daysAgo);
  // Set last, because a read-only talk refuses questions.
  talk.conversation.readOnly = Boolean(readOnly);
  return talk;
}

function moveBack({ conversation, timeline, clock }: Talk, days: number) {
  const then = clock.iso(-days * DAY_MS);
  Object.assign(conversation, { createdAt: then, lastActivityAt: then });
  for (const item of timeline) item.createdAt = then;
}

type Memory = Omit<PastTalk, 'questions'> & { asked: number[] };

/** By the numbers of the questions that each character proposes. */
const LINS_TALKS: Memory[] = [
  { roleId: 'vedic', asked: [0], daysAgo: 90, readOnly: true },
  { roleId: 'zodiac', asked: Array.from({ length: 25 }, (_, index) => index), daysAgo: 12 },
  { roleId: 'tarot', asked: [1], daysAgo: 9 },
  { roleId: 'bazi', asked: [0, 2], daysAgo: 5 },
  { roleId: 'orlavo', asked: [1, 3], daysAgo: 2 },
];

const recalled = shelf(() => new Set<string>());

/** What the people of the sandbox have talked about: Lin in the language in which she first looks for it. */
export function recallPastTalks(store: Store, person: Person, locale: AppLocale) {
  const { size } = store.get(recalled);
  // Adding an id that is already there leaves the size as it was, so a second call for the same
  // person stops here, even with another locale.
  if (store.get(recalled).add(person.id).size === size) return;
  if (person.id === CHEN.id)
    recallTalk(store, person, { roleId: 'orlavo', questions: ['最近总是睡不好'], daysAgo: 3 });
  if (person.id !== LIN.id) return;
  for (const { asked, ...talk } of LINS_TALKS) {
    const proposed = LANGUAGES[locale].characters[talk.roleId].questions;
    // Numbers beyond the list start over: with four proposed questions, number 5 gives the one at
    // index 1.
    const questions = asked.map((number) => proposed[number % proposed.length] ?? '');
    recallTalk(store, person, { ...talk, questions, locale });
  }
}
