import { Platform } from 'react-native';
import { create } from 'twrnc/create';
import { COLORS } from './colors';

const { primary, foreground, card } = COLORS.light;
const THEME_COLORS = { primary, foreground, card };

/**
 * Turns style classes into a style: tw`flex-1 px-4`, or tw.style('text-[16px]', active && 'font-semibold').
 */
export const tw = create({ theme: { extend: { colors: THEME_COLORS } } }, Platform.OS, undefined);
