/**
 * Words the settings list, the logout dialog, and the language and about pages. The about sections
 * are an array, so they have no keys of their own and are told apart by position; another language
 * has to keep the same order to match them.
 */
export const settings = {
  settings: {
    title: '设置',
    rows: {
      accountManagement: '账号管理',
      messageNotifications: '消息',
      marketingNotifications: '活动与优惠通知',
      aboutUs: '关于ORLAVO',
      userAgreement: '用户协议',
      privacyPolicy: '隐私政策',
      versionInformation: '版本信息',
    },
    logout: '退出登录',
    confirmLogout: {
      title: '确定退出登录？',
      body: '你的档案和Orlavo币会保留在账号中。',
    },
    actions: {
      cancel: '取消',
      confirm: '退出',
    },
  },
  languageScreen: {
    title: '语言',
  },
  about: {
    title: '关于ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: '星盘、塔罗与八字，还有陪你一起解读的人。',
    sections: [
      {
        title: '只属于你的星空',
        body: '每日运势、命盘和解读，都由你的出生日期、时间和地点推算而来。',
      },
      {
        title: '随时有人可问',
        body: '随时与AI角色对话，也可以通过文字或语音咨询达人。',
      },
      {
        title: '用心感受，不必尽信',
        body: '解读供你思考与娱乐，不能代替医疗、法律或财务建议。',
      },
    ],
  },
};
