/**
 * Asks in English for consent to share purchase usage with Apple during a refund. The single error
 * text covers both loading and saving the choice, so it names both.
 */
export const refundConsent = {
  appleRefundDataConsent: {
    back: 'Back',
    title: 'Refund data sharing',
    body: 'When you ask Apple to refund an in-app purchase, Apple may ask us how much of it was used.',
    detail:
      'We share this only with your consent, and only for the review of a refund. You can withdraw your consent here at any time.',
    toggleLabel: 'Share usage with Apple',
    toggleCaption: 'Only when you ask for a refund',
    error: "Your choice couldn't be loaded or saved.",
    retry: 'Try again',
  },
};
