/*
 * Answers a written message from the asker's own birth chart, in every language at once. The text
 * is first brought to its usual spelling. A weighty matter is met with an aside and needs no
 * profile; anything else needs a default profile and a wish that can be heard, and goes to
 * `giveVerdict` once for each language. `undefined` means that the chart has nothing to say, and
 * `replyTo` in a conversation then looks for another reply.
 */
import { raisesToday } from '../../fortune-tasks/tasks';
import { inEveryLanguage, type Translated } from '../../languages';
import type { Person } from '../../people/person';
import { profilesOf } from '../../profiles/profiles';
import type { Store } from '../../store';
import { hearWeight } from '../../talk/characters/asides/hear-weight';
import { hearMatter } from '../../talk/characters/hearing';
import { LANGUAGES } from '../../talk/characters/languages';
import { asSpelled } from '../../talk/characters/spelling';
import { giveVerdict } from '../../talk/characters/verdicts/give-verdict';
import { hearHorizon } from '../../talk/characters/verdicts/horizons';
import { hearLuckyThing, hearWish } from '../../talk/characters/verdicts/wishes';

/** The month, the hour, the yes or the person that is asked for, or why it isn't given: as the characters would say. */
export function answerByChart(store: Store, asker: Person, text: string): Translated | undefined {
  const message = asSpelled(text);
  // Heard before the profile is looked up, so that it is met for people without one too.
  const weight = hearWeight(message);
  if (weight)
    return inEveryLanguage((language) => {
      const lines = LANGUAGES[language].asides[weight];
      // The length of the message picks the line, so the same words get the same line and nothing
      // has to be remembered. With 14 letters and 4 lines it is 14 % 4 = 2, the third. An empty
      // list gives an empty text.
      return lines[message.length % lines.length] ?? '';
    });
  const profile = profilesOf(store, asker).find(({ defaultUserProfile }) => defaultUserProfile);
  const wish = hearWish(message);
  const subject = hearMatter(message) ?? 'self';
  // Questions of health get no verdict from a chart, whatever the wish. A mere outlook is left to
  // the other replies as well.
  if (!profile || !wish || wish === 'outlook' || subject === 'health') return undefined;
  return inEveryLanguage((language) => {
    const { answer } = giveVerdict({
      wish,
      subject,
      profile,
      horizon: hearHorizon(message),
      thing: hearLuckyThing(message),
      roleId: 'orlavo',
      language,
      now: new Date(store.clock.now()),
      timeZone: profile.birthPlace.timezone ?? 'UTC',
      raises: raisesToday(store, asker.id),
    });
    // `{{name}}` stays as it is here: whoever sends the answer fills it in. The chat shows plain
    // text, so the marks for bold are taken out.
    return `{{name}}: ${answer.replaceAll('**', '')}`;
  });
}
