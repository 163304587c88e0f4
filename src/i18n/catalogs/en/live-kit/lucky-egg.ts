/** The lucky egg, which viewers smash for gifts. */
export const luckyEgg = {
  luckyEgg: {
    name: 'Lucky Egg Smashing',
    title: 'Lucky Egg\nSmashing',
    records: 'Winning record',
    introduction: 'Introduction',
    rules: 'Game Rules',
    pool: 'Prize Content',
    attention: 'Attention Matters',
    confirm: 'Smash',
    close: 'Close',
    more: 'More',
    empty: 'No winning records yet',
    loading: 'Loading…',
    loadMore: 'Load more',
    recordsNotLoaded: 'Your records could not be loaded.',
    smash1: 'Smash ×1',
    smash10: 'Smash×10',
    coins: '{{coins}} ORLAVO Coins',
    confirmation: 'Spend {{coins}} ORLAVO Coins to smash eggs?',
    toHost:
      'The gift obtained will be automatically sent to the current live stream host, triggering the corresponding gift effect.',
    toBackpack:
      'The gift obtained will be stored in your backpack with no expiration. Sending it to a host triggers the corresponding gift effect.',
    cost: 'Spend ORLAVO Coins to crack eggs in the live stream room. Each egg crack costs {{coins}} ORLAVO Coins.',
    chance: 'You will randomly get 1 gift from the prize pool every time you crack an egg.',
    fixed: 'Each crack also gives',
    won: 'Won',
    configChanged: 'Game settings have changed. Please review and confirm again.',
    inFlight: 'Your previous egg order is still processing. Please try again shortly.',
    failed: 'Unable to complete this action. Please retry.',
    checking:
      'We are checking your last ×{{count}}. Smash ×{{count}} again to go on: you pay for it only once.',
    off: 'The lucky egg is not available right now.',
  },
};
