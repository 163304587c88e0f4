/**
 * Asks users to write an email, also where no mail app is available.
 */
export const customerService = {
  customerService: {
    title: '联系客服',
    description: '遇到问题，或对付款有疑问？请写邮件告诉我们你做了什么、看到了什么。',
    noMailApp: '没有可用的邮件应用。请用你常用的邮箱写信到这个地址。',
  },
};
