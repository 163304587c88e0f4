import { useFocusEffect } from 'expo-router';
import { behaviorRoutes } from '@/core/analytics';
import { NewHomeScreen } from '../today/NewHomeScreen';

function reportFocus() {
  behaviorRoutes.focus('/');
  return () => behaviorRoutes.blur('/');
}

export function HomeRoute() {
  useFocusEffect(reportFocus);
  return <NewHomeScreen />;
}
