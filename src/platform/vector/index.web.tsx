/*
 * Offers the components of react-native-svg in browsers by creating plain SVG elements from their
 * props. A shared function makes a component for each simple tag, while pictures and the outermost
 * element get functions of their own, as they change more than the test id. The native package is
 * imported for its types alone, so this import loads none of its code.
 */
import { type ComponentProps, createElement, type JSXElementConstructor } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type * as Native from 'react-native-svg';

// Browsers draw vectors by themselves: the elements only take their test id the browser's way.
const element =
  // biome-ignore lint/suspicious/noExplicitAny: any component's props
    <Component extends JSXElementConstructor<any>>(tag: string) =>
    ({ testID, ...props }: ComponentProps<Component> & { testID?: string }) =>
      createElement(tag, { ...props, 'data-testid': testID });

/**
 * These components are made once, when the module loads. Made during a render, each would be a new
 * type to React, which would then mount its element anew.
 */
export const Circle = element<typeof Native.Circle>('circle');
export const ClipPath = element<typeof Native.ClipPath>('clipPath');
export const Defs = element<typeof Native.G>('defs');
export const Ellipse = element<typeof Native.Ellipse>('ellipse');
export const G = element<typeof Native.G>('g');
export const Line = element<typeof Native.Line>('line');
export const LinearGradient = element<typeof Native.LinearGradient>('linearGradient');
export const Mask = element<typeof Native.Mask>('mask');
export const Path = element<typeof Native.Path>('path');
export const RadialGradient = element<typeof Native.RadialGradient>('radialGradient');
export const Rect = element<typeof Native.Rect>('rect');
export const Stop = element<typeof Native.Stop>('stop');
export const SvgText = element<typeof Native.Text>('text');

// The bundler gives a picture as its address, alone or with its size.
export const SvgImage = ({ href, ...props }: ComponentProps<typeof Native.Image>) =>
  createElement('image', { ...props, href: (href as { uri?: string } | undefined)?.uri ?? href });

/**
 * A drawing without a label is hidden from screen readers, but an aria-hidden among the props
 * wins, as they are spread later. In the same way, the given style can replace the default
 * position and flexShrink. The accessible prop is taken out because an svg element has no such
 * attribute.
 */
export const Svg = ({
  testID,
  style,
  accessible: _accessible,
  ...props
}: Omit<ComponentProps<typeof Native.Svg>, 'style'> & { style?: StyleProp<ViewStyle> }) =>
  createElement('svg', {
    'aria-hidden': props['aria-label'] ? undefined : true,
    ...props,
    'data-testid': testID,
    style: { position: 'relative', flexShrink: 0, ...(StyleSheet.flatten(style) as object) },
  });
