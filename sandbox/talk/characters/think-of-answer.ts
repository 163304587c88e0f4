/*
 * Turns one question of a talk into a whole answer: the text, the stages to show, the sources and
 * whom to recommend next. The question first goes through `understand`, whose speech and table
 * feed the rest. From them a single tone is settled, and that tone picks one entry of `wordsFor`,
 * unless an aside takes its place. Cards, a pair of charts or a freshly opened analysis rule out
 * asides. Sources and candidates come last, since they depend on both the tone and the aside.
 */
import type { ChatRoleCandidate, ChatRoleId, ProfessionalRoleId } from '@orlavo/shared-types/chat';
import type { Store } from '../../store';
import type { Talk } from '../talk';
import type { Answer } from './answer';
import { answerByCards } from './answer-by-cards';
import { answerAside } from './asides/answer-aside';
import { layCards } from './cards';
import { isAskedInDanger, stayClose } from './danger/stay-close';
import { fill } from './describe';
import { explain } from './explain';
import { answerOwnQuestion, tellAllCrafts, tellAskedFact, tellBirths } from './facts';
import { hearCraft, hearTone } from './hearing';
import type { Language, Subject } from './language';
import { tellPlacement } from './placements';
import { insightsInto, reply } from './reply';
import { isSmallTalk, type Question, type Speech, sayNext, wasSaid } from './speech';
import { type Table, understand } from './understand';
import { answerWish } from './verdicts/answer-wish';
import { OF_FORTUNE } from './verdicts/asked-words';
import { readFortune } from './verdicts/read-fortune';
import { hearWish } from './verdicts/wishes';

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

/** Courtesies first, then a fact of the chart, an aside, a verdict, and at last the character's own thoughts. */
export function thinkOfAnswer(store: Store, talk: Talk, asked: Question): Answer {
  const { speech, table } = understand(store, talk, asked);
  const { question, language, texts, name, subject } = speech;
  const { own, births, origin, reading, isOpened } = table;
  const { currentRoleId } = talk.conversation;
  const cards = reading ? layCards(texts, reading).map(({ line }) => line) : [];
  // A new reading may hold a card that lay in an earlier one.
  const isDrawn = cards.length > 0 && (isOpened || cards.some((card) => !wasSaid(talk, card)));
  // Danger is sought in `asked.message`, the text as it was sent, while the tone is heard in
  // `question.message`, which `understand` may have respelled or replaced by an accepted offer.
  // Danger wins over every tone.
  const heard = isAskedInDanger(talk, asked.message, asked.sid) ? 'danger' : hearTone(question.message);
  // Whoever has drawn cards hears what they say, however they asked. A later "thanks" asks for nothing.
  const isForCards = isDrawn && (isOpened || !isSmallTalk(question.message));
  const tone = isForCards && heard !== 'danger' && heard !== 'sorrow' ? 'question' : heard;
  // Stays undefined without a reading or in any tone but a question, and then the chart gives the
  // verdict below.
  const byCards =
    reading && tone === 'question'
      ? answerByCards(speech, {
          reading,
          isNew: isDrawn,
          // Handed over as a function, so the chart is read only if the cards ask for it. `||
          // undefined` turns the `false` or empty result of a missing wish into a plain absence.
          readChart: () => readChart(speech, table) || undefined,
        })
      : undefined;
  const now = new Date(talk.clock.now());
  // Compares the objects themselves. With no births and no own profile both sides are undefined,
  // so this is true as well.
  const isOwn = births[0] === own;
  // A named pair counts in each question that names it, a chosen one only while its analysis is
  // being opened.
  const isOfPair = births.length > 1 && (isOpened || origin !== 'chosen');
  const known = isOwn && births.length < 2 && answerOwnQuestion(texts, currentRoleId, question.message, own);
  const isOfOther = origin === 'named' && births.length === 1;
  const placement =
    isOfOther && births[0] && tellPlacement(language, question.message, births[0], now, false);
  // A reading leaves the facts empty, so the cards aren't mixed with births. `known` is dropped
  // once the cards have answered or the talk already holds it.
  const matter = {
    facts: reading ? [] : placement ? [placement] : tellBirths(texts, currentRoleId, births, isOwn),
    isOfChart: isOfPair || (isOpened && origin === 'chosen'),
    isOfOther,
    cards: isDrawn ? cards : [],
    known: known && !byCards && !wasSaid(talk, known) ? known : '',
  };

  // Functions, so that only the words of the settled tone are worked out, and none if an aside was
  // found.
  const wordsFor = {
    danger: () => stayClose(speech),
    sorrow: () => fill(texts.talk.sorrow, { name }),
    thanks: () => fill(texts.talk.thanks, { name }),
    hello: () => greet(speech),
    who: () => introduce(texts.characters[currentRoleId]),
    detail: () => explain(speech, births[0] ? tellAllCrafts(texts, births[0]) : matter.facts),
    nod: () => sayNext(speech, texts.asides.nods),
    question: () =>
      reply(speech, { ...matter, verdict: byCards ?? (isOfPair ? undefined : readChart(speech, table)) }),
  };
  const mayDigress = !isOfPair && !byCards && !isDrawn && !known && !matter.isOfOther && !isOpened;
  const aside =
    mayDigress && (tone === 'question' || tone === 'hello')
      ? ((own && tellAskedFact(speech, own)) ?? answerAside(speech))
      : undefined;
  const isReal = !aside && (tone === 'question' || tone === 'detail');
  // A chosen chart with a reading passes five stages: three for the chart, then the cards, then
  // the composing.
  return {
    language,
    stages: [
      ...(origin === 'chosen'
        ? (['resolving_profiles', 'fetching_chart', 'generating_analysis'] as const)
        : []),
      ...(reading ? (['drawing_cards'] as const) : []),
      'composing_answer',
    ],
    thinking:
      question.deepThinking && tone !== 'danger'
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

/** The month, the hour, the yes or the person that is asked for. */
function readChart(speech: Speech, { own, births: [birth] }: Table) {
  const { message } = speech.question;
  if (!birth) return hearWish(message) && askForBirth(speech);
  // Fortune is asked before any wish and reads the first birth on the table, not `own`.
  if (OF_FORTUNE.test(message)) return readFortune(speech, birth);
  // "You" is whoever asks, also over somebody else's chart.
  return answerWish(speech, own ?? birth);
}

/** Without a chart there is neither a month nor a yes, but something to think of. */
const askForBirth = (speech: Speech) => ({
  subject: speech.subject,
  paragraphs: [[speech.texts.chart.unknownBirth], [sayNext(speech, insightsInto(speech, speech.subject))]],
});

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
  // A craft named in the message beats the house list. Naming the current character's own craft
  // falls back to that list, which is empty for everybody but the house character, and for it too
  // once something was recommended.
  const colleagues = craft && craft !== currentRoleId ? [craft] : byHouse;
  return colleagues.map((targetRoleId) => ({ targetRoleId, reason: texts.reasons[targetRoleId] }));
}
