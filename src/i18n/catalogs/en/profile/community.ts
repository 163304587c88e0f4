/**
 * Words the screen that shows a community QR code and lets the user save or share it. The group
 * label depends on the region key, mainland or overseas. Save and share each have an idle and a
 * running label, and permissionDenied stays a separate key from saveFailed although both read the
 * same, so either can be reworded alone.
 */
export const community = {
  community: {
    loading: 'Loading…',
    error: 'Community is unavailable.',
    empty: 'No community QR code is available.',
    hint: 'On this phone? Save the image, then pick it from your photos when you scan.',
    groupLabel: {
      mainland: 'WeChat group',
      overseas: 'WhatsApp group',
    },
    actions: {
      back: 'Back',
      retry: 'Retry',
      save: 'Save Image',
      saving: 'Saving…',
      share: 'Share',
      sharing: 'Sharing…',
      shareDialogTitle: 'Share community QR code',
    },
    toasts: {
      saved: 'Saved to your photos.',
      permissionDenied: 'Unable to save the QR code.',
      saveFailed: 'Unable to save the QR code.',
      shareFailed: 'Unable to share the QR code.',
    },
  },
};
