/*
 * Holds the choice of chart family and style in a store kept on the device. One reader supplies
 * both the first state and the check of what was stored, so the defaults live in one place.
 */
import { z } from 'zod';
import { create } from 'zustand';
import type { HomeChartVariant } from '@/store/fortune-mode.store';
import { keepStored } from '@/store/stored/keep-stored';
import { fieldsOf, valueOr } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

interface HomeChartState {
  activeVariant: HomeChartVariant;
  zodiacChartStyle: string;
  setActiveVariant(variant: HomeChartVariant): void;
  setZodiacChartStyle(style: string): void;
}

/**
 * The variant must be one of two names, but any string passes as a style.
 */
const read = fieldsOf({
  activeVariant: valueOr(z.enum(['astrology', 'bazi']), 'astrology'),
  zodiacChartStyle: valueOr(z.string(), 'classical'),
});

/** Which family of charts the home shows, and in which style. */
export const useHomeChartStore = create<HomeChartState>((set) => ({
  ...read(undefined),
  setActiveVariant: (activeVariant) => set({ activeVariant }),
  setZodiacChartStyle: (zodiacChartStyle) => set({ zodiacChartStyle }),
}));

keepStored(
  useHomeChartStore,
  storedRecord({ key: 'home-chart.store', lifetime: 'device', version: 0, read }),
);

/**
 * Taken out once for use outside components; `set` merges, so these functions are never replaced.
 */
export const { setActiveVariant: setHomeChartVariant, setZodiacChartStyle } = useHomeChartStore.getState();
