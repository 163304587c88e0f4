/*
 * Builds the beauty items from a table of entries, once, when the module loads. readEntry gives
 * each entry its id, label key, range and, where it names one, its effect. Flat lookups are then
 * made from the finished catalog: leaves in order, items by id, and the group of each child, which
 * exclusivePeers reads. They hold the very same objects as the catalog and look one level into
 * groups, so an entry nested deeper would be missing from them.
 */
import type { TextKey } from '@/i18n';
import type { BeautyEffect } from '@/platform/camera-beauty';

/**
 * Restricts entries to keys that exist under items, so a label without such a key fails to
 * compile.
 */
type Label = Extract<TextKey<'liveBeauty'>, `items.${string}`>;
/**
 * The type parameter makes the condition run on each member of the union by itself: items.bigEyes
 * gives bigEyes.
 */
type Name<Key = Label> = Key extends `items.${infer Rest}` ? Rest : never;

export type BeautyCategoryId = 'beauty' | 'image' | 'shape' | 'filter' | 'motion';

export interface BeautyItem {
  /** Stored on devices. */
  id: string;
  category: BeautyCategoryId;
  label: Label;
  /** Of a group. */
  children: BeautyItem[];
  /** A group has none, and neither has what switches its category off. */
  effect?: BeautyEffect;
  /**
   * Decides which leaves the default settings list as active. Groups are left out there.
   */
  isOnByDefault: boolean;
  /** Stands first in the panel while it is on. */
  isMain: boolean;
  /**
   * Chosen values are clamped to this range: from -100 where an effect works in both directions,
   * otherwise from 0.
   */
  minimum: number;
  /**
   * 0 for motion, so that whatever value is set there ends as 0.
   */
  maximum: number;
}

/**
 * Shorthand for the table. What an entry leaves out is filled in by readEntry: value 0, flags
 * false, no children, and its position as id.
 */
interface Entry {
  label: Name;
  effect?: string;
  value?: number;
  isOn?: true;
  isMain?: true;
  isSigned?: true;
  material?: string;
  /** In place of one made of its position. */
  id?: string;
  children?: Entry[];
}

/**
 * Joined to a material by plain concatenation, so the slash at the end is needed.
 */
const MATERIALS = { filter: 'light_material/lut/', motion: 'MotionRes/2dMotionRes/' };

/**
 * Without the const assertion isOn would widen to boolean, which Entry doesn't accept.
 */
const ON = { isOn: true } as const;
const SIGNED = { isSigned: true } as const;
/**
 * The extras are spread last, so they win over the arguments before them.
 */
const effect = (label: Name, name: string, value = 0, more: Partial<Entry> = {}): Entry => ({
  label,
  effect: name,
  value,
  ...more,
});
/**
 * Filters share one effect and the starting strength 60, and differ by their picture alone:
 * dongjing_lf becomes the material dongjing_lf.png.
 */
const filter = (label: Name, name: string): Entry => effect(label, 'lut', 60, { material: `${name}.png` });
/**
 * Unlike a filter's, this material gets no file extension.
 */
const sticker = (label: Name, material: string): Entry => effect(label, 'motion', 0, { material });
/** Came after ids had been stored, and so moves none of those. */
const lateFilter = (label: Name, name: string): Entry => ({
  ...filter(label, name),
  id: `filter.material.${name}`,
});
const lateSticker = (label: Name, name: string): Entry => ({
  ...sticker(label, name),
  id: `motion.material.${name}`,
});

/** Ids follow from the order: add only at the end of a category, and by a late entry. */
const ENTRIES: Record<BeautyCategoryId, Entry[]> = {
  beauty: [
    { label: 'off' },
    {
      label: 'brighten',
      isMain: true,
      children: [
        effect('brightWhite', 'beauty.lutFoundationAlpha0', 40, { isOn: true, isMain: true }),
        effect('naturalWhite', 'beauty.lutFoundationAlpha'),
        effect('pinkishWhite', 'beauty.lutFoundationAlpha2'),
        effect('coolWhite', 'beauty.lutFoundationAlpha3'),
      ],
    },
    {
      label: 'black',
      children: [effect('black', 'beauty.lutBlackAlpha1'), effect('brown', 'beauty.lutBlackAlpha2')],
    },
    {
      label: 'smoothSkin',
      children: [
        effect('young', 'smooth.smooth', 40, ON),
        effect('texture', 'smooth.smooth2', 40),
        effect('realistic', 'smooth.smooth3', 40),
        effect('classic', 'smooth.smooth4', 40),
        effect('softFocus', 'smooth.smooth5', 40),
      ],
    },
    effect('aiSkin', 'beauty.skinRetouch', 40),
    effect('skinHighlight', 'beauty.skinHighlight'),
    effect('rosySkin', 'smooth.rosy'),
  ],
  image: [
    { label: 'off' },
    effect('contrast', 'beauty.imageContrastAlpha', 0, SIGNED),
    effect('saturation', 'smooth.saturation', 0, SIGNED),
    effect('sharpness', 'beauty.lutClearAlpha', 80, ON),
    effect('sharpen', 'smooth.sharpen', 30, ON),
    effect('brightness', 'beauty.imageBrightness', 0, SIGNED),
    effect('denoise', 'postEffect.denoise'),
    effect('warmth', 'beauty.imageWarmth', 0, SIGNED),
    effect('tint', 'beauty.imageTint', 0, SIGNED),
  ],
  shape: [
    { label: 'off' },
    effect('bigEyes', 'basicV7.enlargeEye', 20, ON),
    {
      label: 'thinFace',
      children: [
        effect('natural', 'basicV7.natureFace', 30, ON),
        effect('goddess', 'basicV7.godnessFace'),
        effect('handsome', 'basicV7.maleGodFace'),
      ],
    },
    effect('faceWidth', 'basicV7.thinFace', 5, ON),
    effect('chin', 'basicV7.chin', 0, SIGNED),
    effect('foreheadHeight', 'basicV7.forehead', 0, SIGNED),
    effect('foreheadWidth', 'basicV7.forehead2', 0, SIGNED),
    effect('noseSize', 'basicV7.thinNose', 20, ON),
    effect('nosePosition', 'basicV7.noseHeight', 0, SIGNED),
    effect('lipShape', 'basicV7.mouthSize', 0, SIGNED),
    effect('faceShape', 'liquefaction.basic3'),
  ],
  filter: [
    { label: 'none' },
    filter('white', 'baixi_lf'),
    filter('refreshing', 'moren_lf'),
    filter('tokyo', 'dongjing_lf'),
    filter('allure', 'xindong_lf'),
    filter('natural', 'ziran_lf'),
    lateFilter('afternoon', 'wuhou_lf'),
    lateFilter('afterTaste', 'huiwei_lf'),
    lateFilter('beach', 'shatan_lf'),
    lateFilter('beauty', 'liren_lf'),
    lateFilter('breakfast', 'zaocan_lf'),
    lateFilter('breeze', 'weifeng_lf'),
    lateFilter('bubble', 'qipao_lf'),
    lateFilter('butterfly', 'hudie_lf'),
    lateFilter('blackAndWhite', 'heibai_lf'),
    lateFilter('candleLight', 'zhuguang_lf'),
    lateFilter('candy', 'candyb_lf'),
    lateFilter('ceremony', 'yishigan_lf'),
    lateFilter('charm2', 'qingcheng_lf'),
    lateFilter('charm', 'meihuo_lf'),
    lateFilter('cheese', 'nailao_lf'),
  ],
  motion: [
    { label: 'none' },
    sticker('graffiti', 'video_keaituya'),
    sticker('round', 'video_guifeiface'),
    sticker('school', 'video_kaixueqianhou'),
    sticker('hearts', 'video_boys'),
    sticker('vigorous', 'video_xuanmeizhuang'),
    lateSticker('lamb', 'video_beileixiaoyang'),
    lateSticker('feltBand', 'video_nightgown'),
    lateSticker('fringeBand', 'video_liuhaifadai'),
    lateSticker('polkaDots', 'video_otwogirl'),
    lateSticker('plaster', 'video_chuangketie'),
  ],
};

/**
 * Calls itself for children and extends the position with their index. Smooth skin is entry 3 of
 * beauty and realistic is its child 2, which makes the id beauty.3.2. With one more entry above
 * the group it would become beauty.4.2, and ids already stored would point at something else.
 */
function readEntry(category: BeautyCategoryId, entry: Entry, position: string): BeautyItem {
  const { label, effect: effectName, value: effectValue = 0, material, isOn, isMain, isSigned } = entry;
  // Undefined for beauty, image and shape, which the cast hides from the compiler. It is used only
  // beside a material, and just filters and stickers have one. For tokyo the path is
  // light_material/lut/dongjing_lf.png.
  const folder = MATERIALS[category as keyof typeof MATERIALS];
  return {
    id: entry.id ?? position,
    category,
    label: `items.${label}`,
    children: (entry.children ?? []).map((child, index) =>
      readEntry(category, child, `${position}.${index}`),
    ),
    ...(effectName && {
      effect: { effectName, effectValue, ...(material && { resourcePath: folder + material }) },
    }),
    isOnByDefault: isOn === true,
    isMain: isMain === true,
    minimum: isSigned ? -100 : 0,
    // A sticker has no strength.
    maximum: category === 'motion' ? 0 : 100,
  };
}

/**
 * Object.keys keeps the order in which the table is written, and the catalog and its leaves
 * inherit it.
 */
export const BEAUTY_CATEGORIES = Object.keys(ENTRIES) as BeautyCategoryId[];

/**
 * The index counts late entries too, but their own id replaces it: afternoon stands at 6 among the
 * filters, yet its id is filter.material.wuhou_lf.
 */
export const beautyCatalog = Object.fromEntries(
  BEAUTY_CATEGORIES.map((category) => [
    category,
    ENTRIES[category].map((entry, index) => readEntry(category, entry, `${category}.${index}`)),
  ]),
) as Record<BeautyCategoryId, BeautyItem[]>;

/**
 * Groups are still whole here, and the entries that switch a category off are included.
 */
const topItems = Object.values(beautyCatalog).flat();

/** What has an effect, in the catalog's order. */
export const beautyLeaves = topItems
  .flatMap((item) => (item.children.length > 0 ? item.children : item))
  .filter((item): item is BeautyItem & { effect: BeautyEffect } => item.effect !== undefined);

/**
 * Holds groups and the off entries as well, so whoever looks up an id must still check for an
 * effect. Of two items with one id, the later would replace the earlier.
 */
export const beautyItems: ReadonlyMap<string, BeautyItem> = new Map(
  topItems.flatMap((item) => [item, ...item.children]).map((item) => [item.id, item]),
);

/**
 * Keyed by the child's id. Items outside a group have no entry, which is how exclusivePeers comes
 * to an empty list for them.
 */
const groupsByChild = new Map(topItems.flatMap((item) => item.children.map((child) => [child.id, item])));

/** Of these, only one is on at a time. Empty where an item goes with any other. */
export const exclusivePeers = ({ id, category }: BeautyItem): BeautyItem[] =>
  category === 'filter' || category === 'motion'
    ? beautyCatalog[category]
    : (groupsByChild.get(id)?.children ?? []);
