/*
 * Offers English replies for fifteen concrete troubles, mostly with family, love, work and
 * friends, which are narrower than the seven general subjects. A key leads to two alternative
 * replies that approach the same trouble from different sides, often one about understanding it
 * and one about something to do. A reply is a complete piece of advice, not a fragment to be
 * joined to others. Where it has two paragraphs, the line breaks inside the string separate them.
 * Seven of the keys have one reply that addresses the person through {{name}}; the other eight
 * have no token.
 */
import type { Language } from '../../language';

/**
 * Several keys lie close together and are easy to mix up. The quiet replies are for somebody close
 * who has stopped talking and can be sat beside, while silence is about messages left unanswered.
 * Likewise kin deals with a quarrel in the family, pressure with relatives who push for a
 * decision, and oneRoof with sharing a home. Order matters in setback: the first reply says to do
 * nothing today and the second starts with “Tomorrow”, so they read naturally in that sequence.
 * The first feelings reply shares its “time, comfort, a little pride” wording with the first tarot
 * answer; rewording one leaves the other as it was. Apostrophes inside the strings are the curly
 * kind, since a straight one would end a single-quoted string unless escaped.
 */
export const troubles: Language['troubles'] = {
  pressure: [
    'Whoever presses you is mostly afraid for you: that you’ll be alone, or that people will talk. Ask what they’re afraid of, and you’ll be talking about that, and no longer about what’s wrong with you.\n\nThen say one sentence, and always the same: “I’ve heard you, and this one I’ll decide myself.” After it, change the subject.',
    'You needn’t win this argument, {{name}}. It’s enough not to have it at every meal. On a good day, tell the gentlest of them what you want, and when you’ll talk about it again.\n\nUntil then, “not today” is a whole answer.',
  ],
  oneRoof: [
    'Settle the small things early, while everybody is still polite: who cooks, who knocks, which evening is yours. Speak with your partner first, the two of you alone, so that the house has one answer and not two.\n\nAnd keep one door that you may close without explaining.',
    'People who live in somebody else’s home are often afraid of being in the way. Give them something that is theirs to look after, and they won’t look for it in your kitchen.\n\nAgree on a day, a month from now, to talk about how it’s going. Much is easier to bear with a date beside it.',
  ],
  quiet: [
    'When somebody close goes quiet, it’s seldom only about you. Sit down beside them, not opposite, and say one sentence: “I miss talking to you.” Then leave a pause, even a long one.',
    'Ask for something small, {{name}}: ten minutes of tea without phones, three evenings this week. Don’t ask “What’s wrong?” but “What was the hardest part of today?” And if the silence is meant to punish you, tell somebody you trust about it.',
  ],
  kin: [
    'In a family, an old quarrel likes to borrow a new reason. Ask yourself what this one is really about: respect, fairness, or being heard.\n\nThen begin with a sentence that has no “always” and no “never” in it, and leave the room for a while before it gets loud.',
    'You can’t change how they talk, {{name}}, but you can choose when you answer. Wait a day, and then talk outside, on a walk or in the car. It’s easier to be kind side by side than face to face.',
  ],
  silence: [
    'Silence is hard to read, and the head fills it with the worst. Send one more message that needs no answer, something light, and then leave the phone in another room until tomorrow.',
    'Look at what they do over two weeks, not over two hours. If you’re always the one who writes first, that’s an answer too, even if it isn’t a kind one.',
  ],
  ex: [
    'Before you answer, ask what has changed since then: in them, and in you. Missing somebody isn’t a reason yet. A change is.',
    'You needn’t reply tonight. Write down how you felt in the last month you had together, not in the first. Then read the message again.',
  ],
  heartbreak: [
    'I’m sorry, {{name}}. It hurts because it was real. For two weeks, don’t look at their pictures: each look takes you back to the first day.',
    'Getting over somebody doesn’t happen in the head. Change one thing that you used to do together, the café, the way home, the Sunday evening, and share it with somebody who’s glad to see you.',
  ],
  single: [
    'That isn’t a fault, {{name}}, and there’s no timetable. While others hurried, you’ve learned what you won’t put up with.',
    'New people seldom turn up in a week that’s always the same. Change one evening: a course, the friends of a friend, a group that goes walking. Go three times before you decide whether it’s for you.',
  ],
  colleagues: [
    'Write down what happened, with the date, as dryly as a bill. It calms you, and if you ever have to take it further up, you’ll bring more than your anger.',
    'Speak to them once, alone, and about one thing only: what happened, what it did to your work, and what you’d like next time. In front of others, people only defend themselves.',
  ],
  friends: [
    'Ask them once, plainly and alone, what happened, and don’t ask the others. A good friendship can bear that question.',
    'Some friendships end without a quarrel, like a season. You may miss it, and still look at who has stayed: who wrote to you first this week?',
  ],
  pupil: [
    'A child who won’t learn is often afraid of being bad at it. Don’t ask about marks tonight. Ask what the silliest thing at school was, and listen to the end.',
    'Make it small: fifteen minutes, the same table, the same hour, and you beside them with work of your own. Praise the beginning, not only the result.',
  ],
  setback: [
    'I’m sorry, {{name}}. That hurts, and it says nothing about what you’re worth. Do nothing about it today: eat something warm, and tell one person who won’t ask “What now?”',
    'Tomorrow is soon enough for the first step, and it may be a small one: find out what’s still open, a second try, a deadline, somebody who’s been through it. Most ways on can’t be seen on the first day.',
  ],
  badLuck: [
    'A bad patch isn’t a verdict on you, {{name}}. Write down what went wrong this week, and cross out whatever was mere chance. What’s left is usually one thing, and one thing can be mended.',
    'When everything sticks, make the day smaller: one thing finished, one meal at a table, one early night. Luck finds people more easily when they’ve slept.',
  ],
  lent: [
    'Ask once more, kindly and in writing, with a sum and a date: “Could you send half by the tenth?” A clear question is easier to answer than a reproach.',
    'Decide tonight what you’d do if it never came back. Then you can talk to them without anger, and you’ll know what you won’t lend again.',
  ],
  feelings: [
    'I can’t look into somebody else’s heart, only at what they do. What do they give you when it costs them something: time, comfort, a little pride? That’s where feeling shows.',
    'Make it easy for them to show you. Suggest something small, with a day and a place. A yes, or another day in its place, tells you more than a month of guessing.',
  ],
};
