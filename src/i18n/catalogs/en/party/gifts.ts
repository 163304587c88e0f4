/**
 * Gives the gift panel its English texts, from loading the catalog to the outcome of a send. The
 * confirming text is for a send whose result is still unknown, while errors.generic states that
 * nothing was sent. With price 50, otherPrice reads "This gift now costs 50 coins. Tap again to
 * send it.", so the new price needs a second tap.
 */
export const gifts = {
  liveGifts: {
    title: 'Gifts',
    send: 'Send',
    confirming: 'Checking whether your gift has arrived...',
    retry: 'Retry',
    loadingCatalog: 'Loading gifts...',
    catalogEmpty: 'No gifts are available right now.',
    catalogError: 'Unable to load gifts.',
    a11y: {
      openPanel: 'Open gifts',
      closePanel: 'Close gifts',
      openRecharge: 'Recharge coins',
      selectGift: 'Choose {{name}}',
      sendGift: 'Send the gift',
    },
    errors: {
      generic: "The gift wasn't sent. Please try again.",
      otherPrice: 'This gift now costs {{price}} coins. Tap again to send it.',
      giftUnavailable: 'This gift is no longer available.',
      insufficientBalance: "You don't have enough ORLAVO Coins.",
      roomEnded: 'This room has already ended.',
    },
  },
};
