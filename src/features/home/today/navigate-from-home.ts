/*
 * Ties a navigation to its analytics record. The record is opened before navigating, and a throw
 * cancels it and is passed on.
 */
import { type Href, router } from 'expo-router';
import { type BehaviorPoint, behaviorNavigation } from '@/core/analytics';

/** The point counts a visit that arrives, not a press. */
export function navigateFromHome(
  event: BehaviorPoint,
  destination: string,
  navigate: () => void,
  via?: string[],
) {
  const cancel = behaviorNavigation.begin({ source: '/', destination, event, via });
  try {
    navigate();
  } catch (error) {
    cancel();
    throw error;
  }
}

/**
 * Plain string routes are excluded because the destination is read from the pathname.
 */
export const openTracked = (pointId: BehaviorPoint['pointId'], href: Exclude<Href, string>) =>
  navigateFromHome({ pointId }, href.pathname, () => router.navigate(href));
