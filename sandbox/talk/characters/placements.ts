/*
 * Answers questions about where a planet or the rising sign stands, in the asker's chart or in the
 * sky of this moment. The message is matched against planet names in all the languages at once,
 * which gives a point; the sky is then computed for the birth or for now, cut down to that point,
 * and put into words by the narrator. A question about the whole chart gets a plain list instead.
 * Undefined means that the message asks for none of this, and the caller has to answer it some
 * other way.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { createNarrator, type Narrative } from '../../astrology/narrator';
import { type PointId, pointOf, type Sky, skyAt } from '../../astrology/sky';
import { readBirth } from './birth';
import { hearMatter } from './hearing';
import { toFortuneLang } from './verdicts/fortune-fields';
import { words } from './word-lists';

/**
 * Pieces of regular expressions, with guards where a name has a second meaning: Malay and
 * Indonesian "bulan" is also a month, so it needs a word such as "zodiak" before it or "saya di"
 * after it, and Thai จันทร์ doesn't count inside วันจันทร์, Monday.
 */
const NAMES = {
  Moon: 'moon|月亮|(?:zodiak|tanda|posisi) bulan|bulan(?= (?:saya|aku) (?:di|dalam))|moon sign|(?:cung )?mặt trăng|(?<!วัน)จันทร์|ព្រះច័?ន្ទ',
  Sun: 'sun|太阳|matahari|(?:cung )?mặt trời|ดวงอาทิตย์|ព្រះអាទិត្យ',
  Mercury: 'mercury|水星|utarid|merkuri(?:us)?|sao thủy|ดาวพุธ|ភពពុធ',
  Venus: 'venus|金星|zuhrah|sao kim|ดาวศุกร์|ភពសុក្រ',
  Mars: 'mars|火星|marikh|sao hỏa|ดาวอังคาร|ភពអង្គារ',
  Jupiter: 'jupiter|木星|musytari|sao mộc|ดาวพฤหัส(?:บดี)?|ភពព្រហស្បតិ៍',
  Saturn: 'saturn(?:us)?|土星|zuhal|sao thổ|ดาวเสาร์|ភពសៅរ៍',
  Uranus: 'uranus|天王星|sao thiên vương|ดาวยูเรนัส|ភពអ៊ុយរ៉ានុស',
  Neptune: 'neptun(?:e|us)?|海王星|sao hải vương|ดาวเนปจูน|ភពណិបទូន',
  Pluto: 'pluto|冥王星|sao diêm vương|ดาวพลูโต|ភពភ្លុយតូ',
};
/**
 * The group around the names keeps their "|" from splitting the pattern that write builds. If
 * several planets match, the first in the order of NAMES wins: "my Venus and my Moon" gives the
 * Moon.
 */
const hearPlanet = (write: (names: string) => string, message: string) =>
  (Object.keys(NAMES) as (keyof typeof NAMES)[]).find((planet) =>
    new RegExp(write(`(?:${NAMES[planet]})`), 'iu').test(message),
  );

/** "My Venus", "我的金星", "Venus saya", and Venus "in my chart". */
const own = (name: string) =>
  `(?<!\\p{L})my (?:natal |birth )?${name}(?!\\p{L})|${name}.*in my (?:birth |natal )?chart|我.{0,5}${name}|${name}(?:-?ku(?!\\p{L})| saya| aku| (?:của )?(?:mình|tôi|em)(?!\\p{L})|(?:ของ)?(?:ฉัน|ผม|หนู)|(?:របស់)?ខ្ញុំ)`;
/** "Where is Venus now?" */
const anywhere = (name: string) => `(?<!\\p{Script=Latin})${name}(?!\\p{Script=Latin})`;
/**
 * Tells a question about a position from a mere mention of the sun or the moon, which must not
 * bring up today's sky.
 */
const WHERE =
  /where|(which|what) sign|哪|(di|ke) ?mana|zodiak apa|ở đâu|cung (nào|gì)|(ที่|อยู่|ราศี)ไหน|ราศีอะไร|នៅឯ?ណា|រាសី(ណា|អ្វី)/iu;
const ASCENDANT = words(
  'rising sign, my rising, ascendant*, 上升星座, 我的上升, 我上升, risingku, rising saya, cung mọc, điểm mọc, ลัคนา, លគ្នា, រាសីឡើង',
);
/** The signs of the planets don't depend on a place. */
const NOWHERE = { latitude: 0, longitude: 0 };

const ALL = words(
  'my planets, planets in my, my birth chart, my natal chart, 我的行星, 星盘, 本命盘, planet-planet saya, planet-planetku, carta kelahiran saya, peta kelahiranku, các hành tinh của (?:mình|tôi|em), bản đồ sao của (?:mình|tôi|em), ดาวในดวงของ(?:ฉัน|ผม), ผังดวงของ(?:ฉัน|ผม), ភពក្នុងតារាងរបស់ខ្ញុំ, តារាងកំណើតរបស់ខ្ញុំ',
);

/**
 * "Where is my Venus?" is answered as the chart's own page does. Houses and angles take the place of birth. In a
 * question about somebody else, `isOwn` false, every planet is theirs.
 */
export function tellPlacement(
  language: TranslationLanguage,
  message: string,
  profile: UserProfile,
  now: Date,
  isOwn = true,
): string | undefined {
  const narrator = createNarrator(toFortuneLang(language));
  const tell = (told: Narrative[]) =>
    told.map(({ target, description }) => `**${target}**\n${description}`).join('\n\n') || undefined;
  const alone = (sky: Sky, point: PointId) => ({ ...sky, points: [pointOf(sky, point)] });

  const point = ASCENDANT.test(message) ? 'ASC' : hearPlanet(isOwn ? own : anywhere, message);
  // "Where is Venus now?" has no "my", so point is empty and Venus is read from the current sky.
  // With isOwn false this finds nothing, since the same search has already run for point.
  const passing = !point && WHERE.test(message) && hearPlanet(anywhere, message);
  if (passing) return tell(narrator.signs(alone(skyAt(now, NOWHERE), passing), 'transit'));
  if (!point && (!ALL.test(message) || hearMatter(message))) return undefined;

  const { latitude, longitude } = profile.birthPlace;
  // Compared with undefined because 0 is a real coordinate, on the equator or the prime meridian.
  const place = latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
  const sky = skyAt(readBirth(profile).moment, place ?? NOWHERE);
  if (point) {
    const own = alone(sky, point);
    return tell([
      ...narrator.signs(own),
      ...(place ? [...narrator.angles(own), ...narrator.houses(own)] : []),
    ]);
  }
  const [rising] = place ? narrator.angles(sky) : [];
  // Only the headings are listed, planets first and the rising sign last; without a birth place
  // rising is undefined and drops out.
  return [...narrator.signs(sky), rising].flatMap((one) => (one ? `- ${one.target}` : [])).join('\n');
}
