import { auth as english } from '../../src/i18n/catalogs/en/auth';
import { auth as chinese } from '../../src/i18n/catalogs/zh-CN/auth';

interface LegalDocument {
  title: string;
  updatedAt: string;
  intro: string;
  sections: { title: string; body: readonly string[] }[];
}

/** What the web site publishes, by the name in the page's address. */
export const LEGAL_DOCUMENTS: Record<string, { english: LegalDocument; chinese: LegalDocument }> = {
  'user-agreement': { english: english.termsPage, chinese: chinese.termsPage },
  'privacy-policy': { english: english.privacyPage, chinese: chinese.privacyPage },
  'recharge-agreement': {
    english: {
      title: 'Top-Up Agreement',
      updatedAt: 'Last updated: April 15, 2026',
      intro: 'This agreement applies whenever you buy ORLAVO Coins.',
      sections: [
        {
          title: '1. What coins are for',
          body: ['Coins pay for reports, consultations and gifts inside ORLAVO. They are not money.'],
        },
        {
          title: '2. Buying coins',
          body: [
            'You see the price before you pay. The coins are in your wallet once the payment is confirmed.',
          ],
        },
        {
          title: '3. Refunds',
          body: [
            'Coins that you have spent can’t be returned. If a payment went wrong, write to our support.',
          ],
        },
      ],
    },
    chinese: {
      title: '充值协议',
      updatedAt: '更新日期：2026年4月15日',
      intro: '您购买ORLAVO金币时适用本协议。',
      sections: [
        { title: '一、金币用途', body: ['金币可用于购买ORLAVO内的报告、咨询和礼物，不等同于货币。'] },
        { title: '二、购买金币', body: ['付款前您会看到价格。支付确认后，金币即到账。'] },
        { title: '三、退款', body: ['已使用的金币不予退还。如支付出现异常，请联系客服。'] },
      ],
    },
  },
  'consultant-agreement': {
    english: {
      title: 'Consultant Agreement',
      updatedAt: 'Last updated: April 15, 2026',
      intro: 'This agreement is between you, as a master, and ORLAVO.',
      sections: [
        {
          title: '1. Joining',
          body: [
            'You give your real name and documents. We read every application before anybody can consult you.',
          ],
        },
        {
          title: '2. Your consultations',
          body: ['You set your hours and prices, answer in time, and keep to yourself what people tell you.'],
        },
        {
          title: '3. Your income',
          body: ['Your share of each paid consultation is added to your income, which you can withdraw.'],
        },
      ],
    },
    chinese: {
      title: '咨询师入驻协议',
      updatedAt: '更新日期：2026年4月15日',
      intro: '本协议由您（作为咨询师）与ORLAVO共同订立。',
      sections: [
        { title: '一、入驻', body: ['您应提供真实姓名和证件。审核通过后，用户方可向您咨询。'] },
        { title: '二、咨询服务', body: ['您可自行设定时间和价格，应及时回复，并对用户告知的内容保密。'] },
        { title: '三、收入', body: ['每笔付费咨询的分成计入您的收入，可申请提现。'] },
      ],
    },
  },
  'platform-service-norms': {
    english: {
      title: 'Platform Service Norms',
      updatedAt: 'Last updated: April 15, 2026',
      intro: 'What everybody who reads for others on ORLAVO agrees to.',
      sections: [
        {
          title: '1. Respect',
          body: ['Nobody is frightened, shamed or pressed into buying another reading.'],
        },
        {
          title: '2. Limits',
          body: ['No diagnosis, no legal or financial advice, no promise of what is going to happen.'],
        },
        {
          title: '3. When norms are broken',
          body: ['We may pause or end a master’s service, and return what a user has paid.'],
        },
      ],
    },
    chinese: {
      title: '平台服务规范',
      updatedAt: '更新日期：2026年4月15日',
      intro: '在ORLAVO为他人解读的每一位咨询师都应遵守以下规范。',
      sections: [
        { title: '一、尊重', body: ['不得恐吓、羞辱用户，或迫使用户继续消费。'] },
        { title: '二、边界', body: ['不作医疗诊断，不提供法律或财务建议，不对未来作出保证。'] },
        { title: '三、违规处理', body: ['平台可暂停或终止服务，并向用户退还所付费用。'] },
      ],
    },
  },
  'online-service-agreement': {
    english: {
      title: 'Online Service Agreement',
      updatedAt: 'Last updated: April 15, 2026',
      intro: 'This agreement applies when you consult a master in writing or by voice.',
      sections: [
        { title: '1. The price', body: ['You see the price before you start, and pay in ORLAVO Coins.'] },
        {
          title: '2. The consultation',
          body: ['A master gives a personal view. What you decide afterwards is up to you.'],
        },
        {
          title: '3. Your privacy',
          body: ['Calls are not published, and your master may not pass on what you say.'],
        },
      ],
    },
    chinese: {
      title: '在线服务协议',
      updatedAt: '更新日期：2026年4月15日',
      intro: '您通过文字或语音咨询大师时适用本协议。',
      sections: [
        { title: '一、价格', body: ['开始前您会看到价格，并以ORLAVO金币支付。'] },
        { title: '二、咨询', body: ['大师给出的是个人见解，如何决定由您自行判断。'] },
        { title: '三、隐私', body: ['通话不会公开，大师不得向他人透露您所说的内容。'] },
      ],
    },
  },
};
