import type { Language } from '../../language';

export const subjects: Language['subjects'] = {
  love: {
    label: 'Love',
    opens: [
      'Matters of the heart, then.',
      'Let’s look at this gently, {{name}}.',
      'Thank you for trusting me with this.',
    ],
    insights: [],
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
    insights: [],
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
    insights: [],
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
    insights: [],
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
    insights: [],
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
    insights: [],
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
    insights: [],
    steps: [
      'Ask two friends what they come to you for. Their answers will resemble each other.',
      'Drop one thing this week that you only do out of habit.',
      'Write down one wish without explaining it.',
      'Next time you’re praised, say thank you and nothing else.',
    ],
  },
};
