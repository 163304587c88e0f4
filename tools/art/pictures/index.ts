import type { Picture } from '../picture.ts';
import { backgrounds } from './backgrounds.ts';
import { brand } from './brand.ts';
import { fortunes } from './fortune.ts';
import { services } from './services.ts';
import { tabs } from './tabs.ts';

export const pictures: Picture[] = [...brand, ...tabs, ...backgrounds, ...services, ...fortunes];
