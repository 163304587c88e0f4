/*
 * Provides the English sentences that belong to the conversation itself and not to one character
 * or subject: greeting, thanks, recalling an earlier remark, handing over between colleagues,
 * replies to danger and grief, and the headings of a longer reading. Most are templates with
 * double-brace tokens, while the danger reply is complete as written.
 */
import type { Language } from '../../language';

export const talk: Language['talk'] = {
  hello: 'Hello, {{name}}.',
  thanks: 'You’re welcome, {{name}}. I’m glad if it helped. Come back and tell me how it went.',
  again: 'You said “{{quote}}” a while ago, and here we are again, so it matters.',
  takesOver: 'You asked {{colleague}}: “{{quote}}”',
  danger:
    'I’m very glad you told me. What you’re carrying is too heavy to carry alone, and I’m not enough for this.\n\nPlease call your local emergency number or a crisis line now, or go to somebody you trust and say the same words to them. Stay with people tonight. And if it’s somebody else you fear for, stay with them and make the call together.\n\nIs there somebody near you whom you can reach this minute?',
  staysClose: [
    'I’m still here, {{name}}. Please make that one call now: the emergency number, a crisis line, or whoever comes to mind first. You needn’t find good words. “I don’t want to be alone with this” is enough.',
    'We can look at all the rest later, {{name}}. First, somebody has to know how you are. Who could be with you until tomorrow?',
    'Put away whatever could hurt you, and go where people are: to a neighbour, to friends, to a hospital. This comes in waves, and the highest one passes too.',
  ],
  sorrow:
    'I’m so sorry, {{name}}. No card and no chart makes this lighter, and I won’t pretend that one does.\n\nYou don’t have to be strong for everybody today. Eat something warm, sleep when you can, and tell one person how you really are.\n\nWould you like to tell me about them?',
  thinking:
    '{{name}} asks about this subject: {{subject}}. {{fact}} I’ll say what I notice first, then offer one small step, and I won’t promise anything that nobody can know.',
  longTitle: 'A closer look for {{name}}',
  longFacts: 'What your birth says',
  longSteps: 'Small steps',
  longTable: ['Area', 'Begin with this'],
  longEnd: 'Take from this what fits, and leave the rest. You know your life better than any chart does.',
};
