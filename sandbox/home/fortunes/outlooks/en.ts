/*
 * Holds English sentences for fortunes, as plain data without logic. The tides open a fortune and
 * are sorted by period and then by score, and each of them names its own span, such as "This
 * week". The lists for love, work, money and health never say today, this week or this month, so
 * that a line fits whichever period it lands in.
 */
import type { Outlook } from '../outlook';

/**
 * The levels of a period go by position: daily[0] is for low scores and daily[2] for high ones.
 * Swapping two would still pass the type check, yet open a bright day with "Today moves slowly".
 * The type fixes three levels for each period, but not how many lines a level or an area holds.
 * Here that is one for a year, month or week, two for a day and five for an area.
 */
export const en: Outlook = {
  tides: {
    annual: [
      ['A year for roots rather than branches: what you strengthen now will carry the next one.'],
      ['A steady year. Only when you look back will you see how far you’ve come.'],
      ['A generous year. Say yes a little more often than you’re used to.'],
    ],
    monthly: [
      ['This month clears the table. Let go of one promise that has gone stale.'],
      ['This month rewards whoever keeps a rhythm, not whoever sprints.'],
      ['This month brings people together, and you’re often the reason.'],
    ],
    weekly: [
      ['This week starts with a headwind. Keep the second half free for what matters.'],
      ['This week is made of small errands that turn out to be important.'],
      ['This week opens easily: make the first call yourself.'],
    ],
    daily: [
      [
        'Today moves slowly, and kindly. Finish one thing before you start the next.',
        'Today calls for soft shoes: go gently, and leave the big talks for later.',
      ],
      [
        'Today runs on an even keel. Small steps carry further than you expect.',
        'Today looks ordinary and hides one good surprise. Keep your eyes open.',
      ],
      [
        'Today has the wind behind it, and doors open at the first knock.',
        'Today is bright. What you’ve been putting off will take half the time.',
      ],
    ],
  },
  love: [
    'A question asked with real interest does more than any compliment.',
    'Somebody remembers a small kindness of yours, and would like to return it.',
    'Old hurt speaks up when you’re tired. Answer it after a night’s sleep.',
    'Laughing about the same silly thing brings you closer than a serious talk.',
    'Say what you’d like instead of what you miss.',
  ],
  work: [
    'An idea that you dropped fits now. Look through your old notes.',
    'Somebody watches how calmly you deal with trouble, and will remember it.',
    'Ask for the deadline before you say yes.',
    'Two people want the same thing from you. Let them talk to each other.',
    'What bores you can be done more simply, and you already know how.',
  ],
  money: [
    'A subscription that you’ve forgotten is still costing you. Find it.',
    'Good things come used, borrowed or shared.',
    'An honest talk about who pays what spares you a quarrel.',
    'Your skill is worth more than you ask for it. Name the higher sum first.',
    'A pleasure that you’ve planned tastes better than three that you haven’t.',
  ],
  health: [
    'Your shoulders know how much you carry. Let them drop, now.',
    'Something warm before noon lifts the whole day.',
    'You sleep better when the last hour belongs to nobody.',
    'Ten minutes of fresh air are worth more than another coffee.',
    'Eat slowly once, and notice when you’ve had enough.',
  ],
};
