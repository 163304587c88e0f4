/*
 * Maps the app's palette to the navigation themes and answers which colour scheme is in use. The
 * navigation fonts are the router's own.
 */
import { DarkTheme, DefaultTheme, type Theme } from 'expo-router';
import { COLORS } from './colors';

export const NAV_THEME: { light: Theme; dark: Theme } = {
  light: {
    dark: false,
    colors: {
      background: COLORS.light.background,
      border: COLORS.light.grey5,
      card: COLORS.light.card,
      notification: COLORS.light.destructive,
      primary: COLORS.light.primary,
      text: COLORS.black,
    },
    fonts: DefaultTheme.fonts,
  },
  dark: {
    dark: true,
    colors: {
      background: COLORS.dark.background,
      border: COLORS.dark.grey5,
      card: COLORS.dark.grey6,
      notification: COLORS.dark.destructive,
      primary: COLORS.dark.primary,
      text: COLORS.white,
    },
    fonts: DarkTheme.fonts,
  },
};

/**
 * One object for the whole module, so its identity stays the same between renders.
 */
const LIGHT_SCHEME = {
  colorScheme: 'light',
  isDarkColorScheme: false,
  // Callers may set or toggle the scheme, but neither has an effect.
  setColorScheme: () => {},
  toggleColorScheme: () => {},
  colors: COLORS.light,
} as const;

/** The app has no dark mode: the answer is the light scheme, whatever the system prefers. */
export const useColorScheme = () => LIGHT_SCHEME;
