/*
 * Holds the English replies for messages that a chart or a card should not answer, or that ask for
 * no reading. Most keys hold a list of replies that can stand in for one another, while wellbeing
 * and nature hold a single text, and beyond holds one text for each kind of question that is
 * refused. The keys pressure, oneRoof and kin are the values hearFamily returns, so renaming one
 * here breaks that match. The import is for types alone and is gone at run time.
 */
import type { AsideWords } from '../aside-words';

/**
 * {{name}} is a slot to be filled before the text is shown, and its spelling must stay exact. The
 * comma before it belongs to the text, so an empty name would leave “Take care, .” unless the
 * filling tidies up. Every list has at least one reply without the slot, but wellbeing and nature
 * have none, and the texts under beyond do without it. \n\n starts a new paragraph. The replies
 * for urgent and harm name no telephone number, because one that is right in one country is wrong
 * in the next. The curly ’ needs no escape inside single quotes; a straight one would end the
 * string.
 */
export const en: AsideWords = {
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
  pressure: [
    'Whoever presses you is mostly afraid for you: that you’ll be alone, or that people will talk. Ask what they’re afraid of, and you’ll be talking about that, and no longer about what’s wrong with you.\n\nThen say one sentence, and always the same: “I’ve heard you, and this one I’ll decide myself.” After it, change the subject.',
    'You needn’t win this argument, {{name}}. It’s enough not to have it at every meal. On a good day, tell the gentlest of them what you want, and when you’ll talk about it again.\n\nUntil then, “not today” is a whole answer.',
  ],
  oneRoof: [
    'Settle the small things early, while everybody is still polite: who cooks, who knocks, which evening is yours. Speak with your partner first, the two of you alone, so that the house has one answer and not two.\n\nAnd keep one door that you may close without explaining.',
    'People who live in somebody else’s home are often afraid of being in the way. Give them something that is theirs to look after, and they won’t look for it in your kitchen.\n\nAgree on a day, a month from now, to talk about how it’s going. Much is easier to bear with a date beside it.',
  ],
  kin: [
    'In a family, an old quarrel likes to borrow a new reason. Ask yourself what this one is really about: respect, fairness, or being heard.\n\nThen begin with a sentence that has no “always” and no “never” in it, and leave the room for a while before it gets loud.',
    'You can’t change how they talk, {{name}}, but you can choose when you answer. Wait a day, and then talk outside, on a walk or in the car. It’s easier to be kind side by side than face to face.',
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
  wellbeing: 'Well, thank you, {{name}}. And you, honestly?',
  nature:
    'I’m not a human being, {{name}}, but a character of this app who reads charts and cards. If you’d rather talk to a person, our masters are here too.',
  beyond: {
    urgent:
      'Please don’t wait with this: call a doctor or the emergency number now, and tell somebody near you. The stars can wait.',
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
