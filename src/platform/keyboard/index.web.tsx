import type { ReactNode } from 'react';

// The browser moves the page above its keyboard by itself.
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;
