import { NavigationBar } from 'expo-navigation-bar';

export function showNavigationBar(style: 'light' | 'dark'): void {
  NavigationBar.setStyle(style);
  NavigationBar.setHidden(false);
}
