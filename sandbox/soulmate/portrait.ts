/*
 * Derives a soulmate from a profile's birth time: a picture and a set of texts. Both start from
 * `readChart`, which boils the chart down to an element and a seed, so picture and words agree on
 * the element. The seed stands in for chance, which lets the same profile get the same soulmate on
 * each request without anything being stored. `paintSoulmate` uses it to choose a file,
 * `describeSoulmate` to choose among the forms of each sentence.
 */
import { join } from 'node:path';
import type { AppLocale } from '@orlavo/shared-types/common';
import type { UserProfile } from '@orlavo/shared-types/profile';
import type { SoulmatePortrait, SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import { extremesOf, weighElements } from '../bazi/elements';
import { castChart } from '../bazi/pillars';
import { fill } from '../talk/characters/describe';
import { SOULMATE_WORDS } from './words';

type Subject = Pick<UserProfile, 'name' | 'gender' | 'birthTime'>;

/** So many pictures are there of each gender and element. */
const LOOKS = 4;

/** The soulmate brings the element that the chart has least of. */
function readChart({ birthTime }: Subject) {
  // Takes the first five runs of digits as year, month, day, hour and minute. From
  // 1984-05-17T02:30+08:00 come 1984, 05, 17, 02 and 30; the offset is dropped, so the chart
  // follows the local time as written.
  const chart = castChart(...(birthTime.match(/\d+/g) ?? []).slice(0, 5));
  // Reads the pillar indices as digits in base 61, so their order counts: 1 then 2 gives 63, 2
  // then 1 gives 123. As 61 leaves 1 when divided by 4, `seed % LOOKS` depends on the sum of the
  // indices alone.
  const seed = chart.pillars.reduce((sum, pillar) => sum * 61 + pillar.getIndex(), 0);
  return { element: extremesOf(weighElements(chart)).least, seed };
}

export async function paintSoulmate(profile: Subject, wish: SoulmateTargetGender): Promise<string> {
  const { element, seed } = readChart(profile);
  // Used for the wish 'any': the opposite of the profile's gender, where everything but 'male'
  // leads to 'male'.
  const other = profile.gender === 'male' ? 'female' : 'male';
  // A woman who wishes for 'any', with element 2 and seed 63, gets male-2-3.webp. Each combination
  // of gender, element and look needs its file in `media`, or sharp rejects and the request fails.
  const file = `${wish === 'any' ? other : wish}-${element}-${seed % LOOKS}.webp`;
  // Loaded on the first painting, so that importing this module for its texts does not load the
  // image library.
  const { default: sharp } = await import('sharp');
  const bytes = await sharp(join(import.meta.dirname, 'media', file))
    .jpeg({ quality: 88 })
    .toBuffer();
  // The type named here must match the encoder above: the files are WebP, but JPEG is what goes
  // out.
  return `data:image/jpeg;base64,${bytes.toString('base64')}`;
}

export function describeSoulmate(profile: Subject, locale: AppLocale) {
  const { element, seed } = readChart(profile);
  const words = SOULMATE_WORDS[locale];
  type Key = keyof typeof words;
  // These keys are lists indexed by element rather than sentences with forms. They are looked up
  // once, before any sentence is written, and `write` puts them into the gaps.
  const gaps: Key[] = ['element', 'nature', 'work', 'place', 'season', 'gift'];
  const values = Object.fromEntries(gaps.map((gap) => [gap, words[gap].split('|')[element] ?? '']));
  // Counts the calls of `write`, so that each sentence looks at the seed from another bit on. With
  // two forms, call n follows bit n: seed 63 has six set bits, so the five facial features and the
  // body take their second form and later sentences their first. A sentence with one form uses up
  // a bit as well.
  let choices = 0;
  function write(key: Key) {
    const forms = words[key].split('|');
    // `>>` works on 32 bits, so a seed of 2**31 or more could turn negative, miss every form and
    // leave an empty text. Four indices below 61 stay under 61**4, about 13.8 million.
    return fill(forms[(seed >> choices++) % forms.length] ?? '', { ...values, name: profile.name });
  }
  // Writes its keys in the order given, each with the next bit. `Object.fromEntries` forgets which
  // keys went in, hence the cast back to their names.
  const section = <Name extends Key>(...keys: Name[]) =>
    Object.fromEntries(keys.map((key) => [key, write(key)])) as Record<Name, string>;
  // The order of these properties is part of the result, since they are evaluated from top to
  // bottom and share the counter. Moving or inserting one changes the forms chosen for all that
  // follow. `satisfies` checks the shape against the contract, while the route adds the remaining
  // fields.
  return {
    facialFeatures: section('faceShape', 'eyebrows', 'eyes', 'lips', 'nose'),
    bodyDescription: write('body'),
    personality: section('romanticPersonality', 'familyBackground', 'careerWealth', 'maritalHappiness'),
    guidance: section('loveLocation', 'meetingMethod', 'interactionModel', 'loveAdvice'),
    loveOutlook: write('loveOutlook'),
  } satisfies Partial<SoulmatePortrait>;
}
