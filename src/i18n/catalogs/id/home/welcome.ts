/**
 * Greets the user on the welcome screen and offers character chat and birth profiles.
 * greetingWithoutName exists because an empty name in greeting would leave "Halo, " with a
 * dangling comma. talk.text states five voices as plain words, so it needs editing if that number
 * changes.
 */
export const welcome = {
  welcome: {
    greeting: 'Halo, {{name}}',
    greetingWithoutName: 'Halo',
    question: 'Apa yang sedang Anda pikirkan hari ini?',
    talk: {
      title: 'Mengobrol dengan para karakter',
      text: 'Lima suara, masing-masing dengan keahliannya. Mereka memahami peta kelahiran Anda.',
      action: 'Mulai mengobrol',
    },
    profiles: {
      title: 'Profil kelahiran',
      text: 'Milik Anda dan orang-orang tersayang',
    },
  },
};
