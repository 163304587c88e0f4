/**
 * Explains in English what a user agrees to before a text or voice consultation. The two sets of
 * notices differ because text is paid once and voice is charged as the call runs, so a change to
 * either way of charging must be carried into its own set. The notices are four named slots, not a
 * list.
 */
export const consult = {
  detail: {
    consult: {
      unavailable: "This master can't take this kind of consultation right now.",
    },
    textChat: {
      consult: {
        noticeOne: 'You pay once for the whole consultation, when your question is sent.',
        noticeTwo: "If the master doesn't reply in time, your coins are returned.",
        noticeThree: 'The master sees the birth profile that you choose.',
        noticeFour: 'The consultation ends when its replies or its time are used up.',
      },
    },
    voiceConsult: {
      noticeOne: 'You pay only once the call is connected.',
      noticeTwo: 'Coins are charged as the call goes on, at the price shown.',
      noticeThree: 'The call ends when your coins run out. You can hang up at any time.',
      noticeFour: 'Never share passwords or pay anyone outside ORLAVO.',
    },
  },
};
