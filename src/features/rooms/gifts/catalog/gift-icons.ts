/*
 * Decides how a gift's icon is shown. The address only tells whether the icon is the app's own;
 * which one it is then follows from the gift's id, looked up in a fixed table. Any other address
 * is handed back unchanged, to be loaded as a picture.
 */
import { airplane } from '@/ui/pictures/glyphs/airplane';
import { bagHandle } from '@/ui/pictures/glyphs/bag-handle';
import { boat } from '@/ui/pictures/glyphs/boat';
import { business } from '@/ui/pictures/glyphs/business';
import { carSport } from '@/ui/pictures/glyphs/car-sport';
import { diamond } from '@/ui/pictures/glyphs/diamond';
import { egg } from '@/ui/pictures/glyphs/egg';
import { flash } from '@/ui/pictures/glyphs/flash';
import { flashlight } from '@/ui/pictures/glyphs/flashlight';
import { flask } from '@/ui/pictures/glyphs/flask';
import { happy } from '@/ui/pictures/glyphs/happy';
import { heart } from '@/ui/pictures/glyphs/heart';
import { home } from '@/ui/pictures/glyphs/home';
import { image } from '@/ui/pictures/glyphs/image';
import { people } from '@/ui/pictures/glyphs/people';
import { planet } from '@/ui/pictures/glyphs/planet';
import { ribbon } from '@/ui/pictures/glyphs/ribbon';
import { rocket } from '@/ui/pictures/glyphs/rocket';
import { rose } from '@/ui/pictures/glyphs/rose';
import { sparkles } from '@/ui/pictures/glyphs/sparkles';

interface BuiltInIcon {
  glyph: typeof heart;
  color: string;
  backgroundColor: string;
}

const icon = (glyph: BuiltInIcon['glyph'], color: string, backgroundColor: string): BuiltInIcon => ({
  glyph,
  color,
  backgroundColor,
});

/**
 * Keyed by gift id. Partial makes a lookup possibly undefined, so the compiler insists on a
 * fallback for ids that aren't listed.
 */
const BUILT_IN: Partial<Record<string, BuiltInIcon>> = {
  'spark-of-love': icon(sparkles, '#FF6EA8', '#FFE1ED'),
  heartbeat: icon(heart, '#EF3F61', '#FFDDE4'),
  'rose-bouquet': icon(rose, '#C92C5B', '#FFE0E8'),
  'kissing-lips': icon(happy, '#E2487D', '#FFE3EE'),
  'egg-attack': icon(egg, '#D28A1E', '#FFF0C7'),
  'luxury-perfume': icon(flask, '#8757C9', '#EDE2FF'),
  'glow-stick': icon(flashlight, '#0C9C82', '#D5FFF4'),
  'mystic-crystal': icon(diamond, '#3A79D8', '#DEEAFF'),
  'designer-bag': icon(bagHandle, '#A76432', '#F8E1CF'),
  'warm-hug': icon(people, '#D05C4A', '#FFE2DA'),
  'lucky-lighthouse': icon(flash, '#D49217', '#FFF0BE'),
  'splendid-fireworks': icon(sparkles, '#B94FA9', '#F9DFFF'),
  'sports-car': icon(carSport, '#D93E4A', '#FFE0E2'),
  'luxury-cruise': icon(boat, '#247EAE', '#DCF3FF'),
  'sky-rocket': icon(rocket, '#E05A35', '#FFE3D9'),
  'regal-throne': icon(business, '#8F65C6', '#EEE2FF'),
  'supreme-crown': icon(ribbon, '#C58A16', '#FFF0B9'),
  'galaxy-heart': icon(planet, '#6152D6', '#E5E2FF'),
  'private-jet': icon(airplane, '#397398', '#DDEFFC'),
  'dream-castle': icon(home, '#9C54BD', '#F2DFFF'),
};
/**
 * For a gift that the server names as built in but that has no entry above.
 */
const FALLBACK = icon(image, '#746F7A', '#E7E4EA');

/**
 * Check type first: uri exists only on "image", glyph and the colours only on "local".
 */
type LiveGiftIconPresentation = { type: 'image'; uri: string } | ({ type: 'local' } & BuiltInIcon);

/** A server names the app's own icons "app://live-gifts/…". */
export function resolveLiveGiftIconPresentation(giftId: string, iconUrl: string): LiveGiftIconPresentation {
  if (!/^app:\/\/live-gifts(?:[/?#]|$)/i.test(iconUrl)) return { type: 'image', uri: iconUrl };
  return { type: 'local', ...(BUILT_IN[giftId] ?? FALLBACK) };
}
