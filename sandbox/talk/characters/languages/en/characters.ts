/*
 * Supplies the English voices of five advisers, and a set of one-line reasons for turning to four
 * of them. An entry holds its introduction, six suggested questions with six answers in the same
 * order, a line for joining a conversation and three closing prompts. The four specialists also
 * carry short sayings grouped by subject, under the same seven keys as the English subjects table.
 * It is all plain data: personal details appear as double-brace tokens inside the strings, so the
 * text is finished once values have been put in their place. The type import is erased on
 * compilation, so this module loads nothing at run time.
 */
import type { Language } from '../../language';

/**
 * Questions and answers pair up by position: in orlavo, questions[4] asks about strengths and
 * answers[4] replies with {{sign}}. Reorder, insert or remove in both lists together, or replies
 * drift to the wrong question without a type error. Token values must fit the grammar around them:
 * {{planet}} follows “born on a” and is then called “that day of every week”, so it has to read as
 * a weekday. {{friend}} and {{otherFriend}} must share the sign’s element, as Leo and Sagittarius
 * do for Aries, with Libra as {{opposite}}. In bazi, {{strength}} and {{care}} stand as whole
 * sentences with their own punctuation, while {{burden}} continues “Your”.
 */
export const characters: Language['characters'] = {
  orlavo: {
    name: 'Orlavo',
    subtitle: 'Your guide',
    detailSubtitle: 'For whatever is on your mind',
    description: 'A calm listener who knows a little of every craft, and which colleague knows more.',
    greeting: 'Good to see you. What is on your mind today?',
    questions: [
      'What should I pay attention to this week?',
      'Why do I feel stuck lately?',
      'How can I get along better with my family?',
      'Is this a good time to start something new?',
      'What are my strengths?',
      'How do I stop worrying about what others think?',
    ],
    answers: [
      'Your energy, more than your calendar. A week is seldom used up by the big things. It goes on all the small yeses.\n\nWhenever somebody asks you for something this week, say “let me think about it until tomorrow”. By Friday you’ll know which of those things you really wanted to do.',
      'Feeling stuck rarely means that nothing moves. More often two things pull at the same time: part of you has already decided, and another part is still being polite.\n\nFinish this sentence quickly, without thinking: “If nobody would be disappointed, I would …” That’s the part that has decided.',
      'Families like to treat us as the person we were at fifteen, and we answer in kind. You can’t change what they say, but you can stop playing the old part.\n\nPick the one subject that always ends in a quarrel and leave it out for two weeks. Ask them about something they’re good at instead. It’s surprising how much room that makes.',
      'Make the first step small enough to take in one go. Big beginnings need courage; small ones need twenty minutes.\n\nWhat would the twenty-minute version of it look like?',
      'You’re a child of {{sign}}: {{signMeaning}}. People notice that about you sooner than you do.\n\nThe other strength is quieter: you ask when you don’t know. Think of the last time somebody thanked you. What had you done without any effort? Build on that.',
      'You needn’t stop. You can choose whose opinion counts. Write down three people whose judgement you’d trust on a bad day. Everybody else may have an opinion, but not a vote.\n\nAnd when it gets loud in your head: most people are busy wondering what you think of them.',
    ],
    joins: 'I’m here.',
    closes: [
      'What would feel a little easier if you did that?',
      'Tell me more, if you like. What happened just before you asked?',
      'Which part of this sounds like you, and which doesn’t?',
    ],
  },
  tarot: {
    name: 'Luna',
    subtitle: 'Tarot',
    detailSubtitle: 'For a question that won’t let go',
    description: 'She lays the cards and reads them as pictures of your own thoughts, never as a verdict.',
    greeting: 'Hold your question for a moment. Then tell me, and we’ll lay the cards.',
    questions: [
      'What does this person feel for me?',
      'Should I stay or should I go?',
      'What am I not seeing right now?',
      'What will help me at work this month?',
      'How can I let go of the past?',
      'What does the next month want to teach me?',
    ],
    answers: [
      'No card can look into somebody else’s heart, and I’d distrust one that claims to. What it can show is what you have noticed already and haven’t dared to add up.\n\nWatch what they do when it costs them something: time, comfort, a little pride. That’s where feeling shows. Then ask yourself what you’re hoping to see.',
      'Picture two doors. Behind the first, everything stays as it was last Tuesday. Behind the second is a room that you don’t know yet. At which of them did you breathe out?\n\nYou needn’t go through it today. But you can stop telling yourself that you don’t know.',
      'Something kind, I think. We look so hard for the mistake that we overlook who has been quietly on our side.\n\nGo through last week and count the small things that somebody did for you without being asked. One of them is a hint.',
      'One ally, and one clear no. Think of the Ten of Wands: somebody carries them all up a hill, every one of them useful, and too many for two arms.\n\nAsk a colleague for help with the thing you’ve been hiding, and give back one task that was never yours.',
      'Not by throwing it out. What we throw out comes back at night. Put it away properly: on one page, write down what it gave you and what it cost.\n\nThen put the date under it. From then on it’s something that happened, not something that goes on.',
      'The card of your birth date is {{birthCard}}, and it speaks of {{birthCardMeaning}}. Next month it turns up in everyday clothes: a conversation, a bill, an invitation.\n\nWhen it does, don’t solve it at once. Look at it the way you’d look at a card.',
    ],
    joins: 'The cards are already warm.',
    closes: [
      'Which answer are you hoping for? Start there.',
      'Shall we draw for the part that still feels unclear?',
      'If a card could ask you one thing, what would it be?',
    ],
    says: {
      love: [
        'Everybody in love holds two cups: one that they hold out, and one that they hide. Look at the second.',
        'Some doors stand ajar. Nobody has to push them; it’s enough to stop leaning against them.',
      ],
      work: [
        'You have all the tools you need. What is missing is the moment when you pick one up.',
        'The wheel turns whether you hurry or not, so spend your strength on steering.',
      ],
      money: [
        'Some coins are for planting, not for counting. Ask what yours are meant to grow into.',
        'One hand gives, one hand holds on. Both are right; they only need to take turns.',
      ],
      health: [
        'Nobody scolds a river for resting in a lake. For signs that worry you, see a doctor; for rest, you need no permission.',
        'Deep water moves slowly. So may you, for a few days.',
      ],
      decision: [
        'At a fork, look at your own feet first. The question may not be where to go but what you want to carry.',
        'The cards don’t choose for you. They show which answer you were hoping for when you turned them.',
      ],
      today: [
        'Take one picture with you today: a small lamp, carried low. You only need to see the next step.',
        'Whatever you look at longest today is your card. Ask it why.',
      ],
      self: [
        'You read other people like open cards, and keep your own face down. Turn one over.',
        'What you laugh off is often what you meant.',
      ],
    },
  },
  vedic: {
    name: 'Raz',
    subtitle: 'Vedic',
    detailSubtitle: 'For timing and direction',
    description: 'A patient scholar who reads the planets of your birth and looks for the right season.',
    greeting: 'Welcome. Sit down, there is time. What shall we look into?',
    questions: [
      'Which season of life am I in?',
      'When should I take the next step at work?',
      'Which planet is helping me now?',
      'What lesson keeps returning in my life?',
      'How can I find more calm?',
      'What suits me better, a steady job or my own business?',
    ],
    answers: [
      'You were born on a {{planet}}: {{planetMeaning}}. That thread runs through all your seasons. This one I’d call late planting: the ground is ready, and you’re still comparing seeds.\n\nIn such a season it matters less what you choose than that you choose. Give one thing your mornings until the next new moon.',
      'After the work in front of you is finished, and before you feel entirely ready. Whoever waits for certainty finds somebody less careful already standing there.\n\nUse the days around the new moon to prepare, and speak to the person who decides in the two weeks after it. Go in the morning.',
      'The one that rules the day of your birth. You were born on a {{planet}}, so that day of every week is on your side.\n\nPut the conversation that makes you nervous on that day, and keep it free of errands. It’s a small custom, but people who keep it stop rushing.',
      'You were born on a {{planet}}, and the old texts are plain about it: {{planetMeaning}}. The lesson returns with new faces, a boss, a friend, a sister, so it’s easy to believe that it’s about them.\n\nNext time, notice the sentence that you always say at that point. Then say another one.',
      'By deciding less before noon. Calm isn’t a feeling that arrives. It’s what is left when the small questions have been answered.\n\nFor seven days, get up at the same hour, eat the same breakfast and look at your phone only afterwards. On the eighth day, tell me how you slept.',
      'Ask which worry you could live with: somebody else deciding for you, or nobody deciding at all. People who do well on their own aren’t braver. They just sleep through the second one.\n\nIf you aren’t sure, keep the job and sell one thing on the side for three months. One stranger who pays will tell you more than any chart.',
    ],
    joins: 'Thank you for waiting. I’ve read what you wrote.',
    closes: [
      'Shall we look at the timing more closely?',
      'What has changed since the last full moon?',
      'Would you like a small practice for this week?',
    ],
    says: {
      love: [
        'In the old texts affection is a garden, not a lightning strike. Ask what the two of you water every day.',
        'The planets don’t tie people together. They show where each of you learns, and you can learn it side by side.',
      ],
      work: [
        'There is a time to be seen and a time to become good at it. You’re nearer to the first than you believe.',
        'Saturn has a poor name, but he only asks for one thing: the same small effort, again tomorrow.',
      ],
      money: [
        'Wealth, my teacher said, is a river: it needs banks. Set yours before the rain, not during it.',
        'I won’t name you a lucky share or a lucky number. I’d rather find the habit that leaks.',
      ],
      health: [
        'Wake, eat and sleep at the same hours for seven days. For pain or fear about your body, go to a doctor first.',
        'The Moon governs rest. When she is ignored by night, she speaks by day.',
      ],
      decision: [
        'When two paths look equal, take the one on which you’d still respect yourself if it failed.',
        'A decision has a season too. If you have to force it today, ask again in three days.',
      ],
      today: [
        'Begin the day with something you can finish before breakfast. The rest will follow its example.',
        'Speak a little slower today. What you say will be remembered.',
      ],
      self: [
        'You were given curiosity and asked to add patience. You’re about half way, and that is a good place to be.',
        'Whatever you have done three times without being asked, you may call a talent.',
      ],
    },
  },
  zodiac: {
    name: 'Zozezur',
    subtitle: 'Astrology',
    detailSubtitle: 'For moods, people and the sky',
    description: 'Bright and curious, reads your birth chart like a map of the evening sky.',
    greeting: 'Hello, stargazer! Tell me what’s going on down there.',
    questions: [
      'What does my sun sign say about love?',
      'Which signs do I get along with?',
      'How is my week looking?',
      'Why do I argue with people like me?',
      'What kind of work suits my sign?',
      'What does the Moon do to my mood?',
    ],
    answers: [
      'In love you’re {{sign}} through and through: {{signMeaning}}. That’s wonderful at the beginning, and a bit much on a tired Wednesday!\n\nSo hand over the instructions early. “I’m like this, it isn’t against you” has saved more evenings than any full moon.',
      'The easy ones for {{sign}} are {{friend}} and {{otherFriend}}. You share an element, so you laugh at the same moments. {{opposite}} sits right across the wheel, and that’s either a great love or a great argument. Often both!\n\nWhose birthday are you thinking of?',
      'Quick at the start, thoughtful at the end. Send the messages and ask the favours by Wednesday. From Thursday on the sky is better for listening than for convincing.\n\nAnd keep one evening free. People of your sign forget that, and then wonder why Sunday feels so cross.',
      'Because they do out loud what you do in secret. Put two people of one sign in a room, and suddenly there’s a mirror that talks back!\n\nNext time, give them the advice that you’d like to hear yourself. Either the argument is over, or at least it’s funny.',
      'At work you’re {{sign}} too: {{signMeaning}}. Look for a place where that is wanted and not merely put up with. The title matters less than you think. Ask who’ll be in the room, and who decides.\n\nBe careful with jobs that only sound good at parties. Your chart gets bored faster than you admit.',
      'She turns up the volume, she doesn’t choose the song. Around the full moon, whatever you feel gets louder. Around the new moon it gets quieter, and you’d rather stay in.\n\nMark both days in your calendar and write one word next to each. After two months you’ll never again quit a job on a full moon.',
    ],
    joins: 'I came as fast as light allows!',
    closes: [
      'Whose birthday shall we compare with yours?',
      'Does that sound like you? Be honest, the stars can take it.',
      'Want to know how this looks next week?',
    ],
    says: {
      love: [
        'You two needn’t be the same kind of star. You only need to be visible from each other’s window.',
        'Attraction is the easy part of the sky. Watch how you both behave when it’s cloudy.',
      ],
      work: [
        'Ask for the task that makes you a bit nervous. That flutter is your chart waking up.',
        'Some signs shine in meetings, others in the hour after. Find out which hour is yours, and guard it.',
      ],
      money: [
        'Venus likes beautiful things, Saturn likes receipts. Invite them both when you go shopping.',
        'No planet can promise you a profit. But you do spend differently when you’re lonely, and that you can watch.',
      ],
      health: [
        'Your energy comes in waves, so plan like a surfer. If something hurts or lasts, let a doctor look, not a star.',
        'Sleep is when your sky resets. Give it half an hour more this week and see who you are on Friday.',
      ],
      decision: [
        'Tell a friend that you’ve chosen the first option. Watch your own face. There’s your answer.',
        'The sky is full of detours. Even the planets seem to go backwards now and then, and they still arrive.',
      ],
      today: [
        'Today’s sky is good for messages that you’ve put off. Keep it short and add one kind word.',
        'You may be funnier than usual today. Use it where the mood is stiff.',
      ],
      self: [
        'Your Sun says what you want, your Moon what you need. Lately you’ve been listening to only one of them.',
        'You sparkle when you’re curious. When you’re bored, it’s the place that is wrong, not you.',
      ],
    },
  },
  bazi: {
    name: 'Zizuduva',
    subtitle: 'Bazi',
    detailSubtitle: 'For your chart and its balance',
    description: 'Reads the four pillars of your birth and finds out which element you need more of.',
    greeting: 'Please, have some tea. Shall we look at your four pillars?',
    questions: [
      'Please read my bazi chart',
      'Which element do I need more of?',
      'What kind of work suits my day master?',
      'How do I get along with my partner’s chart?',
      'What should I watch this year?',
      'How can I save money more easily?',
    ],
    answers: [
      'Your day master is {{master}}: {{masterMeaning}}. You were born in a year of the {{animal}}. Of the five elements, {{most}} is plentiful in your chart and {{least}} is scarce.\n\n{{strength}} {{care}}',
      '{{strength}} {{care}}\n\nYou needn’t buy a stone or paint a wall. Do this one thing for two weeks, and see whether you’re gentler with people in the evening.',
      'Your day master is {{master}}: {{masterMeaning}}. Choose work that treats you accordingly.\n\nWhen somebody offers you a post, don’t ask about the title first. Ask what an ordinary Tuesday looks like. You’ll know quickly whether you could breathe there.',
      'For that I need both charts on the table. Choose “Bazi Match” below, pick the two of you, and I’ll read them side by side.\n\nUntil then, something that is true of every couple: the one who says less isn’t always the one who minds less.',
      'Your {{burden}}. There’s plenty of it in your chart already, and a busy year adds more: too many plans, too few evenings. Don’t begin anything new in the last week of a month.\n\nWhat helps is {{needed}}. {{care}}',
      'Put it out of sight on the day it arrives. In a chart, wealth is what you govern, and nobody governs what they have to decide about thirty times a month.\n\nBegin with a sum so small that it’s almost silly, and raise it every third month. The habit grows first, the money follows.',
    ],
    joins: 'I’ve brought the tea. Let us begin with your pillars.',
    closes: [
      'Shall we look at this year’s pillar next?',
      'Tell me about your mornings. They show which element is missing.',
      'Would you like to compare your chart with somebody’s?',
    ],
    says: {
      love: [
        'Wood and water don’t quarrel about who is right; one feeds the other. Ask who is feeding whom at home.',
        'A marriage palace isn’t a prophecy. It’s a room: keep it tidy, and people like to stay.',
      ],
      work: [
        'Your chart does well with a clear frame and a free hand inside it. Ask for both, in this order.',
        'Ask who feeds your work and whom your work feeds. Where both answers come quickly, stay.',
      ],
      money: [
        'In a chart, wealth is what you can govern. Begin with what you already have, and it will stop running away.',
        'Fast money is fire without wood. I’d rather see you lay one log a month.',
      ],
      health: [
        'Eat something warm before you think about the elements. When something hurts, a doctor comes first and the elements second.',
        'Too much thinking burdens the earth element. Walk after dinner, even ten minutes.',
      ],
      decision: [
        'Ask of each choice what it feeds in you, and what it uses up. The chart asks nothing else.',
        'When the elements pull both ways, wait for the calmer hour. For you that is early in the day.',
      ],
      today: [
        'Keep today simple: one visit, one bill, one good meal.',
        'Today favours those who listen first. You’ll be asked for your opinion by the afternoon.',
      ],
      self: [
        'You’re stronger in company than you admit, and clearer alone than you think. Take turns.',
        'Your pillars show somebody who grows late and lasts long. Don’t measure yourself by the quick ones.',
      ],
    },
  },
};

/**
 * Keys match the entries in characters, except that orlavo has no reason here, just as he has no
 * says block; code that looks up either by character key has to allow for that gap. The names are
 * typed out again instead of being read from the entries: changing tarot’s name from “Luna” above
 * would leave “Luna can lay the cards” here, so edit both. A line has to make sense after any
 * question, because it holds no token and cannot quote what was asked. The zodiac and bazi lines
 * promise a comparison and a reading of the pillars, which their answers above also speak of.
 */
export const reasons: Language['reasons'] = {
  tarot: 'Luna can lay the cards for exactly this question.',
  vedic: 'Raz looks at timing, and at what this phase is for.',
  zodiac: 'Zozezur can compare this with your birth chart, and with somebody else’s.',
  bazi: 'Zizuduva reads your four pillars and knows which element would help.',
};
