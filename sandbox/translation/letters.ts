import type { TranslationLanguage } from '@orlavo/shared-types/translation';

const SCRIPTS: [RegExp, TranslationLanguage][] = [
  [/\p{Script=Han}/u, 'zh-CN'],
  [/\p{Script=Thai}/u, 'th'],
  [/\p{Script=Khmer}/u, 'km'],
  [/[ăđơưạảấầẩẫậắằẳẵặẹẻẽếềểễệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹ]/i, 'vi'],
];

/** The language that these letters belong to. English, Malay and Indonesian share theirs. */
export const languageOfLetters = (text: string): TranslationLanguage =>
  SCRIPTS.find(([letters]) => letters.test(text))?.[1] ?? 'en';
