/**
 * Supplies the home greeting and its two entry cards. The nameless greeting avoids a dangling
 * comma when no name is known.
 */
export const welcome = {
  welcome: {
    greeting: 'Helo, {{name}}',
    greetingWithoutName: 'Helo',
    question: 'Apa yang anda fikirkan hari ini?',
    talk: {
      title: 'Berbual dengan para watak',
      text: 'Lima suara, masing-masing dengan kemahirannya. Mereka memahami carta anda.',
      action: 'Mula berbual',
    },
    profiles: {
      title: 'Profil kelahiran',
      text: 'Profil anda dan orang yang anda sayangi',
    },
  },
};
