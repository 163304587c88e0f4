import type { ChatRoleCandidate, ChatRoleId, ProfessionalRoleId } from '@orlavo/shared-types/chat';
import { OUTLOOKS } from '../../home/fortunes/outlooks';
import { personById } from '../../people/people';
import { profilesOf } from '../../profiles/profiles';
import type { Store } from '../../store';
import type { Talk } from '../talk';
import type { Answer } from './answer';
import { describeReading, fill } from './describe';
import { answerOwnQuestion, tellAllCrafts, tellBirths } from './facts';
import { hearCraft, hearLanguage, hearMatter, hearSubject, hearTone, isRest } from './hearing';
import type { Language, Subject } from './language';
import { LANGUAGES } from './languages';
import { chooseNew, messagesIn, type Question, quoteOnce, type Speech, shorten, wasSaid } from './speech';
import { answerWish, type Verdict } from './verdicts/answer-wish';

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
const AREAS = ['love', 'work', 'money', 'health'] as const;
const isArea = (subject: Subject): subject is (typeof AREAS)[number] =>
  AREAS.some((area) => area === subject);

export function thinkOfAnswer(store: Store, talk: Talk, question: Question): Answer {
  const { message } = question;
  const language = hearLanguage(message, question.locale);
  const texts = LANGUAGES[language];
  const tone = hearTone(message);
  const name = personById(store, talk.ownerId)?.name ?? '';
  const profiles = profilesOf(store, { id: talk.ownerId });
  const own = profiles.filter(({ defaultUserProfile }) => defaultUserProfile);
  const analysis = question.analysisId ? talk.activeAnalysis : null;
  const chosen = (analysis?.profileIds ?? []).flatMap((id) => profiles.filter((one) => one.id === id));
  const births = chosen.length ? chosen : own;
  const { currentRoleId } = talk.conversation;
  const isOwn = births[0] === own[0];
  const hear = isRest(message) && chosen.length === 0 ? hearMatter : hearSubject;
  const subject = hear(message) ?? guessSubject(talk, chosen.length);
  const reading = analysis?.reading;
  const known = isOwn && births.length < 2 && answerOwnQuestion(texts, currentRoleId, message, births[0]);
  const matter = {
    facts: tellBirths(texts, currentRoleId, births, isOwn),
    isOfChart: chosen.length > 0,
    cards: reading ? describeReading(texts, reading) : [],
    known: known && !wasSaid(talk, known) ? known : '',
  };

  const speech = { talk, question, language, texts, name, subject, join: language === 'zh-CN' ? '' : ' ' };
  const hasNewCards = matter.cards.some((card) => !wasSaid(talk, card));
  // Cards speak for themselves, and so do two people.
  const verdict = () =>
    births[0] && births.length < 2 && !hasNewCards ? answerWish(speech, births[0], language) : undefined;
  const wordsFor = {
    danger: () => texts.talk.danger,
    sorrow: () => fill(texts.talk.sorrow, { name }),
    thanks: () => fill(texts.talk.thanks, { name }),
    hello: () => greet(speech),
    who: () => introduce(texts.characters[currentRoleId]),
    detail: () => explain(speech, births[0] ? tellAllCrafts(texts, births[0]) : matter.facts),
    question: () => reply(speech, { ...matter, verdict: verdict() }),
  };
  const isReal = tone === 'question' || tone === 'detail';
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
    text: wordsFor[tone](),
    candidates: isReal ? recommend(speech) : [],
  };
}

/** What isn't about anything goes on with what was talked about before, unless a chart lies on the table. */
function guessSubject(talk: Talk, chartCount: number): Subject {
  if (chartCount > 0) return chartCount === 2 ? 'love' : 'self';
  const questions = messagesIn(talk).filter(({ role }) => role === 'user');
  const lastOf = (hear: typeof hearSubject) => questions.flatMap(({ content }) => hear(content) ?? []).at(-1);
  return lastOf(hearMatter) ?? lastOf(hearSubject) ?? 'self';
}

const greet = ({ talk, texts, name, join }: Speech) =>
  [fill(texts.talk.hello, { name }), texts.characters[talk.conversation.currentRoleId].greeting].join(join);

const introduce = ({ name, subtitle, detailSubtitle, greeting }: Language['characters'][ChatRoleId]) =>
  [`**${name}** · ${subtitle}`, detailSubtitle, greeting].join('\n\n');

/** What there is to say. */
interface Matter {
  facts: string[];
  /** The facts were asked for. */
  isOfChart: boolean;
  cards: string[];
  /** What the character has long thought about this very question. */
  known: string;
  /** The month, the hour, the yes or the person that was asked for. */
  verdict?: Verdict;
}

function reply(speech: Speech, { facts, isOfChart, cards, known, verdict }: Matter): string {
  const { talk, texts, name, join, question } = speech;
  const subject = verdict?.subject ?? speech.subject;
  const { currentRoleId, handoff } = talk.conversation;
  const isNew = (line: string) => !wasSaid(talk, line);
  const newCards = cards.filter(isNew);
  const isOwnCraft = hearCraft(question.message) === currentRoleId;
  const newFacts = newCards.length ? [] : facts.filter((fact) => isOfChart || isOwnCraft || isNew(fact));
  const areas = isOfChart && subject === 'self' && !verdict ? AREAS : [];
  const thoughts = known
    ? [verdict?.sentences ?? [], [known]]
    : [
        verdict?.sentences ?? [...newFacts, giveInsight(speech, subject)],
        [
          areas.length ? '' : chooseNew(speech, texts.subjects[subject].steps),
          chooseNew(speech, texts.characters[currentRoleId].closes),
        ],
      ];
  return [
    (known || verdict) && handoff?.replySid !== question.sid ? [] : open(speech),
    newCards.length ? [fill(texts.tarot.readingOpens, { name })] : [],
    ...newCards.map((line) => [line]),
    ...thoughts.slice(0, 1),
    ...areas.map((area) => [`**${texts.subjects[area].label}**\n${giveInsight(speech, area)}`]),
    ...thoughts.slice(1),
  ]
    .map((sentences) => sentences.filter(Boolean).join(join))
    .filter(Boolean)
    .join('\n\n');
}

/** After many questions, a character comes back to what they have said before, one line after the other. */
function giveInsight(speech: Speech, subject: Subject): string {
  const outlook = isArea(subject) ? OUTLOOKS[speech.language][subject] : [];
  const insights = [...insightsInto(speech, subject), ...outlook];
  const others = insightsInto(speech, 'self');
  const known = [...insights, ...others];
  const turn = Math.floor(messagesIn(speech.talk).length / 2);
  return chooseNew(speech, insights) || chooseNew(speech, others) || (known[turn % known.length] ?? '');
}

const insightsInto = ({ talk, texts }: Speech, subject: Subject) => [
  ...(texts.characters[talk.conversation.currentRoleId].says?.[subject] ?? []),
  ...texts.subjects[subject].insights,
];

/** Takes up the question: of a colleague, for a colleague, or one's own. */
function open(speech: Speech): string[] {
  const { talk, question, texts, subject } = speech;
  const { handoff, currentRoleId } = talk.conversation;
  if (handoff?.replySid === question.sid) {
    const colleague = texts.characters[handoff.sourceRoleId].name;
    const takesOver = fill(texts.talk.takesOver, { colleague, quote: shorten(question.message) });
    return [texts.characters[currentRoleId].joins, takesOver];
  }
  const craft = hearCraft(question.message);
  const isGoingOn = messagesIn(talk).length > 2 && !hearMatter(question.message);
  if (isGoingOn && !craft) return [];
  if (craft && craft !== currentRoleId && !handoff) return [texts.reasons[craft]];
  return [chooseNew(speech, texts.subjects[subject].opens), remember(speech)];
}

/** Now and then takes up what was asked before. */
function remember({ talk, question, texts, subject }: Speech): string {
  const questions = messagesIn(talk).filter(({ role, sid }) => role === 'user' && sid !== question.sid);
  const earlier = questions.findLast(({ content }) => hearSubject(content))?.content;
  if (!earlier || subject === 'self' || questions.length % 2 === 0) return '';
  return quoteOnce(talk, hearSubject(earlier) === subject ? texts.talk.again : texts.talk.before, earlier);
}

/** A long answer with headings, lists and a table, for whoever asks for details. */
function explain(speech: Speech, facts: string[]): string {
  const { texts, name } = speech;
  const { talk, subjects } = texts;
  const list = (lines: readonly string[]) => lines.map((line) => `- ${line}`).join('\n');
  const rows = AREAS.map((area) => `| ${subjects[area].label} | ${subjects[area].steps.at(-1)} |`);
  return [
    `# ${fill(talk.longTitle, { name })}`,
    chooseNew(speech, subjects[speech.subject].opens),
    `## ${talk.longFacts}`,
    list(facts),
    ...AREAS.flatMap((area) => [
      `## ${subjects[area].label}`,
      ...insightsInto(speech, area),
      `**${talk.longSteps}**`,
      list(subjects[area].steps.slice(0, -1)),
    ]),
    [`| ${talk.longTable.join(' | ')} |`, '| --- | --- |', ...rows].join('\n'),
    talk.longEnd,
  ].join('\n\n');
}

/** A talk is handed over once; after that nobody is recommended. */
function recommend({ talk, question, texts, subject }: Speech): ChatRoleCandidate[] {
  const { handoff, currentRoleId, recommendations } = talk.conversation;
  if (handoff) return [];
  const craft = hearCraft(question.message);
  const byHouse = currentRoleId === 'orlavo' && recommendations.length === 0 ? COLLEAGUES[subject] : [];
  const colleagues = craft && craft !== currentRoleId ? [craft] : byHouse;
  return colleagues.map((targetRoleId) => ({ targetRoleId, reason: texts.reasons[targetRoleId] }));
}
