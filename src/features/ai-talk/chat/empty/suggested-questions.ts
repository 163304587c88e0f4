/**
 * Orders the suggested questions and cuts off those that show, leaving the lists passed in
 * untouched.
 */
const SHOWN = 3;

export const getShownQuestions = (questions: readonly string[]): readonly string[] =>
  questions.slice(0, SHOWN);

const areQuestionListsEqual = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((question, index) => question === other[index]);

function getRandomizedQuestions(questions: readonly string[]): string[] {
  const rest = [...questions];
  // Each turn moves one random question out of `rest`, so none is lost or doubled.
  return questions.flatMap(() => rest.splice(Math.floor(Math.random() * rest.length), 1));
}

/** Another order, whose first questions aren't those that show now. */
export function reshuffleQuestions(questions: readonly string[]): readonly string[] {
  const shuffled = getRandomizedQuestions(questions);
  // Order counts: the same three in other places pass as new.
  const isUnchanged = areQuestionListsEqual(getShownQuestions(shuffled), getShownQuestions(questions));
  return shuffled.length > 1 && isUnchanged ? [...shuffled.slice(1), ...shuffled.slice(0, 1)] : shuffled;
}
