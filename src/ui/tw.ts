import { Platform } from 'react-native';
import { create } from 'twrnc/create';

// Turns style classes into a style: tw`flex-1 px-4`, or tw.style('text-[16px]', active && 'font-semibold').
export const tw = create({}, Platform.OS, undefined);
