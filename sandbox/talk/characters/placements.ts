import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { createNarrator } from '../../astrology/narrator';
import { type PointId, pointOf, skyAt } from '../../astrology/sky';
import { readBirth } from './birth';
import { hearMatter } from './hearing';
import { toFortuneLang } from './verdicts/fortune-fields';
import { firstHeard, words } from './word-lists';

/** "My Venus", "我的金星", "Venus saya", and Venus "in my chart". */
const own = (names: string) =>
  new RegExp(
    `(?<!\\p{L})my (?:natal |birth )?(?:${names})(?!\\p{L})|(?:${names}).*in my (?:birth |natal )?chart|我.{0,5}(?:${names})|(?:${names})(?:-?ku(?!\\p{L})| saya| aku| (?:của )?(?:mình|tôi|em)(?!\\p{L})|(?:ของ)?(?:ฉัน|ผม|หนู)|(?:របស់)?ខ្ញុំ)`,
    'iu',
  );

const POINTS: Partial<Record<PointId, RegExp>> = {
  // "Bulan" alone is a month, too.
  Moon: own(
    'moon|月亮|(?:zodiak|tanda|posisi) bulan|bulan(?= (?:saya|aku) (?:di|dalam))|moon sign|(?:cung )?mặt trăng|(?<!วัน)จันทร์|ព្រះច័?ន្ទ',
  ),
  ASC: words(
    'rising sign, my rising, ascendant*, 上升星座, 我的上升, 我上升, risingku, rising saya, cung mọc, điểm mọc, ลัคนา, លគ្នា',
  ),
  Sun: own('sun|太阳|matahari|(?:cung )?mặt trời|ดวงอาทิตย์|ព្រះអាទិត្យ'),
  Mercury: own('mercury|水星|utarid|merkuri(?:us)?|sao thủy|ดาวพุธ|ភពពុធ'),
  Venus: own('venus|金星|zuhrah|sao kim|ดาวศุกร์|ភពសុក្រ'),
  Mars: own('mars|火星|marikh|sao hỏa|ดาวอังคาร|ភពអង្គារ'),
  Jupiter: own('jupiter|木星|musytari|sao mộc|ดาวพฤหัส(?:บดี)?|ភពព្រហស្បតិ៍'),
  Saturn: own('saturn(?:us)?|土星|zuhal|sao thổ|ดาวเสาร์|ភពសៅរ៍'),
  Uranus: own('uranus|天王星|sao thiên vương|ดาวยูเรนัส|ភពអ៊ុយរ៉ានុស'),
  Neptune: own('neptun(?:e|us)?|海王星|sao hải vương|ดาวเนปจูน|ភពណិបទូន'),
  Pluto: own('pluto|冥王星|sao diêm vương|ดาวพลูโต|ភពភ្លុយតូ'),
};
const ALL = words(
  'my planets, planets in my, my birth chart, my natal chart, 我的行星, 我的星盘, 我的本命盘, planet-planet saya, planet-planetku, carta kelahiran saya, peta kelahiranku, các hành tinh của (?:mình|tôi|em), bản đồ sao của (?:mình|tôi|em), ดาวในดวงของ(?:ฉัน|ผม), ผังดวงของ(?:ฉัน|ผม), ភពក្នុងតារាងរបស់ខ្ញុំ, តារាងកំណើតរបស់ខ្ញុំ',
);

/** "Where is my Venus?" is answered as the chart's own page does. Houses and angles take the place of birth. */
export function tellPlacement(
  language: TranslationLanguage,
  message: string,
  profile: UserProfile,
): string | undefined {
  const point = firstHeard(POINTS, message);
  const isOfAll = ALL.test(message) && !hearMatter(message);
  if (!point && !isOfAll) return undefined;
  const { latitude, longitude } = profile.birthPlace;
  const place = latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
  const sky = skyAt(readBirth(profile).moment, place ?? { latitude: 0, longitude: 0 });
  const narrator = createNarrator(toFortuneLang(language));
  if (point) {
    const alone = { ...sky, points: [pointOf(sky, point)] };
    const told = [
      ...narrator.signs(alone),
      ...(place ? [...narrator.angles(alone), ...narrator.houses(alone)] : []),
    ];
    return told.map(({ target, description }) => `**${target}**\n${description}`).join('\n\n') || undefined;
  }
  const [rising] = place ? narrator.angles(sky) : [];
  return [...narrator.signs(sky), rising].flatMap((one) => (one ? `- ${one.target}` : [])).join('\n');
}
