import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

// Phones keep the caret's place by themselves.
export const useDigitCaret = () => useRef<TextInputInstance>(null);
