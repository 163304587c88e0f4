/*
 * Draws a text in the style that phoneStyle works out. A text that finds the letters of an outer
 * one in the context is styled by those instead of its own, and counts as a part.
 */
import { createContext, useContext } from 'react';
import { Text, View } from 'react-native';
import { phoneStyle } from './phone-style';
import type { PlatformTextProps } from './types';

// All that the text says of which this is a part.
const WholeContext = createContext<string | null>(null);

export function PlatformText({ letters, ...props }: PlatformTextProps) {
  const whole = useContext(WholeContext);
  const isPart = whole !== null;
  const { style, ground } = phoneStyle(whole ?? letters, props, isPart);
  const text = <Text {...props} style={style} />;
  if (ground) return <View style={ground}>{text}</View>;
  // A string alone can't hold nested texts, so it needs no provider.
  const hasParts = !isPart && typeof props.children === 'object';
  return hasParts ? <WholeContext value={letters}>{text}</WholeContext> : text;
}
