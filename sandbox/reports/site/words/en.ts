/*
 * Holds the English wording that report pages set around the chart texts: headings, notices and
 * short portraits. voiceOf hands it out for the locale en. Plain strings are shown as they stand,
 * and those with double braces are filled first. The keys sky, pillars and now are also chapter
 * ids, by which titleOf finds a heading.
 */
import type { ReportWords } from '../words';

/**
 * The order inside portraits carries the meaning: fire, earth, air, water. portraitOf picks with
 * sign % 4, so Taurus at 1 and Virgo at 5 both get the second text. Two swapped lines still
 * compile but speak to the wrong element. Placeholder names must stay as spelled, since pages fill
 * writtenFor with name and firstLook with sign. The curly apostrophe needs no backslash inside
 * single quotes.
 */
export const en: ReportWords = {
  writtenFor: 'Written for {{name}}',
  sky: 'The sky you were born under',
  pillars: 'Your four pillars',
  pillarNames: ['Year', 'Month', 'Day', 'Hour'],
  now: 'The sky over you now',
  months: 'The next twelve months',
  tide: 'The tide is with you in {{best}} and {{second}}: begin things then. In {{low}}, slow down and look twice.',
  firstLook: 'A first look for {{sign}}',
  inside: 'In your full report',
  writing: 'Your report is being written. It opens here in a moment.',
  disclaimer: 'For reflection and pleasure. It doesn’t replace medical, legal or financial advice.',
  portraits: {
    love: [
      'You fall fast and say so. What you are learning is the quiet part: staying curious about one person after the first spark.',
      'You love by being there, again and again. Not everybody can read that, so let some of it become words.',
      'For you love begins with a conversation that won’t end. Take care not to explain a feeling before you have felt it.',
      'You know what the other needs before they do. Ask for your own share as gently, and as surely, as you give.',
    ],
    work: [
      'You are at your best at the start, when nobody knows the way yet. Find somebody who likes finishing, and you will go far.',
      'People hand you what must not go wrong. That trust is your capital: this year, ask for something in return.',
      'You connect ideas and people that nobody else would. Choose one of your many plans and give it a whole season.',
      'You read a room before a word is said. Work that means something carries you; work that doesn’t tires you twice.',
    ],
    money: [
      'Money comes when you dare, and leaves when you celebrate. Set the sum for daring first, and leave the rest alone.',
      'You build wealth like a wall, stone by stone. Your risk isn’t waste, but holding on to what has stopped growing.',
      'Your income follows what you know and whom you know. It slips away in small sums, so count those once a month.',
      'You spend on the people you love, and when your heart is heavy. A reserve of your own will make giving lighter.',
    ],
    self: [
      'Your gift is courage: you move while others still weigh. The habit to outgrow is taking every pause for a defeat.',
      'Your gift is steadiness: things grow near you. The habit to outgrow is waiting until you are completely ready.',
      'Your gift is perspective: you see the other side. The habit to outgrow is standing beside your life and watching it.',
      'Your gift is depth: people tell you the truth. The habit to outgrow is carrying moods that were never yours.',
    ],
  },
};
