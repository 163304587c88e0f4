/*
 * Gives glyph outlines names by their role and runs each through vectorIcon once, when the module
 * loads. Screens then share the results.
 */
import { PALETTE } from '../../look/colors';
import { checkmark } from '../glyphs/checkmark';
import { chevronForward } from '../glyphs/chevron-forward';
import { female } from '../glyphs/female';
import { happyOutline } from '../glyphs/happy-outline';
import { male } from '../glyphs/male';
import { pencil } from '../glyphs/pencil';
import { settingsOutline } from '../glyphs/settings-outline';
import { timeOutline } from '../glyphs/time-outline';
import { vectorIcon } from './vector-icon';

/**
 * Only female and male pass a colour of their own; the other entries leave it to vectorIcon.
 */
export const commonIcons = {
  choose: vectorIcon(checkmark),
  chevronRight: vectorIcon(chevronForward),
  edit: vectorIcon(pencil),
  female: vectorIcon(female, PALETTE.pink),
  history: vectorIcon(timeOutline),
  male: vectorIcon(male, '#6CD2FF'),
  settings: vectorIcon(settingsOutline),
  smile: vectorIcon(happyOutline),
} as const;
