/** The star wish: gifts that are drawn for a live room's host. */
export const summon = {
  summon: {
    tile: 'Star Wish\nSummon',
    open: 'Summon',
    summoning: 'Summoning',
    coins: 'ORLAVO Coins',
    bannerTitle: 'Star Wish\nSummon',
    more: 'More',
    records: 'Records',
    introduction: 'Introduction',
    rules: 'Rules',
    announcement: 'You successfully summoned',
    value: 'Value',
    pity: 'Guarantee',
    recordsTitle: 'Summoning Records',
    loading: 'Loading summon configuration…',
    recordsEmpty: 'No successful summons yet',
    summonNow: 'Summon Now',
    close: 'Close',
    successRate: 'Success Rate Of Summoning',
    legalStatement: 'Legal Statement',
    failed: 'Summon failed. Please try again.',
    disabled: 'Summon is unavailable.',
    insufficient: 'Insufficient ORLAVO Coins.',
    inFlight: 'The previous summon is still processing.',
    notLoaded: 'The star wish could not be loaded.',
    recordsNotLoaded: 'Your records could not be loaded.',
    confirm: 'This summon will cost {{price}} ORLAVO Coins. Do you confirm to proceed?',
    sent: 'Sent {{gift}} x{{count}}',
    instructions: {
      cost: 'In the Star Wish Summon event, users can choose to summon once, 10 times or 50 times, and spend the corresponding amount of ORLAVO Coins for summoning.',
      chance: 'Each summon grants 1 random gift from the prize pool.',
      giving: 'Gifts obtained from summoning will be automatically sent in the current live stream room.',
      many: 'For multiple summons, the system will draw the corresponding number of gifts sequentially and send them in the live stream room.',
    },
    legal: {
      time: 'All times of this activity are in UTC+08:00.',
      gifts:
        'The gift styles are updated from time to time. An updated gift is worth no less than the one it replaces, and the rewards actually received prevail.',
      rewards:
        'The rewards serve only for ordinary entertainment in Orlavo and cannot be exchanged for cash or anything else of value. If you trade them outside the app, Orlavo may stop serving your account, clear its virtual goods and close it for good, and you bear the loss.',
      conduct:
        'If Orlavo finds conduct beyond what is reasonable or abnormal data during the activity, it may investigate and take measures such as a warning, muting, a forced sign-out, restricted sign-in, closing the account, clearing the rewards or legal action.',
      organiser:
        'This activity is hosted by Orlavo, which may change it and has the final interpretation. It has nothing to do with Apple Inc.',
    },
  },
};
