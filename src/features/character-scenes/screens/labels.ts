export const CHINESE_LABELS = { back: '返回', pause: '暂停动画', resume: '继续动画' };
