/*
 * Draws one glyph as a single SVG path on a 24 by 24 grid. findOutline picks the path, while Icon
 * settles size and colour, each in the same order: the glyph object's own value, the component's
 * prop, the style classes, then a default. Both functions put materialCommunityIcon ahead of
 * materialIcon, so outline and look come from the same object when both are given.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/vector';
import { COLORS } from '../look/colors';
import { tw } from '../look/tw';
import {
  MATERIAL_COMMUNITY_GLYPHS,
  MATERIAL_GLYPHS,
  SF_SYMBOLS_TO_MATERIAL_COMMUNITY_ICONS,
  SF_SYMBOLS_TO_MATERIAL_ICONS,
} from './icon-glyphs';

interface GlyphLook {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface IconProps extends GlyphLook {
  // A name of Apple's SF Symbols.
  name?: string;
  // Name a glyph of one of the sets themselves.
  materialCommunityIcon?: GlyphLook & { name: keyof typeof MATERIAL_COMMUNITY_GLYPHS };
  materialIcon?: GlyphLook & { name: keyof typeof MATERIAL_GLYPHS };
  // Style classes: their colour and their width or height are the glyph's.
  className?: string;
}

function findOutline({ name = '', materialCommunityIcon, materialIcon }: IconProps): string {
  if (materialCommunityIcon) return MATERIAL_COMMUNITY_GLYPHS[materialCommunityIcon.name];
  if (materialIcon) return MATERIAL_GLYPHS[materialIcon.name];
  const communityName = SF_SYMBOLS_TO_MATERIAL_COMMUNITY_ICONS[name];
  if (communityName) return MATERIAL_COMMUNITY_GLYPHS[communityName];
  const materialName = SF_SYMBOLS_TO_MATERIAL_ICONS[name];
  // A name that neither table maps ends as the help glyph.
  return materialName ? MATERIAL_GLYPHS[materialName] : MATERIAL_COMMUNITY_GLYPHS.help;
}

export function Icon(props: IconProps) {
  // Taken out so that they don't also reach the Svg's style.
  const { color: classColor, width, height, ...classStyle } = tw.style(props.className ?? '');
  const own = props.materialCommunityIcon ?? props.materialIcon;
  // Height beats width: classes with height 16 and width 20 give 16. A size of 0 is kept.
  const size = own?.size ?? props.size ?? Number(height ?? width ?? 24);
  const color = own?.color ?? props.color ?? String(classColor ?? COLORS.light.foreground);
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      style={StyleSheet.flatten([classStyle as ViewStyle, props.style, own?.style])}
      testID={own?.testID ?? props.testID}
    >
      <Path d={findOutline(props)} fill={color} />
    </Svg>
  );
}
