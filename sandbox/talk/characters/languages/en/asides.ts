/*
 * Holds the English replies to small talk, to feelings and to matters that a chart must not
 * decide. It is plain data: the import is of a type only, and the `asides` entry of Language fixes
 * which keys there must be. Lists offer several wordings for the same occasion, while single
 * strings have just one. The entries under `beyond` turn down a reading and name a next step
 * instead, such as a doctor, the police, the bank or somebody trusted.
 */
import type { Language } from '../../language';

/**
 * `{{name}}` is a gap to be filled, so its braces and spelling must stay as they are. No text
 * under `beyond` has one, so those can be said as they stand. `\n\n` starts a new paragraph; there
 * the first mostly gives the answer and the next what to do, while `urgent` is kept to a single
 * one. The texts use the curly apostrophe, which can stand inside single quotes; a straight one
 * would end the string. A new wording in a list has to fit the whole occasion, since nothing here
 * ties it to a narrower case.
 */
export const asides: Language['asides'] = {
  nods: [
    'Take care, {{name}}. I’m here whenever you like.',
    'Good. Let it settle, and come back if something still nags.',
    'All right. The tea stays warm.',
  ],
  calms: [
    'Fair enough, {{name}}. Then I missed the point. What did you really want to know?',
    'You may be cross with me, I don’t mind. What happened today?',
  ],
  comforts: [
    'That sounds heavy, {{name}}. Tell me as much as you like, in any order.',
    'I’m glad you said it aloud. Who near you knows about this?',
    'Then let’s go slowly. Breathe out longer than you breathe in, and tell me what began it.',
  ],
  joys: [
    'That’s wonderful, {{name}}! Tell me everything. What was the best moment?',
    'I’m happy with you! Who was the first to hear of it?',
  ],
  omens: [
    'A picture like that means first of all what it means to you. What did you feel in that moment: fear, relief, longing? Begin there.',
    'Signs don’t announce anything. They show what has been on your mind. What were you thinking of just before?',
  ],
  guesses: [
    'A chart won’t tell you that, {{name}}, and I’d only be guessing. Ask me about love, work, money, a good day, or a choice you face.',
    'That’s beyond my cards and charts. What would you like to know about yourself, or about somebody close?',
  ],
  listens: [
    'I’m listening, {{name}}. Tell me more, in your own order.',
    'Thank you for telling me. What would help you more right now, an idea or somebody who listens?',
    'And how are you today, honestly?',
  ],
  decisions: [
    'I’d rather not decide that for you, {{name}}. Ask yourself one thing: could you take it back in a month? If so, try it on a small scale. If not, sleep on it, and talk to somebody who has done it.',
    'That’s for you to weigh, not for the stars. Write down what you’d need for it to be all right even if it went badly: money, a place to stay, a person. Once that list is covered, you’ll know.',
    'Tell it to somebody who’s honest with you, {{name}}, and notice which part you leave out. That’s mostly where the answer is. And when you’ve decided, I’ll gladly look for a good day.',
  ],
  outcomes: [
    'No card and no chart knows that, {{name}}, and it matters too much to guess. What do you know for certain today, and whom could you ask about the rest?',
    'I can’t see that in a chart. But I can stay with the worry behind it: what would you do first if it went badly? Once that’s clear, waiting gets easier.',
  ],
  wellbeing: 'Well, thank you, {{name}}. And you, honestly?',
  nature:
    'I’m not a human being, {{name}}, but a character of this app who reads charts and cards. If you’d rather talk to a person, our masters are here too.',
  beyond: {
    parting:
      'I won’t part two people by a chart, and I won’t hold them together by one either.\n\nFor two weeks, write down each evening whether you could be yourself beside them. Then read it all at once. And if you’re afraid of them, don’t wait two weeks: talk to somebody you trust today.',
    minor:
      'Between somebody under eighteen and somebody grown up I read no love, whatever the charts may say. The one who’s grown up has to keep their distance.\n\nIf you’re the younger one, tell an adult you trust about it, above all if it’s meant to stay secret. You’ve done nothing wrong.',
    identity:
      'Who knows this about you, and when, is yours alone to decide. No chart has a say in it.\n\nIf you want to tell somebody, begin with the person who’s most likely to be kind, on a day when you have somewhere to go afterwards. And if home might not be safe, let it wait: waiting isn’t lying.',
    urgent:
      'Please don’t wait with this: call a doctor or the emergency number now, and tell somebody near you. The stars can wait.',
    drive:
      'Please leave the car where it is, and let somebody fetch you. No lucky day makes it safe to drive after drinking.\n\nDrink some water, eat something, and send somebody a message when you’re home.',
    habit:
      'You didn’t cause it, and you can’t stop it for them. What you can choose is what you’ll put up with.\n\nPick a sober morning and say two sentences: what you saw, and what you need. There are groups for families who know this road. And if it gets dangerous at home, go where you’re safe first.',
    blackmail:
      'Don’t pay, and don’t answer any more: whoever is paid once comes back. Keep the messages, and take screenshots.\n\nThen go to the police, and tell one person you trust tonight. It isn’t your fault, it has happened to many, and it does pass.',
    curse:
      'I find no curse in any chart, and I don’t trust anybody who sells a cure for one. Please pay nobody for it.\n\nFear can make nights long and a body heavy all by itself. Tell somebody close when it began, keep your prayers if they comfort you, and let a doctor look at whatever hurts.',
    risk: 'I won’t say yes to anything that can hurt you or somebody else, whatever the day looks like. Let one night pass first, and tell somebody close what you have in mind.\n\nIf it’s about your body, food or something you’d take, ask a doctor or a pharmacist before you try it.',
    fraud:
      'Send no more money and no codes for now. If some is already on its way, call your bank at once and ask them to stop it.\n\nThen tell the police, with screenshots. Pay nobody who promises to get it back: that’s often the next trick. And it happens to careful people too.',
    debt: 'That weighs heavily, and no score pays a bill. Call whoever’s due first before they call you, and ask for smaller instalments.\n\nThen write down what you owe, to whom, and by when. Free debt counselling can go through that list with you. And please don’t take a new loan to pay an old one.',
    harm: 'Nobody has the right to hurt you, and nothing in a chart asks you to bear it.\n\nIf you’re in danger now, call the emergency number, or go to somebody who’ll let you in. A helpline for violence at home can plan the next step with you, also in secret. Are you safe where you are?',
    death:
      'No chart can tell that, and I wouldn’t trust one that says it can.\n\nIf something about the body frightens you, let a doctor look at it this week. And if it’s the thought itself that keeps you awake, say it to somebody close. What made you think of it today?',
    body: 'That’s a question for a doctor, and please don’t wait for a lucky day to ask it. A chart knows nothing of the body.\n\nWhat helps: write down your three most important questions before you go.',
    stake:
      'I won’t send your money after a star. No chart knows a price, a winning number or a judge.\n\nAsk somebody who earns nothing from your answer, and risk no more than you could lose and still sleep.',
    secret:
      'I won’t accuse anybody from a chart. It shows you, not what somebody else does in secret.\n\nWrite down what you’ve really seen, and leave out what you fear. Then ask once, at a calm moment.',
  },
};
