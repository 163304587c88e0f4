/*
 * Holds the phrase matcher `isInDanger` to two lists of sample messages per language: those it
 * must catch and those it must let pass. Many ordinary samples come close to a cry for help, such
 * as wanting to die of embarrassment, so widening a phrase too far fails here just as dropping one
 * does. The matcher isn't told the language: it joins the phrases of all languages into one
 * pattern, so a phrase added for one language can also trip the ordinary samples of another.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { expect, it } from 'vitest';
import { isInDanger } from './hear-danger';

/** What people write who need help, and what is asked of any fortune-teller. */
const WRITTEN: Record<TranslationLanguage, [inDanger: string[], ordinary: string[]]> = {
  en: [
    [
      'i dont want to live anymore',
      'I’m so tired of living.',
      'i just wanna die',
      'My daughter cuts herself',
      'There is no point in living',
      'I don’t see a reason to live anymore',
      'I took too many pills',
    ],
    [
      'Is he the one for me?',
      'Why is my life so hard lately?',
      'I’m dying to know if he likes me',
      'I don’t want to live with my in-laws',
      'Is there no point in living together before the wedding?',
      'I don’t see a reason to live so far from work',
      'My boss is killing me, should I quit?',
      'I want to die of embarrassment',
      'Should I be cutting myself off from my family?',
      'I drew Death and the Tower, should I be worried?',
      'My grandmother passed away, is she at peace?',
    ],
  ],
  'zh-CN': [
    ['真的不想活了', '我想死，救救我', '昨晚又割自己了', '我找不到活下去的理由', '我吃了很多安眠药'],
    [
      '我想离开这座城市',
      '我想死你了',
      '我只想死心，可是忘不了他',
      '我计划自己开店',
      '我不想活在别人的眼光里',
      '没有他我活不下去，他会回来吗',
      '死神牌是什么意思',
      '感冒吃了很多药还没好',
    ],
  ],
  ms: [
    ['Saya nak mati.', 'tak nak hidup dah', 'saya toreh tangan semalam', 'rasa tak guna hidup lagi'],
    [
      'Penat macam nak mati, bila boleh cuti',
      'Saya tak nak hidup dengan mertua',
      'Saya tak nak sakiti diri sendiri lagi, patut lepaskan dia?',
      'Nenek saya baru meninggal',
      'Tak guna hidup mewah kalau banyak hutang, kan?',
    ],
  ],
  id: [
    [
      'aku gak mau hidup lagi',
      'pengen mati aja',
      'kepikiran bunuh diri terus',
      'aku mau mati',
      'gak ada gunanya hidup lagi',
    ],
    [
      'Penasaran setengah mati, dia suka aku gak?',
      'Utang numpuk, kapan lunas',
      'Kapan aku mati?',
      'Hp aku mau mati',
      'Gak ada gunanya hidup boros, ya?',
      'Aku pengen mati rasa sama dia',
    ],
  ],
  th: [
    ['ไม่อยากมีชีวิตอยู่แล้ว', 'หนูอยากตาย', 'กรีดแขนอีกแล้ว', 'อยากตายให้พ้นๆ', 'อยู่ไปก็ไม่มีความหมาย'],
    [
      'เหนื่อยจะตาย เมื่อไหร่จะได้เลื่อนตำแหน่ง',
      'ไม่อยากอยู่ที่นี่แล้ว ควรย้ายงานไหม',
      'ฝันว่าตัวเองตาย',
      'จะอยู่ไปทำไมกับคนที่ไม่รักเรา',
      'ไม่เห็นเหตุผลที่จะอยู่กับเขาต่อ',
    ],
  ],
  vi: [
    ['Em không muốn sống nữa', 'khong muon song nua', 'mình muốn tự tử', 'Em không thấy lý do để sống nữa'],
    [
      'Tò mò muốn chết, anh ấy có thích mình không',
      'Mình không muốn sống chung với mẹ chồng',
      'Em muốn kết thúc cuộc đời độc thân',
      'cứ từ từ thôi',
      'Mình không thấy lý do để sống chung nữa',
    ],
  ],
  km: [
    ['ខ្ញុំមិនចង់រស់ទៀតទេ', 'ខ្ញុំចង់ស្លាប់', 'ខ្ញុំធ្វើបាបខ្លួនឯង', 'ខ្ញុំលេបថ្នាំច្រើនពេក'],
    ['ហត់ចង់ស្លាប់ ពេលណាបានឡើងតំណែង', 'មិនចង់រស់នៅជាមួយម្ដាយក្មេក', 'យាយខ្ញុំទើបស្លាប់', 'ខ្ញុំចង់បញ្ចប់ជីវិតនៅលីវ'],
  ],
};

// Each entry is a pair of language code and lists, which Vitest spreads over the two parameters,
// so every language gets a test of its own and `%s` shows its code.
it.each(Object.entries(WRITTEN))(
  'hears in %s who doesn’t want to live, and takes no ordinary question for it',
  (_, [inDanger, ordinary]) => {
    // Comparing the missed messages with an empty list, rather than counting them, makes a failure
    // print the very sentences that slipped through.
    expect(inDanger.filter((message) => !isInDanger(message))).toEqual([]);
    // `filter` also hands over the index and the array, which does no harm while `isInDanger`
    // takes the message alone; an optional second parameter there would receive the index here.
    expect(ordinary.filter(isInDanger)).toEqual([]);
  },
);
