/*
 * Builds a button out of class names: the variant decides colours and ripple, the size decides
 * padding, text and corners. The text classes travel through `TextClassContext`, so a `Text` given
 * as a child can take the same look as a plain string. An outer view clips the ripple that the
 * inner pressable draws.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '../look/colors';
import { tw } from '../look/tw';
import { Pressable, type PressableProps } from '../press/Pressable';
import { Text, TextClassContext } from '../text/Text';

type ButtonVariant = 'primary' | 'secondary' | 'tonal' | 'plain';
type ButtonSize = 'none' | 'sm' | 'md' | 'lg' | 'icon';

interface ButtonLook {
  variant?: ButtonVariant;
  size?: ButtonSize;
}

const VARIANTS = {
  primary: { body: 'bg-primary', text: 'text-white', ripple: COLORS.light.grey4 },
  secondary: {
    body: 'border border-foreground/40',
    text: 'text-foreground',
    ripple: COLORS.light.grey5,
  },
  tonal: { body: 'bg-primary/15', text: 'text-foreground', ripple: COLORS.light.grey6 },
  plain: { body: '', text: 'text-foreground', ripple: COLORS.light.grey5 },
};

/**
 * `root` repeats the rounding in `body`, because the outer view clips to it. Change both together,
 * or the corners are cut to another shape.
 */
const SIZES = {
  none: { body: '', text: '', root: '' },
  sm: { body: 'py-1 px-2.5 rounded-full', text: 'text-[15px] leading-5', root: 'rounded-full' },
  md: { body: 'py-2 px-5 rounded-full', text: 'text-[17px] leading-7', root: 'rounded-full' },
  lg: { body: 'py-2.5 px-5 rounded-xl gap-2', text: 'text-[17px] leading-7', root: 'rounded-xl' },
  icon: { body: 'h-10 w-10 rounded-full', text: '', root: 'rounded-full' },
};

export const buttonVariants = ({ variant = 'primary', size = 'md' }: ButtonLook = {}): string =>
  `flex-row items-center justify-center gap-2 ${VARIANTS[variant].body} ${SIZES[size].body}`;

export const buttonTextVariants = ({ variant = 'primary', size = 'md' }: ButtonLook = {}): string =>
  `font-medium ${VARIANTS[variant].text} ${SIZES[size].text}`;

/**
 * Expects the form "rgb(10, 20, 30)", which becomes "rgba(10, 20, 30, 0.4)". A hex colour has
 * neither part to replace and comes back as it is.
 */
const withOpacity = (color: string, opacity: number): string =>
  color.replace('rgb(', 'rgba(').replace(')', `, ${opacity})`);

interface ButtonProps extends Omit<PressableProps, 'children' | 'style'>, ButtonLook {
  className?: string;
  // Classes of the box that keeps the ripple inside the button's shape.
  androidRootClassName?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A `style` from the caller replaces the default curve instead of adding to it. Role and ripple
 * stand before the spread props, so callers can change them. Numbers are wrapped in `Text` like
 * strings, since React Native doesn't allow bare text in a view.
 */
export const Button = ({
  variant = 'primary',
  size = 'md',
  className = '',
  androidRootClassName = '',
  style = { borderCurve: 'continuous' },
  children,
  ...props
}: ButtonProps) => (
  <TextClassContext value={buttonTextVariants({ variant, size })}>
    <View
      style={tw.style(
        'overflow-hidden',
        props.disabled && 'opacity-50',
        SIZES[size].root,
        androidRootClassName,
      )}
    >
      <Pressable
        accessibilityRole="button"
        android_ripple={{ color: withOpacity(VARIANTS[variant].ripple, 0.4), borderless: false }}
        {...props}
        style={[tw.style(buttonVariants({ variant, size }), className), style]}
      >
        {typeof children === 'string' || typeof children === 'number' ? <Text>{children}</Text> : children}
      </Pressable>
    </View>
  </TextClassContext>
);
