import { randomUUID } from 'node:crypto';
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { DAY_MS } from '../clock';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import { CHEN, LIN } from '../people/seed';
import type { Store } from '../store';
import { answerAtOnce } from './answers';
import { LANGUAGES } from './characters/languages';
import { takeQuestion } from './questions';
import { startTalk, type Talk } from './talk';

interface PastTalk {
  roleId: ChatRoleId;
  questions: string[];
  daysAgo?: number;
  readOnly?: boolean;
}

/** A talk as if it had been led before. */
export function recallTalk(
  store: Store,
  person: Person,
  { roleId, questions, daysAgo = 0, readOnly }: PastTalk,
) {
  const locale = 'en';
  const talk = startTalk(store, person, { conversationId: randomUUID(), initialRoleId: roleId, locale });
  for (const message of questions) {
    const question = {
      sid: randomUUID(),
      expectedRevision: talk.conversation.revision,
      message,
      locale,
      timeZone: 'UTC',
      analysisId: null,
      deepThinking: false,
    } as const;
    answerAtOnce(store, talk, takeQuestion(talk, question), question);
  }
  moveBack(talk, daysAgo);
  talk.conversation.readOnly = Boolean(readOnly);
  return talk;
}

function moveBack({ conversation, timeline, clock }: Talk, days: number) {
  const then = clock.iso(-days * DAY_MS);
  Object.assign(conversation, { createdAt: then, lastActivityAt: then });
  for (const item of timeline) item.createdAt = then;
}

const LINS_TALKS: PastTalk[] = [
  { roleId: 'vedic', questions: ['Which season of life am I in?'], daysAgo: 90, readOnly: true },
  {
    roleId: 'zodiac',
    questions: Array.from({ length: 5 }, () => LANGUAGES.en.characters.zodiac.questions).flat(),
    daysAgo: 12,
  },
  { roleId: 'tarot', questions: ['Should I stay or should I go?'], daysAgo: 9 },
  { roleId: 'bazi', questions: ['Please read my bazi chart', 'What kind of work suits me?'], daysAgo: 5 },
  { roleId: 'orlavo', questions: ['Why do I feel stuck lately?', 'I can’t say no to my boss'], daysAgo: 2 },
];

/** What the people of the sandbox have talked about. */
export function recallPastTalks(store: Store) {
  const lin = personById(store, LIN.id);
  const chen = personById(store, CHEN.id);
  if (lin) for (const talk of LINS_TALKS) recallTalk(store, lin, talk);
  if (chen) recallTalk(store, chen, { roleId: 'orlavo', questions: ['最近总是睡不好'], daysAgo: 3 });
}
