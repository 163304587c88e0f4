import { createContext, useContext } from 'react';
import { Text } from 'react-native';
import { phoneStyle } from './phone-style';
import type { PlatformTextProps } from './types';

const IsPartContext = createContext(false);

export function PlatformText({ letters, ...props }: PlatformTextProps) {
  const isPart = useContext(IsPartContext);
  const text = <Text {...props} style={phoneStyle(letters, props, isPart)} />;
  const hasParts = !isPart && typeof props.children === 'object';
  return hasParts ? <IsPartContext value={true}>{text}</IsPartContext> : text;
}
