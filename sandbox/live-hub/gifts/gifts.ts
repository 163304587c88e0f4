import { mediaUrl } from '../../media';

interface Gift {
  giftID: string;
  /** What the SDK calls it. All else takes the names in `live-gifts/names.ts`. */
  names: { en: string; zh: string };
  coins: number;
  icon: string;
  /** It plays an animation over the video, the others only their picture. */
  hasEffect?: boolean;
}

/** What live rooms offer. Party rooms sell them too, under the same ids and at the same prices. */
export const GIFTS: Gift[] = [
  { giftID: 'blossom', names: { en: 'Blossom', zh: '花朵' }, coins: 1, icon: 'blossom' },
  { giftID: 'tea', names: { en: 'Cup of tea', zh: '一杯清茶' }, coins: 5, icon: 'tea' },
  { giftID: 'paper-boat', names: { en: 'Paper boat', zh: '纸船' }, coins: 10, icon: 'paper-boat' },
  { giftID: 'lantern', names: { en: 'Lantern', zh: '灯笼' }, coins: 52, icon: 'lantern', hasEffect: true },
  { giftID: 'lotus', names: { en: 'Lotus', zh: '莲花' }, coins: 99, icon: 'lotus', hasEffect: true },
  { giftID: 'kite', names: { en: 'Kite', zh: '风筝' }, coins: 188, icon: 'kite' },
  { giftID: 'moon', names: { en: 'The moon', zh: '月亮' }, coins: 520, icon: 'moon', hasEffect: true },
  {
    giftID: 'treasure',
    names: { en: 'Bowl of luck', zh: '聚宝盆' },
    coins: 1314,
    icon: 'treasure',
    hasEffect: true,
  },
];

export const describeGift = ({ giftID, names, coins, icon, hasEffect }: Gift, language: string) => ({
  giftID,
  name: names[language.startsWith('zh') ? 'zh' : 'en'],
  coins,
  iconURL: mediaUrl(`live-hub/gifts/${icon}.webp`),
  resourceURL: mediaUrl(hasEffect ? `live-hub/effects/${icon}.svga` : `live-hub/gifts/${icon}.webp`),
});
