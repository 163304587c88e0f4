/*
 * Dismisses pages down to the party tab, on its party surface.
 */
import { router } from 'expo-router';

export const goToParty = (): void =>
  router.dismissTo({ pathname: '/(tabs)/party', params: { surface: 'party' } });
