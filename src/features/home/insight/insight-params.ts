/*
 * Turns raw route parameters into usable values: an invalid mode or a blank profile id becomes
 * undefined, while an unknown or absent period becomes 'daily'.
 */
import { fortuneTaskModeSchema } from '@orlavo/shared-types/fortune-task';
import { firstParam } from '@/core/route-params';
import { FORTUNE_PERIODS } from '../fortune/fortune-payload';

type Param = string | string[] | undefined;

export const normalizeWidgetFortuneModeParam = (value: Param) =>
  fortuneTaskModeSchema.safeParse(firstParam(value)).data;

export const normalizeWidgetProfileIdParam = (value: Param) => firstParam(value)?.trim() || undefined;

export const normalizePeriodParam = (value: Param) =>
  FORTUNE_PERIODS.find((period) => period === firstParam(value)) ?? 'daily';
