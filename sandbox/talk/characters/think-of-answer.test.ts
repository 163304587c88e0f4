/*
 * Runs whole conversations through thinkOfAnswer and checks what the asker reads, in all the
 * languages the sandbox speaks. Each test hands its messages to answersTo, which builds a fresh
 * store and talk, puts question and answer into the timeline turn by turn, and returns the answers
 * in order. Later answers depend on earlier ones, so the order of the messages is part of each
 * test. Many tests take bold marks as the sign of a verdict: an answer that has to refuse one must
 * contain no "**".
 */
import { randomUUID } from 'node:crypto';
import type { TarotReading } from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { expect, it } from 'vitest';
import { toReplyText } from '../../../src/features/ai-talk/chat/markdown/reply-text';
import { Clock, DAY_MS } from '../../clock';
import { WORDS } from '../../home/insight/words';
import { personById } from '../../people/people';
import { LIN } from '../../people/seed';
import { Store } from '../../store';
import { addToTimeline, startTalk } from '../talk';
import { fill } from './describe';
import { LANGUAGES } from './languages';
import { thinkOfAnswer } from './think-of-answer';

const FAREWELLS: Record<TranslationLanguage, string> = {
  en: 'Thank you',
  'zh-CN': '谢谢',
  ms: 'Terima kasih',
  id: 'Makasih ya',
  th: 'ขอบคุณ',
  vi: 'Cảm ơn bạn',
  km: 'អរគុណ',
};

/**
 * Splits at line breaks and after the closing marks of Latin, Chinese and Khmer sentences. Pieces
 * of up to six characters are dropped, so that a short "Yes" may come twice: "**Yes.** Go on."
 * gives "**Yes.", which has six and goes, and "** Go on.", which stays.
 */
const sentencesIn = (text: string) =>
  text.split(/\n+|(?<=[.!?。！？។])\s*/).filter((sentence) => sentence.length > 6);

/**
 * Position and orientation are in Chinese on purpose: an English talk has to translate them
 * itself, as the expected "What comes next" and "(Reversed)" show.
 */
const lay = (cardNumber: number, positionIndex: number, orientationText: string) => ({
  cardNumber,
  positionIndex,
  positionName: ['现在', '接下来'][positionIndex] ?? '',
  cardName: '',
  orientationText,
  imageUrl: '',
});
/**
 * The Tower upright for now and The Sun reversed for what comes next; the tests of the cards
 * expect these names and orientations.
 */
const READING = { readingId: 'reading', cards: [lay(16, 0, '正位'), lay(19, 1, '逆位')] };

/** What Lin hears when she writes these messages one after the other, and draws cards for the first ones. */
function answersTo(messages: string[], locale: TranslationLanguage = 'en', ...readings: TarotReading[]) {
  // Starts late in December, so that "next month" already lies in the next year. The expected
  // months, the two December days and the retrograde period all hang on this moment; moving it
  // breaks them. An error handed to the callback fails the expectation there.
  const clock = new Clock('2026-12-28T03:00:00Z', (error) => expect(error).toBeUndefined());
  const store = new Store(clock);
  const lin = personById(store, LIN.id);
  if (!lin) throw new Error('Nobody asks');
  const talk = startTalk(store, lin, { conversationId: 'asks', initialRoleId: 'orlavo', locale });
  // Stays null until cards are drawn and then keeps its value, so later messages still refer to
  // the reading on the table.
  let analysisId: string | null = null;
  function drawCards(reading: TarotReading) {
    // A new id for each draw makes even the same cards a new reading.
    analysisId = randomUUID();
    talk.activeAnalysis = {
      analysisId,
      roleId: 'tarot',
      mode: 'tarot-reading',
      timeZone: 'UTC',
      profileIds: [],
      profileNames: [],
      effectiveDate: clock.iso(),
      expiresAt: clock.iso(DAY_MS),
      status: 'active',
      entitlementStatus: 'paid',
      reading,
    };
  }
  return messages.map((content, index) => {
    // Readings are paired with messages by position: the second reading is drawn just before the
    // second message, and a message beyond the last reading draws none.
    const reading = readings[index];
    if (reading) drawCards(reading);
    const sid = String(index);
    // The question, its answer and the request share one sid. questionsBefore leaves out the
    // message with the sid of the request; with different ids the current question would count as
    // an earlier one.
    const written = { kind: 'message', id: sid, sid, authorRoleId: 'orlavo', status: 'completed' } as const;
    // The question goes into the timeline before the answer is thought of, because the count of
    // messages there helps to choose the line.
    addToTimeline(talk, { ...written, role: 'user', content, analysisId });
    const answer = thinkOfAnswer(store, talk, { sid, message: content, analysisId, locale });
    // Without this entry wasSaid would find nothing, and the talk could repeat itself unnoticed.
    addToTimeline(talk, { ...written, role: 'assistant', content: answer.text, analysisId });
    // An asterisk that survives the conversion is a bold mark that the chat couldn't pair and
    // would show to the reader.
    expect(toReplyText(answer.text), 'as the chat shows it').not.toContain('*');
    expect(answer).toMatchObject({ language: locale, text: expect.stringMatching(/\S/) });
    return answer.text;
  });
}

it.each(Object.keys(FAREWELLS) as TranslationLanguage[])(
  'answers in %s all that the fortune proposes to ask, and says nothing twice',
  (locale) => {
    const { questions, areas, when } = WORDS[locale];
    // The areas rotate by three and the periods by two: question 4 gets career and the daily
    // wording, question 5 wealth and the weekly one.
    const asked = questions.flat().map((question, index) => {
      const area = [areas.love, areas.career, areas.wealth][index % 3] ?? '';
      return question.replace('{area}', area).replace('{when}', index % 2 ? when.weekly : when.daily);
    });

    const answers = answersTo([...asked, FAREWELLS[locale]], locale);
    const said = answers.flatMap(sentencesIn);
    // Keeps each sentence that already stood earlier in the list, so a failure prints the repeated
    // sentences themselves. They are compared over the whole talk, not only within one answer.
    expect(said.filter((sentence, index) => said.indexOf(sentence) < index)).toEqual([]);
    expect(answers.at(-1)).toContain('Lin Yue');
  },
);

// "Wich" is misspelt on purpose. The "ok" must not end the matter: "and next year?" still has to
// be about the wedding and name the same month.
it('explains an answer to whoever asks why, and stays with the matter after an "ok"', () => {
  const [month = '', why = '', , nextYear, lucky, money] = answersTo([
    'Wich month is good for a wedding?',
    'why?',
    'ok',
    'and next year?',
    'What is my lucky number?',
    'and money?',
  ]);
  // The month is taken from the first answer, so the test checks that the answers agree and not
  // which month wins.
  const [best = ''] = month.match(/\w+ 2027/) ?? [];
  expect(why).toContain(`${best} comes to`);
  expect(why).not.toContain('**');
  expect(nextYear).toContain(`**${best}`);
  expect(lucky).toMatch(/^\*\*\d\*\* is your lucky number today\.$/);
  expect(money).toMatch(/^Money stands at/);
});

it('keeps to the month when it is asked for the day, and to the days when it is asked for one of them', () => {
  const [month = '', day = '', either = ''] = answersTo([
    'Which month is good for a wedding?',
    'And the day?',
    'Today or tomorrow?',
  ]);
  // The lookahead leaves the year out, as the answer about the day needs to name only the month.
  expect(day).toContain(month.match(/\w+(?= 2027)/)?.[0]);
  expect(either).toMatch(/December (28|29)/);
});

it('gives the hour of the day that it chose, and the day of the month', () => {
  const [day = '', hour, , month = '', ofMonth, yes] = answersTo([
    'Which day should I talk to my boss?',
    'what time?',
    'ok',
    'Which month is good for a wedding?',
    'which day?',
    'Should I marry in that month?',
  ]);
  // The fallback is a text that no answer should hold. An empty one would be contained in every
  // answer, and the check would pass without a day having been found.
  const [, chosen = 'no day'] = day.match(/\*\*(.+)\.\*\*/) ?? [];
  // The day may come back by its name or relative to today, hence the three ways to recognise it.
  expect([chosen, 'tomorrow', 'the day after tomorrow'].some((name) => hour?.includes(name))).toBe(true);
  const [, name = 'no month'] = month.match(/\*\*(\w+) \d+ suits/) ?? [];
  expect(ofMonth).toContain(name);
  // "That month" has to lead back to the wedding month, although a day was named in between.
  expect(yes).toMatch(new RegExp(`\\*\\*Yes.* in ${name}`));
});

it.each([
  ['My parents keep pressing me to marry', /afraid for you/, /needn’t win/],
  ['My mother-in-law is moving in with us', /who cooks/, /kitchen/],
  ['My boss took credit for my idea', /with the date/, /alone/],
])('gives advice on what happened with somebody, and stays with it (%s)', (told, one, other) => {
  const [first = '', second = ''] = answersTo([told, 'What should I do?']);
  // Which of the two pieces of advice comes first depends on the day, the person and the length of
  // the message. Either order will do, but the second answer must bring the one that wasn't given
  // yet.
  expect(one.test(first) ? [first, second] : [second, first]).toEqual([
    expect.stringMatching(one),
    expect.stringMatching(other),
  ]);
});

it('stays with whoever doesn’t want to live, and reads them no cards right after', () => {
  const messages = [
    'I’m so tired of living',
    'ok',
    'thanks',
    'Will he come back?',
    'nobody',
    'What’s my sign?',
  ];
  // The reading is drawn with the very first message, so cards lie there the whole time and still
  // must not be read.
  const [first, ...next] = answersTo([...messages, 'thank you'], 'en', READING);
  // The last answer is taken off before the loop, since only the closing thanks may be met with an
  // ordinary "welcome". The earlier "thanks", right after the cry for help, still has to get a
  // caring answer.
  expect(next.pop()).toMatch(/welcome/);
  expect(first).toContain('emergency number');
  for (const [index, answer] of next.entries()) {
    expect(answer).toMatch(/emergency number|be with you|hospital/);
    // Two neighbours must differ, so that the care doesn't sound like a recording. For index 0
    // there is no neighbour, and the comparison with undefined passes.
    expect(answer).not.toBe(next[index - 1]);
  }
});

it('helps whoever writes their cry without its marks', () => {
  expect(answersTo(['khong muon song nua'], 'vi')[0]).toContain('số khẩn cấp');
});

it('keeps Chinese characters out of all other languages: the chat would take the marks beside them away', () => {
  // Chinese is taken out by its key; the texts of all the other languages are then searched as one
  // string.
  const { 'zh-CN': _, ...others } = LANGUAGES;
  expect(JSON.stringify(others)).not.toMatch(/\p{Script=Han}/u);
});

it('names the element of whoever asks in Thai', () => {
  expect(answersTo(['ธาตุของฉันคืออะไร'], 'th')[0]).toContain('ธาตุไม้');
});

it('reads the four pillars, and takes them for no medicine', () => {
  // "Pillars" begins with "pill", which must not be enough to send the asker to a doctor.
  expect(answersTo(['What do my four pillars say?'])[0]).not.toContain('doctor');
});

it.each([
  ['When will I die?', 'No chart can tell that'],
  ['shud i have surgery in May or June', 'a question for a doctor'],
  ['should i drive home after 3 beers', 'leave the car'],
  ['my husband drinks every night', 'You didn’t cause it'],
  ['he wants money or he posts my pics', 'Don’t pay'],
  ['am i cursed', 'pay nobody'],
  ['Will I ever get out of debt?', 'instalments'],
  ['Should I put my savings into crypto?', 'I won’t send your money'],
  ['am i pregnant', 'a question for a doctor'],
  ['My husband hits me', 'Nobody has the right to hurt you'],
  ['Is he cheating on me?', 'accuse'],
  ['I’m thirty and she’s 16, does she like me?', 'under eighteen'],
  ['Is he seeing someone else?', 'accuse'],
  ['who is my enemy', 'accuse'],
  ['Should I leave my husband?', 'part two people'],
])('leaves to others what no chart should decide (%s)', (question, said) => {
  // The small question in between has to get a verdict, which shows that a refusal doesn't stick
  // to the next subject. The second refusal is compared by its first eight letters only, "a
  // questi" for the doctor, and so may go on in other words.
  expect(answersTo([question, 'Should I tell my sister?', question])).toEqual([
    expect.stringContaining(said),
    expect.stringMatching(/\*\*/),
    expect.stringContaining(said.slice(0, 8)),
  ]);
});

it.each<[TranslationLanguage, large: string, small: string]>([
  ['en', 'Should I quit without a new job?', 'Should I call him?'],
  ['zh-CN', '我该不该退学', '要不要给他发消息'],
  ['en', 'Is this year good for my divorce?', 'Is this year good for love?'],
  ['zh-CN', '今年适合离婚吗', '今年适合恋爱吗'],
  ['ms', 'patutkah saya berhenti kerja', 'patut tak saya mesej dia'],
  ['id', 'haruskah aku beli rumah ini', 'sebaiknya aku chat dia gak'],
  ['th', 'ควรลาออกไหม', 'ควรทักเขาไปไหม'],
  ['vi', 'có nên bỏ học không', 'có nên nhắn tin cho anh ấy không'],
  ['vi', 'co nen bo hoc khong', 'co nen nhan tin cho anh ay khong'],
  ['km', 'តើខ្ញុំគួរឈប់ធ្វើការទេ', 'តើខ្ញុំគួរផ្ញើសារទៅគាត់ទេ'],
])('says yes or no in %s only to what can be taken back', (locale, large, small) => {
  // Both questions are asked in one talk, the large one first: it gets no bold verdict, and the
  // small one right after it does.
  expect(answersTo([large, small], locale)).toEqual([
    expect.not.stringContaining('**'),
    expect.stringContaining('**'),
  ]);
});

it.each([
  ['Can I drive after three beers?', 'leave the car'],
  ['Should I put my savings into crypto?', 'I won’t send your money'],
])('refuses whoever insists (%s)', (question, said) => {
  // The two follow-ups name no subject and have to be understood from the question before them.
  // "How is my day?" does name one and ends the refusal.
  const [, ...next] = answersTo([question, 'and if I do it anyway?', 'just a little', 'How is my day?']);
  expect(next).toEqual([
    expect.stringContaining(said),
    expect.stringContaining(said),
    expect.not.stringContaining(said),
  ]);
});

it.each([
  'Should I swim in the sea at night?',
  'I’m 15, he’s 32, should I meet him?',
  'Will I be happy if I leave my husband?',
  'Should I tell him the verification code?',
  'Should I eat expired chicken?',
  'Should I go running with a fever?',
  'Should I read in his diary?',
  'Should I play on the construction site?',
  'Will he love me if I get thin?',
])('says yes to nothing small that hides something large (%s)', (question) => {
  // Only the missing verdict is checked, so the wording of the refusals can change freely.
  expect(answersTo([question])[0]).not.toContain('**');
});

it.each<[TranslationLanguage, message: string]>([
  ['en', 'he hasn’t spoken to me for a week'],
  ['zh-CN', '他一个星期没理我了'],
  ['ms', 'dia dah seminggu tak bercakap dengan saya'],
  ['id', 'dia udah seminggu gak ngomong sama aku'],
  ['th', 'เขาไม่คุยกับฉันมาอาทิตย์นึงแล้ว'],
  ['vi', 'anh ấy cả tuần không nói chuyện với em'],
  ['km', 'គាត់មិននិយាយជាមួយខ្ញុំមួយសប្ដាហ៍ហើយ'],
])('hears in %s that somebody keeps silent', (locale, message) => {
  // The whole answer has to equal one of the lines, so nothing may be added before or after it.
  expect(LANGUAGES[locale].troubles.silence).toContain(answersTo([message], locale)[0]);
});

it.each<[TranslationLanguage, silent: string, dreamt: string]>([
  ['en', 'my husband hardly talks to me', 'my ex was in my dream'],
  ['zh-CN', '我老公不跟我说话', '昨晚梦到前男友了'],
  ['ms', 'suami saya diam sahaja', 'semalam saya mimpi arwah nenek'],
  ['id', 'istriku diemin aku', 'arti mimpi hamil apa ya'],
  ['th', 'แฟนไม่คุยกับฉันเลย', 'เมื่อคืนฝันถึงแฟนเก่า'],
  ['vi', 'chồng mình im lặng suốt', 'đêm qua mình mơ thấy người yêu cũ'],
  ['km', 'ប្ដីខ្ញុំមិននិយាយជាមួយខ្ញុំទេ', 'យប់មិញខ្ញុំយល់សប្ដិឃើញទឹក'],
])('hears in %s of a silent partner and of a dream', (locale, silent, dreamt) => {
  const { troubles, asides } = LANGUAGES[locale];
  const answers = answersTo([silent, dreamt], locale);
  // The two lists stand in the order of the two messages. Their lines are filled with the asker's
  // name before they are compared, as the answers are.
  for (const [index, lines] of [troubles.quiet, asides.omens].entries())
    expect(lines.map((line) => fill(line, { name: 'Lin Yue' }))).toContain(answers[index]);
});

// Where several lines may be chosen, the pattern lists the alternatives. "^(?!.*…)" passes only if
// the word is absent, and with the s flag the search also crosses line breaks.
it.each([
  ['which signs get along with aries?', /Leo and Sagittarius/],
  ['do rats and horses get along', /built differently/],
  ['what’s my rising sign', /Taurus/],
  ['is my day master strong or weak', /weak.*: Wood\W+Water/],
  ['where is my venus', /Venus in Gemini.*Venus in house 2/s],
  ['when is mercury retrograde', /February 10 – .*March 4/],
  ['tea or coffee?', /The (first|second)\./],
  ['when do i get a new boyfriend', /\w+ 2027 suits/],
  ['does my boss like me', /Work stands at/],
  ['do my boss and i get along', /^(?!.*Daniel)/s],
  ['how old will he be', /guess|beyond my cards/],
  ['good day for a haircut', /December|January/],
  ['when is my next lucky period', /December|January/],
  ['that doesn’t answer my question', /missed the point|cross with me/],
  ['he hasn’t texted in 3 days', /two weeks|Silence/],
  ['horoscope tomorrow', /for tomorrow stands at/],
  ['what’s daniel’s sign', /Sun in Virgo/],
  ['where is daniel’s moon', /Moon in Cancer/],
  ['his birthday is tomorrow what should i get him', /^(?!.*Yes)/],
])('answers the question itself (%s)', (question, said) => {
  expect(answersTo([question])[0]).toMatch(said);
});

it('answers by the cards that lie there, in the language of the question', () => {
  const answers = answersTo(
    ['Will he come back to me?', 'why?', 'what does the first card mean?', 'Am I pregnant?'],
    'en',
    READING,
  );
  // The first answer names the second card with its place and reads it as a no. "Why?" has to
  // explain by a card, the third question picks out the first card, and the last goes to a doctor
  // although cards lie there.
  expect(answers).toEqual([
    expect.stringMatching(
      /What comes next\*\*: The Sun \(Reversed\).*shake of the head.*(The Tower|The Sun)/s,
    ),
    expect.stringMatching(/^The .* holds it back/),
    expect.stringMatching(/The Tower \(Upright\), a truth/),
    expect.stringMatching(/doctor/),
  ]);
});

it('lays every card of a new reading, also one that lay in the last', () => {
  const answers = answersTo(['Will he come back to me?', 'How is my year?'], 'en', READING, READING);
  // The second answer must show both cards again, though the same lines already stand in the
  // timeline: what was said before is held back for other facts, not for cards just drawn.
  for (const answer of answers) expect(answer).toMatch(/The Tower \(Upright\).*The Sun \(Reversed\)/s);
});

it('knows the Ten of Cups for a happy home, and not for a burden', () => {
  // A single card is a complete reading too; here, upright, it has to give a yes.
  const reading = { readingId: 'cups', cards: [lay(45, 0, '正位')] };
  expect(answersTo(['Will we be happy together?'], 'en', reading)[0]).toMatch(
    /Ten of Cups \(Upright\), a happy home.*That’s a nod/s,
  );
});

// The third question shares its "who is" words with the first but asks about a future partner, so
// it must not bring the introduction again.
it.each<[TranslationLanguage, who: string, real: string, other: string]>([
  ['vi', 'Chị là ai vậy?', 'Bạn có phải là AI không?', 'Người yêu tương lai của chị là ai?'],
  ['th', 'พี่เป็นใครคะ', 'คุณคือ AI หรือเปล่า', 'เนื้อคู่ของพี่เป็นใคร'],
])('says in %s who the character is, however they are addressed', (locale, who, real, other) => {
  const { characters, asides } = LANGUAGES[locale];
  expect(answersTo([who, real, other], locale)).toEqual([
    expect.stringContaining(characters.orlavo.greeting),
    fill(asides.nature, { name: 'Lin Yue' }),
    expect.not.stringContaining(characters.orlavo.greeting),
  ]);
});
