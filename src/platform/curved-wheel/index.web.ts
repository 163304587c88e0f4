import type { GetCurvedWheel } from './types';

export const getCurvedWheel: GetCurvedWheel = () => null;
