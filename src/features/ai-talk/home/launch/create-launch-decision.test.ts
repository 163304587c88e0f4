import { expect, it } from 'vitest';
import type { ChatLaunchIntent } from './chat-launch-intent';
import { createLaunchDecision, type LaunchSources } from './create-launch-decision';
import type { FortuneAnalysisLaunch } from './fortune-insight-handoff';

const intent = { fortuneMode: 'eastern-fortune-telling' } as ChatLaunchIntent;
const analysis = { fortuneMode: 'zodiac' } as FortuneAnalysisLaunch;
const nothing: LaunchSources = { fortuneAnalysis: null, profileQuestion: null };

const decideAll = (...visits: Partial<LaunchSources>[]) => {
  const decide = createLaunchDecision();
  return visits.map((visit) => {
    const start = decide({ ...nothing, ...visit });
    return start && [start.roleId, start.launch?.kind, start.launch?.initialPrompt];
  });
};
const prompt = (text: string) => ['orlavo', 'initial-prompt', text];

it.each<[string, Partial<LaunchSources>[], unknown[]]>([
  [
    'a prompt once, and again with a new token',
    [
      { initialPrompt: ' Why? ', entryToken: 'a' },
      { initialPrompt: 'Why?', entryToken: 'a' },
      { initialPrompt: 'Why?', entryToken: 'b' },
    ],
    [prompt('Why?'), null, prompt('Why?')],
  ],
  ['nothing for a blank prompt', [{ initialPrompt: '  ' }], [null]],
  [
    'a question once, with the character of its fortune mode',
    [{ profileQuestion: intent }, { profileQuestion: intent }, { profileQuestion: { ...intent } }],
    [['bazi', 'profile-question', undefined], null, ['bazi', 'profile-question', undefined]],
  ],
  [
    'the analysis before the question',
    [{ profileQuestion: intent, fortuneAnalysis: analysis }],
    [['zodiac', 'fortune-analysis', undefined]],
  ],
  [
    'the chosen character when nothing else waits, and not by itself again',
    [{ directRoleId: 'vedic' }, { directRoleId: 'vedic', isDirectTried: true }],
    [['vedic', undefined, undefined], null],
  ],
  [
    'the chosen character before everything else',
    [
      { directRoleId: 'vedic', isDirectFirst: true, initialPrompt: 'Why?' },
      { directRoleId: 'vedic', isDirectFirst: true, isDirectTried: true, initialPrompt: 'Why?' },
    ],
    [['vedic', undefined, undefined], null],
  ],
])('begins %s', (_, visits, starts) => {
  expect(decideAll(...visits)).toEqual(starts);
});
