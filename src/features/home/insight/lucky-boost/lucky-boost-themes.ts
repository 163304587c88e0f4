/*
 * Maps each kind of lucky tile to its picture and colours. LuckyBoostCard takes the picture out
 * and spreads the other fields into a view's style, so a field added here must be a valid style or
 * be taken out there as well. Only the colour theme has null for its picture.
 */
import { fortuneAssets } from '../fortune-assets';

/** Without a picture, a tile shows the colour that its value names. */
export const LUCKY_BOOST_THEMES = {
  compatible: {
    picture: fortuneAssets.match,
    backgroundColor: '#ECFDF5',
    borderColor: 'rgba(209, 250, 229, 0.2)',
  },
  watchOut: {
    picture: fortuneAssets.watchOutFor,
    backgroundColor: '#FFF1F2',
    borderColor: 'rgba(255, 228, 230, 0.2)',
  },
  compatibleSign: {
    picture: fortuneAssets.match,
    backgroundColor: 'rgba(20, 209, 67, 0.10)',
    borderColor: 'rgba(20, 209, 67, 0.2)',
  },
  cautionarySign: {
    picture: fortuneAssets.watchOutFor,
    backgroundColor: 'rgba(252, 101, 176, 0.10)',
    borderColor: 'rgba(252, 101, 176, 0.2)',
  },
  color: {
    picture: null,
    backgroundColor: 'rgba(250, 226, 120, 0.12)',
    borderColor: 'rgba(247, 200, 70, 0.5)',
  },
  number: {
    picture: fortuneAssets.number,
    backgroundColor: 'rgba(173, 100, 255, 0.10)',
    borderColor: 'rgba(149, 50, 255, 0.2)',
  },
  gemstone: {
    picture: fortuneAssets.luckyGemstone,
    backgroundColor: 'rgba(253, 164, 108, 0.10)',
    borderColor: 'rgba(253, 164, 108, 0.20)',
  },
  direction: {
    picture: fortuneAssets.direction,
    backgroundColor: 'rgba(108, 142, 253, 0.08)',
    borderColor: 'rgba(108, 142, 253, 0.20)',
  },
  foods: {
    picture: fortuneAssets.food,
    backgroundColor: 'rgba(247, 79, 162, 0.10)',
    borderColor: 'rgba(252, 101, 176, 0.2)',
  },
};

/**
 * Derived from the record, so a new theme becomes a valid name without a second list to maintain.
 */
export type LuckyBoostTheme = keyof typeof LUCKY_BOOST_THEMES;
