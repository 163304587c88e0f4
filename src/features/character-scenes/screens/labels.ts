/**
 * Spoken names for the buttons of SceneScreen, in two languages.
 */
export const CHINESE_LABELS = { back: '返回', pause: '暂停动画', resume: '继续动画' };
export const ENGLISH_LABELS = { back: 'Back', pause: 'Pause animation', resume: 'Resume animation' };
