import type { TarotReading } from '@orlavo/shared-types/chat';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { raisesToday } from '../../fortune-tasks/tasks';
import { personById } from '../../people/people';
import { profilesOf } from '../../profiles/profiles';
import type { Store } from '../../store';
import type { Talk } from '../talk';
import { hearBeyond } from './asides/hear-beyond';
import { hearLanguage, hearMatter, hearSubject, holdsName, isRest } from './hearing';
import type { Language, Subject } from './language';
import { LANGUAGES } from './languages';
import { messagesIn, type Question, type Speech } from './speech';
import { spellOut } from './spelling';
import { PAIR, WE, YES } from './verdicts/asked-words';
import { hearHorizon } from './verdicts/horizons';
import { hearWish, isQuestion, leansOnTalk } from './verdicts/wishes';

/** What lies on the table while a question is answered. */
export interface Table {
  /** The asker's own birth, once they have told it. */
  own?: UserProfile;
  /** The births that the question is about. */
  births: UserProfile[];
  /** They were chosen for an analysis, named in the message, or are just the asker's own. */
  origin: 'chosen' | 'named' | 'own';
  reading?: TarotReading;
  /** The analysis was made for this very question. */
  isOpened: boolean;
}

/** Takes a question as it is meant: in its language, after all that was said before, and about whom. */
export function understand(store: Store, talk: Talk, asked: Question): { speech: Speech; table: Table } {
  const language = hearTalk(talk, asked);
  const texts = LANGUAGES[language];
  const message = takeOffer(talk, texts, spellOut(asked.message, language));
  const table = layTable(store, talk, asked, message);
  const { births, origin } = table;
  const hear = isRest(message) && origin !== 'chosen' ? hearMatter : hearSubject;
  const speech = {
    talk,
    question: { ...asked, message },
    language,
    texts,
    name: personById(store, talk.ownerId)?.name ?? '',
    subject: hear(message) ?? guessSubject(talk, message, origin === 'own' ? 0 : births.length),
    raises: raisesToday(store, talk.ownerId),
    join: language === 'zh-CN' ? '' : ' ',
  };
  return { speech, table };
}

const hearTalk = (talk: Talk, { sid, message, locale }: Question) =>
  messagesIn(talk)
    .filter((one) => one.role === 'user' && one.sid !== sid)
    .map(({ content }) => content)
    .concat(message)
    .reduce<TranslationLanguage>((before, content) => hearLanguage(content, locale, before), locale);

/** "Yes" to "Want to know how this looks next week?" asks for next week. */
function takeOffer(talk: Talk, { characters }: Language, message: string): string {
  const last = messagesIn(talk).findLast(({ role, content }) => role === 'assistant' && content);
  const offer = characters[talk.conversation.currentRoleId].closes.find((close) =>
    last?.content.endsWith(close),
  );
  return offer && hearHorizon(offer) && YES.test(message) ? offer : message;
}

function layTable(store: Store, talk: Talk, { sid, analysisId }: Question, message: string): Table {
  const profiles = profilesOf(store, { id: talk.ownerId });
  const own = profiles.find(({ defaultUserProfile }) => defaultUserProfile);
  const analysis = analysisId ? talk.activeAnalysis : null;
  const chosen = (analysis?.profileIds ?? []).flatMap((id) => profiles.filter((one) => one.id === id));
  const named = findNamed(message, profiles, own);
  return {
    own,
    ...(chosen.length > 0
      ? { births: chosen, origin: 'chosen' }
      : named
        ? { births: named, origin: 'named' }
        : { births: own ? [own] : [], origin: 'own' }),
    reading: analysis?.reading,
    isOpened:
      analysis !== null && messagesIn(talk).every((one) => one.sid === sid || one.analysisId !== analysisId),
  };
}

/** Whose charts a question is about, if it isn't the asker's own alone. */
function findNamed(message: string, profiles: UserProfile[], own?: UserProfile): UserProfile[] | undefined {
  if (hearBeyond(message)) return undefined;
  const others = profiles.filter((profile) => profile !== own);
  const named = others.find(({ name }) => holdsName(message, name));
  if (!PAIR.test(message)) return named && isQuestion(message) && !hearWish(message) ? [named] : undefined;
  const matter = hearMatter(message);
  const isOfTwo = matter ? matter === 'love' : WE.test(message);
  const other =
    named ?? (isOfTwo ? others.find(({ relationship }) => relationship === 'Partner') : undefined);
  return other && [...(own ? [own] : []), other];
}

/** What isn't about anything goes on with what was talked about before, unless a chart lies on the table. */
function guessSubject(talk: Talk, message: string, chartCount: number): Subject {
  if (chartCount > 0) return chartCount === 2 ? 'love' : 'self';
  const isNewQuestion = isQuestion(message) && !leansOnTalk(message);
  if (isNewQuestion) return hearSubject(message) ?? 'self';
  const questions = messagesIn(talk).filter(({ role }) => role === 'user');
  const lastOf = (hear: typeof hearSubject) => questions.flatMap(({ content }) => hear(content) ?? []).at(-1);
  return lastOf(hearMatter) ?? lastOf(hearSubject) ?? 'self';
}
