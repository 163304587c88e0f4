/**
 * Text for the home greeting and its two cards. Use greetingWithoutName when the name is missing,
 * or "Hello, " would end in a bare comma. The "Five voices" count is fixed text and does not
 * follow the number of characters.
 */
export const welcome = {
  welcome: {
    greeting: 'Hello, {{name}}',
    greetingWithoutName: 'Hello',
    question: 'What is on your mind today?',
    talk: {
      title: 'Talk with the characters',
      text: 'Five voices, each with a craft of their own. They know your chart.',
      action: 'Start talking',
    },
    profiles: {
      title: 'Birth profiles',
      text: 'Yours, and those of the people you care about',
    },
  },
};
