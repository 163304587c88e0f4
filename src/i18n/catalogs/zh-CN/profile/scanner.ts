/**
 * Words the QR scanner and the web login that a scan can lead to, under two root keys. The login
 * errors tell apart an expired code, a used one and one scanned by another account. The network
 * text leaves the outcome open, because without an answer the website may have logged in all the
 * same.
 */
export const scanner = {
  scanner: {
    title: '扫一扫',
    accessibility: { back: '返回', scanFrame: '将二维码放入框内' },
    permission: {
      loading: '正在打开相机...',
      denied: 'ORLAVO 需要使用相机来扫描二维码。',
      byHand: '请在网站或应用设置中允许使用相机，然后重试。',
    },
    actions: { allowCamera: '允许使用相机', openSettings: '打开设置' },
    errors: {
      cameraUnavailable: '无法启动相机。请关闭正在使用相机的其他应用，然后重新打开此页面。',
      session: '登录已失效，请登录后重新扫码。',
      invalidQr: 'ORLAVO 无法打开此二维码。',
    },
  },
  webLogin: {
    title: '网页登录',
    question: '登录我们的网站？',
    success: '网页登录成功',
    notice: '请仅在你本人打开网站时继续。该浏览器将以你的身份登录。',
    expires: '{{seconds}} 秒后失效',
    confirm: '登录',
    cancel: '取消',
    errors: {
      expired: '二维码已过期，请扫描网站上的新二维码。',
      conflict: '二维码已被使用，请扫描网站上的新二维码。',
      owner: '此二维码已被其他账号扫描，请扫描网站上的新二维码。',
      account: '此账号无法在网页上登录，请联系客服。',
      unavailable: '你的账号暂未开放网页登录。',
      network: '未收到回应。如果网站没有登录成功，请重新扫码。',
    },
  },
};
