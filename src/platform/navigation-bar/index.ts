import { NavigationBar } from 'expo-navigation-bar';
import { Platform } from 'react-native';

export function showNavigationBar(style: 'light' | 'dark'): void {
  if (Platform.OS !== 'android') return;
  NavigationBar.setStyle(style);
  NavigationBar.setHidden(false);
}
