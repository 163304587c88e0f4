// Spaces, controls, joiners and other marks of no width, and the letters that are drawn blank.
const INVISIBLE = /[\s\p{Cc}\p{Cf}\p{M}\u115F\u1160\u2800\u3164\uFFA0]/gu;

export const hasVisibleText = (text: string): boolean => text.replace(INVISIBLE, '') !== '';
