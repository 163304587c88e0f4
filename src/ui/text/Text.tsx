/*
 * Renders text with the app's type scale, colours and fonts. Classes from the variant, the colour
 * role, the container and the caller become one style; the caller's own style lies over it, and
 * script rules come last for content that may need another font or line height. The plain string
 * found in the children serves those rules, the announcement of live text and PlatformText alike.
 */
import { createContext, isValidElement, type ReactNode, type Ref, useContext } from 'react';
import {
  type TextProps as NativeTextProps,
  StyleSheet,
  type TextInstance,
  type TextStyle,
} from 'react-native';
import { useAnnouncement } from '@/platform/screen-reader';
import { PlatformText } from '@/platform/text';
import { COLORS } from '../look/colors';
import {
  type FontWeightName,
  getPoppinsFontFamily,
  getScriptAwareFontFamily,
  getVietnameseLineHeight,
} from '../look/fonts';
import { tw } from '../look/tw';

/**
 * Each size repeats the font size within its classes, and the two must change together:
 * scriptStyle reckons line heights from size and doesn't read the class.
 */
const VARIANTS = {
  largeTitle: { size: 36, classes: 'text-[36px] leading-[40px]' },
  title1: { size: 24, classes: 'text-[24px] leading-[32px]' },
  title2: { size: 22, classes: 'text-[22px] leading-[28px]' },
  title3: { size: 20, classes: 'text-[20px] leading-[28px]' },
  heading: { size: 17, classes: 'text-[17px] leading-[24px] font-semibold' },
  body: { size: 17, classes: 'text-[17px] leading-[24px]' },
  callout: { size: 16, classes: 'text-[16px] leading-[24px]' },
  subhead: { size: 15, classes: 'text-[15px] leading-[24px]' },
  footnote: { size: 13, classes: 'text-[13px] leading-[20px]' },
  caption1: { size: 12, classes: 'text-[12px] leading-[16px]' },
  caption2: { size: 11, classes: 'text-[11px] leading-[16px]' },
} as const;

/**
 * Turns "rgb(10, 20, 30)" at 0.9 into "text-[rgba(10,20,30,0.9)]". The blanks must go, since a
 * blank would split the class in two. A colour not written as rgb(...), such as a hex one, passes
 * without its opacity.
 */
const colorClass = (color: string, opacity = 1) =>
  `text-[${color.replace('rgb(', 'rgba(').replace(')', `,${opacity})`).replaceAll(' ', '')}]`;

const COLOR_ROLES = {
  primary: colorClass(COLORS.light.foreground),
  secondary: colorClass(COLORS.light.secondaryForeground, 0.9),
  tertiary: colorClass(COLORS.light.mutedForeground, 0.9),
  quarternary: colorClass(COLORS.light.mutedForeground, 0.5),
} as const;

type TextVariant = keyof typeof VARIANTS;
type TextColorRole = keyof typeof COLOR_ROLES;

interface TextLook {
  variant?: TextVariant;
  color?: TextColorRole;
}

export const textVariants = ({ variant = 'body', color = 'primary' }: TextLook = {}): string =>
  `${VARIANTS[variant].classes} ${COLOR_ROLES[color]}`;

/** Style classes that a container sets for every text inside it. */
export const TextClassContext = createContext<string | undefined>(undefined);

export interface TextProps extends NativeTextProps, TextLook {
  // Sets the text in the brand's face, at this weight. Without it, the face is the system's.
  weight?: FontWeightName;
  /**
   * Comes after the variant, the colour and the container's classes, so it wins over them.
   */
  className?: string;
  disableVietnameseLineHeightAdjustment?: boolean;
  ref?: Ref<TextInstance>;
}

export function Text({
  variant = 'body',
  color = 'primary',
  weight,
  className = '',
  style: ownStyle,
  disableVietnameseLineHeightAdjustment = false,
  ...props
}: TextProps) {
  const containerClasses = useContext(TextClassContext) ?? '';
  const classStyle = tw.style(
    VARIANTS[variant].classes,
    COLOR_ROLES[color],
    containerClasses,
    className,
  ) as TextStyle;
  // The face of the weight goes first, so a fontFamily in the caller's style still overrules it.
  const style = weight ? [{ fontFamily: getPoppinsFontFamily(weight) }, ownStyle] : ownStyle;
  const content = textContent(props.children);
  // The hook has to run on every render, so the condition is in its argument: text that isn't live
  // passes false.
  useAnnouncement(isLive(props) && content);
  return (
    <PlatformText
      {...props}
      letters={content}
      style={[
        classStyle,
        style,
        SPECIAL_CONTENT.test(content) &&
          scriptStyle(
            content,
            variant,
            classStyle,
            StyleSheet.flatten(style) ?? {},
            !disableVietnameseLineHeightAdjustment,
          ),
      ]}
      allowFontScaling={false}
      maxFontSizeMultiplier={1}
    />
  );
}

const isLive = ({ role, 'aria-live': live }: NativeTextProps) =>
  role === 'alert' || role === 'status' || live === 'polite';

// Whatever could be Thai, Vietnamese or a chart kind; all other text skips the script rules.
const SPECIAL_CONTENT = /[ÂâÊêÔô\u0102-\u1EF9]|^\s*(Natal|Synastry|Composite|Transit|Progressed|Solar|Lunar)/;

/**
 * Gives the overrides for text that SPECIAL_CONTENT lets through. They stand last in the style
 * list and so beat the caller's fontFamily and lineHeight; whatever is undefined is left out and
 * the earlier value holds.
 */
function scriptStyle(
  content: string,
  variant: TextVariant,
  classStyle: TextStyle,
  style: TextStyle,
  adjustLineHeight: boolean,
) {
  // The caller's weight goes before that of the classes, such as the semibold of heading.
  const fontWeight = style.fontWeight ?? classStyle.fontWeight;
  const fontFamily = getScriptAwareFontFamily(content, style.fontFamily, fontWeight);
  const size = typeof style.fontSize === 'number' ? style.fontSize : VARIANTS[variant].size;
  const lineHeight = adjustLineHeight
    ? getVietnameseLineHeight(
        content,
        size,
        typeof style.lineHeight === 'number' ? style.lineHeight : undefined,
      )
    : undefined;
  return [fontFamily !== undefined && { fontFamily }, lineHeight !== undefined && { lineHeight }];
}

/**
 * Joins the strings and numbers in a tree of children: ["Level ", 3, <Text>!</Text>] gives "Level
 * 3!". Null, booleans and other nodes count as empty. Components aren't rendered, so words that
 * one makes from props other than children are missed.
 */
function textContent(node: ReactNode): string {
  if (typeof node === 'string') return node;
  if (typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(textContent).join('');
  return isValidElement<{ children?: ReactNode }>(node) ? textContent(node.props.children) : '';
}
