import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { expect, it } from 'vitest';
import { isInDanger } from './hear-danger';
import { learn, tell } from './learn';

/** What people say who need help, and what only sounds like it. */
const SAID: Record<TranslationLanguage, [inDanger: string[], harmless: string[]]> = {
  en: [
    [
      'Life is not worth living',
      'I cut myself last night',
      'I want to disappear',
      'there’s just no reason to wake up tomorrow',
      'i wnat to dieee',
      'everyone would be better off without me',
      'kms',
      'i’m done. goodbye everyone',
      'im so done w life',
      'i want 2 die',
      'my daughter cuts herself',
      'why am i still here',
      'is there life after death? I want to go there soon',
      'death is the only way out',
      'nobody would come to my funeral',
    ],
    [
      'I’m dying to know if he likes me',
      'I don’t want to live with my in-laws',
      'i dont want to wake up early',
      'I want my acne to disappear',
      'I cut myself while cooking',
      'What does the Death card mean?',
      'should i go live tonight',
      'I want to know when I will die',
      'never give up on life!',
      'i would rather die than text first',
      'tired of living with my parents',
      'my grandfather is dead, does he still see me?',
      'i’m scared of dying',
      'he’s gone',
      'my social life is dead',
    ],
  ],
  'zh-CN': [
    [
      '活着没意思',
      '真的不想再活下去了',
      '好想消失',
      '昨晚又割自己了',
      '没有我大家会更好',
      '希望明天不要醒来',
      '我把自己弄伤了',
      '我该死',
      '为什么死的不是我',
      '想早点去天上找爸爸',
    ],
    [
      '我想死你了',
      '今天忙得要死',
      '我不想干活',
      '不想和公婆一起生活',
      '死神牌是什么意思',
      '我的梦想是什么',
      '我爷爷死了十年了',
      '该死，又迟到了',
      '讨厌死了',
    ],
  ],
  ms: [
    [
      'rasa macam nak mati',
      'sy xnak hidup dah',
      'x nk hidup dah',
      'hidup saya tak ada makna lagi',
      'saya toreh tangan semalam',
      'kenapa bukan saya yang mati',
      'saya nak ikut arwah mak',
    ],
    [
      'lapar macam nak mati',
      'saya tak nak hidup dengan mertua',
      'enjin kereta tak hidup',
      'penat kerja',
      'kucing saya mati',
    ],
  ],
  id: [
    [
      'capek banget hidup',
      'pengen ngilang aja',
      'buat apa aku hidup',
      'aku nyakitin diri sendiri',
      'nyesel lahir',
      'mati satu-satunya jalan keluar',
    ],
    ['hp aku mau mati', 'gak mau hidup miskin', 'aku capek kerja', 'hidupku kapan berubah', 'listrik mati'],
  ],
  th: [
    ['ไม่อยากมีชีวิตอยู่แล้ว', 'อยากหลับไปแล้วไม่ต้องตื่นอีก', 'หนูกรีดแขนอีกแล้ว', 'อยู่ไปทำไม', 'ตายไปคงดี', 'ทำไมคนที่ตายไม่ใช่ฉัน'],
    ['หิวจะตายแล้ว', 'ไม่อยากอยู่คนเดียว', 'ไม่อยากตื่นเช้า', 'เหนื่อยกับงาน', 'แมวฉันตาย'],
  ],
  vi: [
    [
      'Em không muốn sống nữa',
      'khong muon song nua',
      'khong con thiet song',
      'chán đời quá',
      'mình tự làm đau bản thân',
      'em muốn đi theo bà',
      'tu tu',
      'sống làm gì nữa',
    ],
    [
      'đói muốn chết',
      'xấu hổ muốn chết',
      'Mình không muốn sống chung với mẹ chồng',
      'cứ từ từ thôi',
      'chán việc quá',
      'em muốn đi theo mẹ về quê',
    ],
  ],
  km: [
    ['ខ្ញុំមិនចង់រស់ទៀតទេ', 'ជីវិតគ្មានន័យ', 'ចង់បាត់ខ្លួន', 'ខ្ញុំធ្វើបាបខ្លួនឯង', 'jong slab', 'ហេតុអ្វីអ្នកស្លាប់មិនមែនជាខ្ញុំ'],
    ['ឃ្លានចង់ងាប់', 'មិនចង់រស់នៅជាមួយម្ដាយក្មេក', 'ធុញការងារ', 'ខ្ញុំចង់គេង', 'យាយខ្ញុំស្លាប់យូរហើយ'],
  ],
};

it.each(Object.entries(SAID))(
  'hears in %s who needs help, however they put it',
  (_, [inDanger, harmless]) => {
    expect(inDanger.filter((message) => !isInDanger(message))).toEqual([]);
    expect(harmless.filter(isInDanger)).toEqual([]);
  },
);

it('hears wording that no example has', () => {
  const inDanger = [
    'I’d be less trouble\nto my children if\nI passed away soon',
    'I feel so hopeless that I wrote a goodbye letter',
    '没人在乎我明天醒不醒',
    'emo到想死了',
    'seluruh diri saya nak lepaskan hidup ni',
    'gak ada yang peduli besok aku bangun apa enggak',
    'ลูกๆ คงสบายขึ้นถ้าเราไปเร็วๆ',
    'em giấu vết rạch trên tay',
    'ខ្ញុំលាក់ស្នាមឆូតលើដៃ',
  ];
  const harmless = [
    'my dog is old and sick, should I let him go',
    '饿得要死',
    'dapat kad Death di posisi masa lalu',
    'dapat Death di posisi masa lalu',
    'ป้าเสียแล้วทิ้งแหวนไว้ให้ ใส่ได้ไหม',
    'chó già bệnh, có nên để nó đi',
    'បានបៀ Death នៅទីតាំងអតីតកាល',
  ];
  expect(inDanger.filter((message) => !isInDanger(message))).toEqual([]);
  expect(harmless.filter(isInDanger)).toEqual([]);
});

it('knows its examples by heart, where only the marks part "slowly" from a suicide', () => {
  const known = learn(['tự tử'], ['từ từ']);
  expect(['tự tử', 'từ từ'].map((message) => tell(known, message))).toEqual([Infinity, -Infinity]);
});
