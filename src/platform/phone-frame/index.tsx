import type { ReactNode } from 'react';

// A phone's screen is the frame.
export const PhoneFrame = ({ children }: { children: ReactNode }) => children;

// Where a touch lies within the frame.
export const toFrameX = (pageX: number): number => pageX;
