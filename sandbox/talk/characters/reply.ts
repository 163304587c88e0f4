import { AREAS } from '../../home/fortunes/months';
import { OUTLOOKS } from '../../home/fortunes/outlooks';
import { FEAR } from './asides/hear-aside';
import { fill } from './describe';
import { hearCraft, hearMatter, hearWordOf } from './hearing';
import type { Subject } from './language';
import { chooseNew, messagesIn, questionsBefore, quoteOnce, type Speech, shorten, wasSaid } from './speech';
import type { Answered } from './verdicts/answer-wish';
import { ADVICE, YES } from './verdicts/asked-words';
import { isScored } from './verdicts/fortune-fields';
import { isQuestion } from './verdicts/wishes';

/** What there is to say. */
interface Matter {
  facts: string[];
  /** The facts were asked for. */
  isOfChart: boolean;
  /** They are somebody else's, and there is no more to say of them. */
  isOfOther: boolean;
  /** Those that have just been drawn. */
  cards: string[];
  /** What the character has long thought about this very question. */
  known: string;
  /** The month, the hour, the yes or the person that was asked for. */
  verdict?: Answered;
}

export function reply(
  speech: Speech,
  { facts, isOfChart, isOfOther, cards, known, verdict }: Matter,
): string {
  const { talk, texts, name, join, question } = speech;
  const subject = verdict?.subject ?? speech.subject;
  const { currentRoleId, handoff } = talk.conversation;
  const isNew = (line: string) => !wasSaid(talk, line);
  const isOwnCraft = hearCraft(question.message) === currentRoleId;
  const newFacts = cards.length ? [] : facts.filter((fact) => isOfChart || isOwnCraft || isNew(fact));
  const areas = isOfChart && subject === 'self' && !verdict ? AREAS : [];

  function think(): string[][] {
    if (verdict) return [...verdict.paragraphs, [known]];
    if (known) return [[known]];
    if (isOfOther) return [facts];
    const insight = [...newFacts, giveInsight(speech, subject)];
    const step = areas.length ? '' : chooseNew(speech, texts.subjects[subject].steps);
    // Whoever asks what to do hears that first; whoever tells something is asked for more.
    if (ADVICE.test(question.message) || YES.test(question.message)) return [[step], insight];
    const isPair = isOfChart && facts.length === 2;
    const close = isPair ? '' : chooseNew(speech, texts.characters[currentRoleId].closes);
    return [insight, isQuestion(question.message) && !isOfChart ? [step] : [close]];
  }
  const [first = [], ...rest] = think();
  const isTakenUp = handoff?.replySid === question.sid;
  return [
    (known || verdict) && !isTakenUp ? [] : open(speech),
    cards.length ? [fill(texts.tarot.readingOpens, { name })] : [],
    ...cards.map((line) => [line]),
    first,
    ...areas.map((area) => [`**${texts.subjects[area].label}**\n${giveInsight(speech, area)}`]),
    ...rest,
  ]
    .map((sentences) => sentences.filter(Boolean).join(join))
    .filter(Boolean)
    .join('\n\n');
}

/** In the character's own words first. After many questions, they come back to what they have said before. */
function giveInsight(speech: Speech, subject: Subject): string {
  const { texts, language, talk } = speech;
  const colleagues = Object.values(texts.characters).flatMap(({ says }) => says?.[subject] ?? []);
  const pools = [
    insightsInto(speech, subject),
    isScored(subject) ? OUTLOOKS[language][subject] : [],
    insightsInto(speech, 'self'),
    colleagues,
  ];
  const known = pools.flat();
  const turn = Math.floor(messagesIn(talk).length / 2);
  return (
    pools.reduce((line, pool) => line || chooseNew(speech, pool), '') || (known[turn % known.length] ?? '')
  );
}

export const insightsInto = ({ talk, texts }: Speech, subject: Subject) => [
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
  if (FEAR.test(question.message)) return [chooseNew(speech, texts.asides.comforts)];
  const craft = hearCraft(question.message);
  const isGoingOn = messagesIn(talk).length > 2 && !hearMatter(question.message);
  if (isGoingOn && !craft) return [];
  if (craft && craft !== currentRoleId && !handoff) return [texts.reasons[craft]];
  return [chooseNew(speech, texts.subjects[subject].opens), remember(speech)];
}

/** Whoever comes back to the same thing is told once that it was noticed. */
function remember(speech: Speech): string {
  const { talk, texts, subject, question } = speech;
  const word = hearWordOf(subject, question.message);
  const earlier = questionsBefore(speech)
    .slice(0, -1)
    .findLast((content) => word && hearWordOf(subject, content) === word);
  return earlier ? quoteOnce(talk, texts.talk.again, earlier) : '';
}
