// The English name of a specialty is also the value that masters and the server write.
export const MASTER_SPECIALTY_VALUE_BY_KEY = {
  masterHeritage: 'Master Heritage',
  tarot: 'Tarot',
  bazi: 'Bazi',
  ziwei: 'Ziwei',
  qimen: 'Qimen',
  dreams: 'Dreams',
  recovery: 'Recovery',
  confidant: 'Confidant',
  healing: 'Healing',
  colorPsych: 'Color Psych',
  support: 'Support',
  longDistance: 'Long Distance',
  numerology: 'Numerology',
  cleansing: 'Cleansing',
  career: 'Career',
  relationships: 'Relationships',
  horoscope: 'Horoscope',
  yijing: 'Ching',
  wuxing: 'Five Elements',
  mianxiang: 'Physiognomy',
  fengshui: 'Feng Shui',
} as const;
export type MasterSpecialtyKey = keyof typeof MASTER_SPECIALTY_VALUE_BY_KEY;

const SPECIALTIES_PREFIX = 'becomeAMaster.specialties';

const toToken = (value: string) => value.toLowerCase().replace(/[^a-z0-9]/g, '');

const keyByToken = new Map(
  (Object.keys(MASTER_SPECIALTY_VALUE_BY_KEY) as MasterSpecialtyKey[]).flatMap((key) => [
    [toToken(key), key] as const,
    [toToken(MASTER_SPECIALTY_VALUE_BY_KEY[key]), key] as const,
  ]),
);

// Takes a key or an English name, however it is cased and spaced.
export const getMasterSpecialtyKey = (value: string): MasterSpecialtyKey | null =>
  keyByToken.get(toToken(value)) ?? null;

export function buildMasterSpecialtyTranslationKey(value: string, prefix = 'skills'): string | null {
  const key = getMasterSpecialtyKey(value);
  return key && `${prefix}.${key}`;
}

// A specialty that the app has no word for is shown as it came.
export function formatMasterSpecialtyLabel(
  translate: (key: string) => string,
  value: string,
  prefix = 'skills',
): string {
  const translationKey = buildMasterSpecialtyTranslationKey(
    value,
    prefix === SPECIALTIES_PREFIX ? SPECIALTIES_PREFIX : 'skills',
  );
  if (!translationKey) return value;
  const label = translate(translationKey);
  return label === translationKey ? value : label;
}
