/**
 * Words the page that shows a community QR code to save or share. Saving and sharing each have a
 * progress label, and a refused album permission reads differently from a failed save.
 */
export const community = {
  community: {
    loading: '加载中…',
    error: '社群暂时不可用。',
    empty: '暂无社群二维码。',
    hint: '就在这部手机上？先保存图片，扫码时从相册选取。',
    groupLabel: {
      mainland: '微信群',
      overseas: 'WhatsApp 群',
    },
    actions: {
      back: '返回',
      retry: '重试',
      save: '保存图片',
      saving: '保存中…',
      share: '分享',
      sharing: '分享中…',
      shareDialogTitle: '分享社群二维码',
    },
    toasts: {
      saved: '已保存到相册。',
      permissionDenied: '无法保存二维码，请允许访问相册。',
      saveFailed: '无法保存二维码。',
      shareFailed: '无法分享二维码。',
    },
  },
};
