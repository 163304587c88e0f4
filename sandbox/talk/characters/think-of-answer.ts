import type { ChatRoleCandidate, ChatRoleId, ProfessionalRoleId } from '@orlavo/shared-types/chat';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { personById } from '../../people/people';
import { profilesOf } from '../../profiles/profiles';
import type { Store } from '../../store';
import type { Talk } from '../talk';
import type { Answer } from './answer';
import { answerAside } from './asides/answer-aside';
import { describeReading, fill } from './describe';
import { explain } from './explain';
import { answerOwnQuestion, tellAllCrafts, tellAskedFact, tellBirths } from './facts';
import { hearCraft, hearLanguage, hearMatter, hearSubject, hearTone, isRest } from './hearing';
import type { Language, Subject } from './language';
import { LANGUAGES } from './languages';
import { insightsInto, reply } from './reply';
import { messagesIn, type Question, type Speech, sayNext, wasSaid } from './speech';
import { spellOut } from './spelling';
import { answerWish } from './verdicts/answer-wish';
import { OF_FORTUNE, PAIR, WE, YES } from './verdicts/asked-words';
import { hearHorizon } from './verdicts/horizons';
import { readFortune } from './verdicts/read-fortune';
import { hearWish, isQuestion, leansOnTalk } from './verdicts/wishes';

/** Whom the house character thinks of first. */
const COLLEAGUES: Record<Subject, ProfessionalRoleId[]> = {
  love: ['tarot', 'zodiac'],
  work: ['bazi', 'vedic'],
  money: ['bazi', 'zodiac'],
  health: ['vedic', 'bazi'],
  decision: ['tarot', 'bazi'],
  today: ['zodiac', 'tarot'],
  self: ['bazi', 'zodiac', 'vedic'],
};

export function thinkOfAnswer(store: Store, talk: Talk, asked: Question): Answer {
  const language = hearTalk(talk, asked);
  const message = takeOffer(talk, LANGUAGES[language], spellOut(asked.message, language));
  const question = { ...asked, message };
  const texts = LANGUAGES[language];
  const tone = hearTone(message);
  const name = personById(store, talk.ownerId)?.name ?? '';
  const profiles = profilesOf(store, { id: talk.ownerId });
  const own = profiles.filter(({ defaultUserProfile }) => defaultUserProfile);
  const analysis = question.analysisId ? talk.activeAnalysis : null;
  const chosen = (analysis?.profileIds ?? []).flatMap((id) => profiles.filter((one) => one.id === id));
  const births = chosen.length ? chosen : (findMeant(message, profiles) ?? own);
  const { currentRoleId } = talk.conversation;
  const isOwn = births[0] === own[0];
  const hear = isRest(message) && chosen.length === 0 ? hearMatter : hearSubject;
  const subject = hear(message) ?? guessSubject(talk, message, births === own ? 0 : births.length);
  const reading = analysis?.reading;
  const isOpened = analysis !== null && isNewChart(talk, question);
  const isOfPair = births.length > 1 && (isOpened || chosen.length === 0);
  const known = isOwn && births.length < 2 && answerOwnQuestion(texts, currentRoleId, message, births[0]);
  const matter = {
    facts: tellBirths(texts, currentRoleId, births, isOwn),
    isOfChart: isOfPair || (isOpened && chosen.length > 0),
    isOfOther: chosen.length === 0 && births !== own && births.length === 1,
    cards: reading ? describeReading(texts, reading) : [],
    known: known && !wasSaid(talk, known) ? known : '',
  };

  const speech = { talk, question, language, texts, name, subject, join: language === 'zh-CN' ? '' : ' ' };
  const hasNewCards = matter.cards.some((card) => !wasSaid(talk, card));
  // Cards speak for themselves, and so do two people.
  const isFree = !hasNewCards && !isOfPair;
  function readChart() {
    if (!isFree) return undefined;
    if (!births[0]) return hearWish(message) && askForBirth(speech);
    if (OF_FORTUNE.test(message)) return readFortune(speech, births[0]);
    // "You" is whoever asks, also over somebody else's chart.
    return answerWish(speech, own[0] ?? births[0]);
  }
  const wordsFor = {
    danger: () => texts.talk.danger,
    sorrow: () => fill(texts.talk.sorrow, { name }),
    thanks: () => fill(texts.talk.thanks, { name }),
    hello: () => greet(speech),
    who: () => introduce(texts.characters[currentRoleId]),
    detail: () => explain(speech, births[0] ? tellAllCrafts(texts, births[0]) : matter.facts),
    nod: () => sayNext(speech, texts.asides.nods),
    question: () => reply(speech, { ...matter, verdict: readChart() }),
  };
  const aside =
    isFree && !known && !matter.isOfOther && !isOpened && (tone === 'question' || tone === 'hello')
      ? ((own[0] && tellAskedFact(texts, message, own[0])) ?? answerAside(speech))
      : undefined;
  const isReal = !aside && (tone === 'question' || tone === 'detail');
  return {
    language,
    stages: [
      ...(chosen.length ? (['resolving_profiles', 'fetching_chart', 'generating_analysis'] as const) : []),
      ...(reading ? (['drawing_cards'] as const) : []),
      'composing_answer',
    ],
    thinking: question.deepThinking
      ? fill(texts.talk.thinking, {
          name,
          subject: texts.subjects[subject].label,
          fact: matter.facts[0] ?? '',
        })
      : '',
    sources: isReal
      ? births.map(({ id, name, birthTime }) => ({ kind: 'birth_chart', profileId: id, name, birthTime }))
      : [],
    text: aside ?? wordsFor[tone](),
    candidates: isReal ? recommend(speech) : [],
  };
}

/** Without a chart there is neither a month nor a yes, but something to think of. */
const askForBirth = (speech: Speech) => ({
  subject: speech.subject,
  paragraphs: [[speech.texts.chart.unknownBirth], [sayNext(speech, insightsInto(speech, speech.subject))]],
});

/** The chart or the cards were laid out for this question. */
const isNewChart = (talk: Talk, { sid, analysisId }: Question) =>
  messagesIn(talk).every((one) => one.sid === sid || one.analysisId !== analysisId);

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

/** Whose charts a question is about, if it isn't the asker's own alone. */
function findMeant(message: string, profiles: UserProfile[]): UserProfile[] | undefined {
  const own = profiles.filter(({ defaultUserProfile }) => defaultUserProfile);
  const others = profiles.filter((profile) => !own.includes(profile));
  const named = others.find(({ name }) => message.includes(name));
  if (!PAIR.test(message)) return named && isQuestion(message) && !hearWish(message) ? [named] : undefined;
  const isOfTwo = WE.test(message) || hearMatter(message) === 'love';
  const other =
    named ?? (isOfTwo ? others.find(({ relationship }) => relationship === 'Partner') : undefined);
  return other && [...own, other];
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

const greet = ({ talk, texts, name, join }: Speech) =>
  [fill(texts.talk.hello, { name }), texts.characters[talk.conversation.currentRoleId].greeting].join(join);

const introduce = ({ name, subtitle, detailSubtitle, greeting }: Language['characters'][ChatRoleId]) =>
  [`**${name}** · ${subtitle}`, detailSubtitle, greeting].join('\n\n');

/** A talk is handed over once; after that nobody is recommended. */
function recommend({ talk, question, texts, subject }: Speech): ChatRoleCandidate[] {
  const { handoff, currentRoleId, recommendations } = talk.conversation;
  if (handoff) return [];
  const craft = hearCraft(question.message);
  const byHouse = currentRoleId === 'orlavo' && recommendations.length === 0 ? COLLEAGUES[subject] : [];
  const colleagues = craft && craft !== currentRoleId ? [craft] : byHouse;
  return colleagues.map((targetRoleId) => ({ targetRoleId, reason: texts.reasons[targetRoleId] }));
}
