/**
 * Directs users to support by mail; noMailApp refers to "this address", so the address must be
 * visible beside it.
 */
export const customerService = {
  customerService: {
    title: 'Customer Service',
    description:
      'Something not working, or a question about a payment? Write to us, and tell us what you did and what you saw.',
    noMailApp: 'No mail app opened. Please write to this address from the mail you usually use.',
  },
};
