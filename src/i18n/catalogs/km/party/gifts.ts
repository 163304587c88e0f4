/**
 * Khmer text for sending gifts in a live room. The confirming text covers the time when it is
 * still unknown whether a gift arrived. A changed price is not accepted silently: otherPrice shows
 * the new {{price}} and asks for another tap.
 */
export const gifts = {
  liveGifts: {
    title: 'អំណោយ',
    send: 'ផ្ញើ',
    confirming: 'កំពុងពិនិត្យមើលថាអំណោយបានដល់ឬនៅ...',
    retry: 'ព្យាយាមម្ដងទៀត',
    loadingCatalog: 'កំពុងផ្ទុកអំណោយ...',
    catalogEmpty: 'ឥឡូវនេះមិនទាន់មានអំណោយទេ។',
    catalogError: 'មិនអាចផ្ទុកអំណោយបានទេ។',
    a11y: {
      openPanel: 'បើកអំណោយ',
      closePanel: 'បិទអំណោយ',
      openRecharge: 'បញ្ចូលកាក់',
      selectGift: 'ជ្រើស {{name}}',
      sendGift: 'ផ្ញើអំណោយ',
    },
    errors: {
      generic: 'អំណោយមិនបានផ្ញើទេ។ សូមព្យាយាមម្ដងទៀត។',
      otherPrice: 'អំណោយនេះឥឡូវមានតម្លៃ {{price}} កាក់។ ចុចម្ដងទៀតដើម្បីផ្ញើ។',
      giftUnavailable: 'អំណោយនេះលែងមានហើយ។',
      insufficientBalance: 'ORLAVO Coins របស់អ្នកមិនគ្រប់ទេ។',
      roomEnded: 'បន្ទប់នេះបានបញ្ចប់ហើយ។',
    },
  },
};
