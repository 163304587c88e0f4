import { useState } from 'react';
import { Animated } from 'react-native';

/** The browser's form of the framework lacks this hook. */
export const useAnimatedValue = (initialValue: number): Animated.Value =>
  useState(() => new Animated.Value(initialValue))[0];
