import type { Picture } from '../picture.ts';
import { backgrounds } from './backgrounds.ts';
import { brand } from './brand.ts';
import { tabs } from './tabs.ts';

export const pictures: Picture[] = [...brand, ...tabs, ...backgrounds];
