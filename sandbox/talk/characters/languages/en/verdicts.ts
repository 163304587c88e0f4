/*
 * Supplies the English sentences for a direct answer to a direct question: a lead-in by speaker,
 * the answer itself, and the reason behind it. The groups follow the kind of question, such as yes
 * or no, which of two, which month or hour, or what sort of person. Everything is constant data
 * with double-brace slots, so choosing an entry and filling its slots is left to whoever imports
 * it. Position in a list carries meaning, because neighbouring entries give opposite answers. The
 * Indonesian table of the same type keeps the same list lengths and order, so an index means the
 * same in both.
 */
import type { Language } from '../../language';

/**
 * Each inner triple of yesNo, will and is runs from discouraging to encouraging, and the outer
 * lists are rewordings. feared also ends on the good news, though there that is a no. either
 * starts with "The second", so index 0 doesn't pick the first option. Rows of because.elements
 * follow the ruling element's relation to the person's own, kind wording before hard: for someone
 * of wood, wood is row 0, water 1, metal 2, earth 3 and fire 4. A value for when must fit both
 * "Not today" and "Your card for today". Curly apostrophes keep the single-quoted strings from
 * ending early.
 */
export const verdicts: Language['verdicts'] = {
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
      '**Yes.** The time is right {{when}}.',
    ],
    [
      '**Let it rest {{when}}.** Keep the thought, sleep on it, and look at it again.',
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
  is: [
    [
      '**The signs are thin.** Ask before you build anything on it.',
      '**There’s something in it.** But you’ve seen only half so far.',
      '**Much points that way.** Trust what you’ve noticed, and ask all the same.',
    ],
    [
      '**I’d leave it open.** It could just as well be the other way round.',
      '**Partly.** The other part is up to you.',
      '**I’d say so.** You felt it before you asked.',
    ],
  ],
  feared: [
    '**It could be.** Ask calmly, before it grows in your head.',
    '**A little, perhaps.** It’s smaller than it looks from where you stand.',
    '**I don’t think so.** Much speaks for you {{when}}.',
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
  luck: {
    colour: '**{{thing}}** is your lucky colour {{when}}.',
    number: '**{{thing}}** is your lucky number {{when}}.',
    direction: '**{{thing}}** is your lucky direction {{when}}.',
    food: '**{{thing}}** would do you good {{when}}.',
    jewel: '**{{thing}}** brings you luck {{when}}.',
  },
  people: [
    '**Somebody lively**, who laughs out loud, decides quickly and says what they think.',
    '**Somebody calm**, with few words, who turns up on time and stays to help tidy up.',
    '**Somebody curious**, who asks good questions and always has a story ready.',
    '**Somebody gentle**, who notices how you are before you’ve said a word.',
  ],
  from: {
    area: '{{Topic}} stands at {{score}} out of 100 in your fortune for {{when}}.',
    whole: 'Your fortune for {{when}} stands at {{score}} out of 100.',
    least: 'Least kind is {{when}}, with {{score}}.',
    planets: 'That’s when the planets are kindest to your Sun in {{sign}}.',
    marks:
      'I counted, month by month, how kindly they pass it: {{best}} comes to {{high}} out of 100, {{low}} only to {{least}}.',
    friend: 'That’s the hour of the {{animal}}, a good friend of your {{own}}.',
    neighbour: 'That’s the hour of the {{animal}}, and it leaves your {{own}} in peace.',
    venus: 'Your Venus stands in {{sign}}, and this is whom she looks for.',
    moon: 'The Moon is in {{sign}}, and brings such people closer.',
  },
  explains: ['I’ll show you what I went by.', 'Let me put it more plainly.'],
  because: {
    elements: [
      [
        '{{element}} rules {{when}}, and you’re made of it too: you’re on home ground.',
        '{{element}} rules {{when}}, and you’re made of it too: two of a kind get in each other’s way.',
      ],
      [
        '{{element}} rules {{when}} and feeds your {{own}}: help comes by itself.',
        '{{element}} rules {{when}} and feeds your {{own}}: it’s a time to gather strength, not to spend it.',
      ],
      [
        '{{element}} rules {{when}} and gives your {{own}} a shape: a little pressure does you good.',
        '{{element}} rules {{when}} and presses on your {{own}}: you’d meet more resistance than usual.',
      ],
      [
        '{{element}} rules {{when}}, and your {{own}} can handle it: you hold the reins.',
        '{{element}} rules {{when}}, and your {{own}} has to keep it in check: that tires you.',
      ],
      [
        '{{element}} rules {{when}} and draws on your {{own}}: what you do now gets noticed.',
        '{{element}} rules {{when}} and draws on your {{own}}: you’d give more than you get back.',
      ],
    ],
    still: 'Still, {{reason}}',
    card: 'Your card for {{when}} is {{card}} ({{orientation}}): {{meaning}}.',
    moon: [
      'The Moon is in {{moon}}, and gets on well with your Sun in {{sign}}.',
      'The Moon is in {{moon}}, and rubs against your Sun in {{sign}}.',
    ],
    planet: [
      'It’s {{planet}}, and that is kind to people born on a {{weekday}}.',
      'It’s {{planet}}, and that asks people born on a {{weekday}} for patience.',
    ],
  },
};
