/*
 * Holds the English building blocks for advice on seven subjects. A subject has a display label
 * and three pools of sentences, which follow the course of a reply: an opening that acknowledges
 * the question, an insight that looks at it, and a step to try. The sentences in a pool are
 * alternatives that do not refer to one another, so one can be picked without the rest. The keys
 * are the same as those of the says blocks in the characters table, which lets a general insight
 * and a character’s own saying be found with one subject key.
 */
import type { Language } from '../../language';

/**
 * Keys are identifiers and labels are display text, and the two may differ: health is shown as
 * “Wellbeing” and self as “You”, so reword a label freely but leave its key alone. Pool sizes are
 * uneven, with three insights for six of the subjects and seven for self, so an index should come
 * from the length of the array at hand; index 5 is valid for self.insights and undefined for
 * love.insights. In every opens pool one of the three lines contains {{name}} with punctuation set
 * around it: an empty name would turn “Good timing, {{name}}.” into “Good timing, .”. The health
 * texts point to a doctor for lasting or worrying complaints, a limit to keep when rewording, and
 * the money texts likewise promise no profit.
 */
export const subjects: Language['subjects'] = {
  love: {
    label: 'Love',
    opens: [
      'Matters of the heart, then.',
      'Let’s look at this gently, {{name}}.',
      'Thank you for trusting me with this.',
    ],
    insights: [
      'Love rarely asks for more effort. Mostly it asks for one honest sentence, said at a quiet moment.',
      'Notice how you feel an hour after you’ve seen them. Lighter, or smaller? That tells you more than any message.',
      'Two people needn’t be alike. It’s enough that both want to understand.',
    ],
    steps: [
      'Say one thing this week that you usually only think.',
      'Plan an evening together without a screen, and let the other choose the place.',
      'Before you write back, wait for one breath and ask what you really want to know.',
      'Do something tonight that is only for you. It changes how you enter the room.',
    ],
  },
  work: {
    label: 'Work',
    opens: [
      'So it’s about work.',
      'Work takes up a good part of a life, so let’s take it seriously.',
      'I see, {{name}}. Let’s sort this out.',
    ],
    insights: [
      'You may be carrying work that nobody asked you to carry. It’s worth finding out which part is really yours.',
      'When a job feels heavy, it’s seldom the whole job. Usually it is one person, one task or one hour of the day.',
      'This is a time for roots: one skill, practised until others ask you for it.',
    ],
    steps: [
      'Write down three things you did well this month. You’ll need that list sooner than you think.',
      'Choose the hour in which you are sharpest and keep it free of messages for a week.',
      'Ask one person you respect what they’d trust you with.',
      'Finish the smallest open task today, before anything else.',
    ],
  },
  money: {
    label: 'Money',
    opens: [
      'Let’s talk about money, calmly.',
      'A sensible question, {{name}}.',
      'Money is easier to look at together.',
    ],
    insights: [
      'Money worries grow in the dark. Written on one sheet of paper they are usually smaller, and always clearer.',
      'No chart can promise you a profit. But a small habit can be changed.',
      'You needn’t be richer to feel safer. A small sum that you never touch does more for your sleep than a large plan.',
    ],
    steps: [
      'Note every expense for seven days, without judging any of them.',
      'Put a small fixed sum aside on the day your money comes in, not at the end of the month.',
      'Wait two nights before any purchase that you hadn’t planned.',
      'Before you sign or lend anything, have somebody read it who gains nothing from it.',
    ],
  },
  health: {
    label: 'Wellbeing',
    opens: [
      'How are you feeling right now?',
      'Let’s be kind to your body for a moment.',
      'I’m glad you ask before it gets louder, {{name}}.',
    ],
    insights: [
      'Your body has been patient with you. Ask it what it needs, and ask a doctor about whatever worries you.',
      'Tiredness is a message, not a weakness. If it stays for weeks, let a doctor take a look.',
      'Balance begins with sleep, water and meals at regular hours.',
    ],
    steps: [
      'Go to bed half an hour earlier three times this week.',
      'Take a walk in daylight, and leave the phone in your pocket.',
      'Drink a glass of water before your second coffee.',
      'If something has hurt for more than two weeks, make an appointment with a doctor today.',
    ],
  },
  decision: {
    label: 'Decision',
    opens: [
      'A fork in the road.',
      'Two ways, and both have kept you awake.',
      'Let’s slow this down, {{name}}.',
    ],
    insights: [
      'You seem to know both sides well already. What is missing isn’t a reason but permission.',
      'A good choice doesn’t feel loud. It feels like putting down a bag.',
      'Ask yourself which of them would still be right in three years.',
    ],
    steps: [
      'Live one whole day as if you had decided for the first way, the next as if for the second. Compare the evenings.',
      'Write down what you’d lose with each choice, not what you’d win.',
      'Set yourself a date, and stop weighing until then.',
      'Ask what you’d tell your best friend, and use the same voice with yourself.',
    ],
  },
  today: {
    label: 'Today',
    opens: [
      'Let’s see what this day is made of.',
      'Good timing, {{name}}.',
      'A look at the next hours, then.',
    ],
    insights: [
      'Today is better for finishing than for starting. One small thing done by noon will carry the rest.',
      'Something will ask for a quick answer today. Let it wait until you’ve had your tea.',
      'Leave a gap somewhere in your day. The best part of it may not be on your list.',
    ],
    steps: [
      'Do the thing you’re avoiding first, and do it badly if you must.',
      'Answer one message that has been waiting too long.',
      'Keep twenty minutes this afternoon for nothing at all.',
      'Tell somebody what you like about them.',
    ],
  },
  self: {
    label: 'You',
    opens: [
      'Let’s look at you for a moment, {{name}}.',
      'A good question to come back to now and then.',
      'Let me tell you what I see.',
    ],
    insights: [
      'You are quicker to understand others than to explain yourself, so people think you need less than you do.',
      'You bend in small things and hardly ever in large ones. People should know the difference, so tell them.',
      'Your chart is a map, not an order. The walking is yours.',
      'What you call being too sensitive is also how you notice things in time.',
      'You’re at your best when somebody trusts you with the beginning of a thing.',
      'You are the one who lights the lamps and then says it was nothing.',
      'There are two of you, one who dares and one who checks the locks. They make a good team.',
    ],
    steps: [
      'Ask two friends what they come to you for. Their answers will resemble each other.',
      'Drop one thing this week that you only do out of habit.',
      'Write down one wish without explaining it.',
      'Next time you’re praised, say thank you and nothing else.',
    ],
  },
};
