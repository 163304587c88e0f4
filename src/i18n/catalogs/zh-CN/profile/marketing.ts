/**
 * Words the choice of channels for offers. The conflict text covers a setting changed on another
 * device, apart from a plain save failure. Channel keys include in_app, spelled with an
 * underscore.
 */
export const marketing = {
  marketing: {
    title: '活动与优惠通知',
    description: '选择接收活动与优惠信息的方式。订单和账号相关的消息不受影响。',
    signIn: '登录后即可设置活动与优惠通知。',
    loadError: '设置加载失败。',
    inboxError: '活动与优惠加载失败。',
    retry: '重试',
    saving: '保存中…',
    conflict: '该设置已在其他设备上更改，请确认后重试。',
    saveError: '保存失败，请重试。',
    open: '去看看',
    dismiss: '暂不需要',
    openError: '暂时无法打开，请重试。',
    gone: '该活动已结束。',
    channels: {
      email: '邮件',
      push: '推送通知',
      popup: '弹窗',
      in_app: '站内消息',
      banner: '首页横幅',
    },
  },
};
