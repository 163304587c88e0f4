/*
 * Builds a Markdown text from the facts it is given and, for each of `AREAS`, its insights and
 * steps.
 */
import { AREAS } from '../../home/fortunes/months';
import { fill } from './describe';
import { insightsInto } from './reply';
import { chooseNew, type Speech } from './speech';

/** A long answer with headings, lists and a table, for whoever asks for details. */
export function explain(speech: Speech, facts: string[]): string {
  const { texts, name } = speech;
  const { talk, subjects } = texts;
  const list = (lines: readonly string[]) => lines.map((line) => `- ${line}`).join('\n');
  // The last step of an area goes into the table, and its list leaves it out: of three steps, two
  // are listed.
  const rows = AREAS.map((area) => `| ${subjects[area].label} | ${subjects[area].steps.at(-1)} |`);
  // Blank lines part the blocks, but the table's rows need single breaks, as a blank line would
  // end it.
  return [
    `# ${fill(talk.longTitle, { name })}`,
    chooseNew(speech, subjects[speech.subject].opens),
    `## ${talk.longFacts}`,
    list(facts),
    ...AREAS.flatMap((area) => [
      `## ${subjects[area].label}`,
      ...insightsInto(speech, area),
      `**${talk.longSteps}**`,
      list(subjects[area].steps.slice(0, -1)),
    ]),
    [`| ${talk.longTable.join(' | ')} |`, '| --- | --- |', ...rows].join('\n'),
    talk.longEnd,
  ].join('\n\n');
}
