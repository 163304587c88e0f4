/*
 * Holds the English sentences from which a verdict is put together: a beginning in the character's
 * manner, the verdict itself, and what it was read from. The bold part carries the verdict, and
 * the rest softens or explains it. Names in double braces are slots, so a sentence may move them
 * about but must keep their spelling. Where a list stands for a scale or for the elements, the
 * position alone carries the meaning.
 */
import type { VerdictWords } from '../verdict-words';

/**
 * In yesNo and will a row is one manner of speaking and its columns run from a low to a high
 * fortune, so a new row needs all three in that order. People go by fire, earth, air and water;
 * swapping two would promise a fire sign somebody calm. The pair in either begins with the answer
 * for the second thing. Hours come in bare, as ":00" is part of the sentence: 21 and 23 give
 * "Between 21:00 and 23:00". {{Topic}} has its capital because it opens its sentence, and {{when}}
 * has to read well after "Not" as well as after a comma.
 */
export const en: VerdictWords = {
  begins: {
    orlavo: ['A plain question deserves a plain answer.', 'I’ll tell you straight.'],
    tarot: ['A card turned over before you had finished asking.', 'I can see this one clearly.'],
    vedic: ['I’ve gone through it slowly, with the calendar beside me.', 'Let us count it out.'],
    zodiac: ['Ooh, I looked that up at once!', 'The sky has an opinion on this!'],
    bazi: ['I’ve laid your pillars beside the calendar.', 'One sip of tea, and here it is.'],
  },
  yesNo: [
    [
      '**Not {{when}}.** It isn’t a no for ever.',
      '**Yes, but start small.** Half a step {{when}} is enough.',
      '**Yes.** You couldn’t pick a better time than {{when}}.',
    ],
    [
      '**Leave it {{when}}.** Keep the thought, sleep on it, and look at it again.',
      '**Yes, if you keep a way back.** Try it once before you promise anything.',
      '**Go ahead.** Less stands in your way {{when}} than you think.',
    ],
    [
      '**I’d wait.** The question will be easier in a few days.',
      '**Yes, if somebody knows about it.** Tell a friend first, and listen to how you say it.',
      '**Yes, and don’t wait for a sign.** This is one.',
    ],
  ],
  will: [
    [
      '**Not yet, I think.** Something else wants to come first.',
      '**Probably, if you go half the way yourself.**',
      '**It looks good.** Much speaks for it {{when}}.',
    ],
    [
      '**I don’t see it {{when}}.** Give it some air, and ask me again.',
      '**There’s a fair chance.** A small sign from you would help.',
      '**I think so.** Just don’t hurry it.',
    ],
    [
      '**Not in the way you picture it.** Leave room for a different ending.',
      '**More yes than no.** Go on as you do now, and ask me again in a week.',
      '**Yes, I’d count on it.** Be ready for when it comes.',
    ],
  ],
  better: '{{day}} looks kinder.',
  either: [
    '**The second.** The first asks more than you have to give {{when}}.',
    '**The first.** You named it first, and you have the strength for it {{when}}.',
  ],
  month: '**{{best}} suits it best.** {{second}} comes next, and I’d leave out {{low}}.',
  weekday: '{{day}}',
  day: '**{{day}}.** Of the days ahead, that’s the one I’d take.',
  hour: '**Between {{from}}:00 and {{to}}:00**, {{when}}.',
  luck: '**{{colour}}** is your lucky colour {{when}}, and {{number}} your number.',
  people: [
    '**Somebody lively**, who laughs out loud, decides quickly and says what they think.',
    '**Somebody calm**, with few words, who turns up on time and stays to help tidy up.',
    '**Somebody curious**, who asks good questions and always has a story ready.',
    '**Somebody gentle**, who notices how you are before you’ve said a word.',
  ],
  from: {
    area: '{{Topic}} stands at {{score}} out of 100 in your fortune for {{when}}.',
    whole: 'Your fortune for {{when}} stands at {{score}} out of 100.',
    day: {
      orlavo: 'Compare that with {{before}} {{previous}}.',
      tarot: 'Your card for the day is {{card}}, and it speaks of {{cardMeaning}}.',
      vedic: 'It’s {{planet}}.',
      zodiac: 'And the Moon is in {{moon}}.',
      bazi: 'The day belongs to {{element}}, and your day master is {{master}}.',
    },
    planets: 'Your chart keeps this matter in {{sign}}, and that’s when the planets treat it best.',
    animal: 'It’s a month of the {{animal}}, and the {{animal}} is a friend of your {{own}}.',
    friend: 'That’s the hour of the {{animal}}, a good friend of your {{own}}.',
    neighbour: 'That’s the hour of the {{animal}}, and it leaves your {{own}} in peace.',
    venus: 'Your Venus stands in {{sign}}, and this is whom she looks for.',
    moon: 'The Moon is in {{sign}}, and brings such people closer.',
    direction: 'Your lucky direction {{when}}: {{direction}}.',
  },
};
