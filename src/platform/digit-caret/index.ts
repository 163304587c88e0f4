import { useRef } from 'react';
import type { TextInput } from 'react-native';

// Phones keep the caret's place by themselves.
export const useDigitCaret = () => useRef<TextInput>(null);
