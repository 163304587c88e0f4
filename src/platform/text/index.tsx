import { createContext, useContext } from 'react';
import { Text, View } from 'react-native';
import { phoneStyle } from './phone-style';
import type { PlatformTextProps } from './types';

const IsPartContext = createContext(false);

export function PlatformText({ letters, ...props }: PlatformTextProps) {
  const isPart = useContext(IsPartContext);
  const { style, ground } = phoneStyle(letters, props, isPart);
  const text = <Text {...props} style={style} />;
  if (ground) return <View style={ground}>{text}</View>;
  const hasParts = !isPart && typeof props.children === 'object';
  return hasParts ? <IsPartContext value={true}>{text}</IsPartContext> : text;
}
