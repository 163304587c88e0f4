export interface RuleLine {
  /** Such as "2.". */
  marker?: string;
  text: string;
}

/** The operators' rules as lines, of which those that begin with a number stand in a list. */
export const readRules = (rules: string): RuleLine[] =>
  rules
    .split(/\r?\n/)
    .filter((line) => line.trim() !== '')
    .map((line) => {
      const [, number, text] = /^\s*(\d+)[.、)]\s*(.*)$/.exec(line) ?? [];
      return number === undefined ? { text: line } : { marker: `${number}.`, text: text ?? '' };
    });

export const numbered = (texts: readonly string[]): RuleLine[] =>
  texts.map((text, index) => ({ marker: `${index + 1}.`, text }));
