export const community = {
  community: {
    loading: 'Loading…',
    error: 'Community is unavailable.',
    empty: 'No community QR code is available.',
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
