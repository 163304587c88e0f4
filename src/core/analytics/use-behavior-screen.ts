import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { behaviorNavigation } from './behavior-navigation';
import { type BehaviorPoint, sendBehaviorEvent } from './behavior-points';

// Tells the funnel when this screen comes and goes, and sends its point each time it newly shows.
export function useBehaviorScreen(screen: string, event?: BehaviorPoint): void {
  const latestEvent = useRef(event);
  useEffect(() => {
    latestEvent.current = event;
  }, [event]);

  useFocusEffect(
    useCallback(() => {
      const isNew = behaviorNavigation.focus(screen);
      if (isNew && latestEvent.current) void sendBehaviorEvent(latestEvent.current);
      return () => behaviorNavigation.blur(screen);
    }, [screen]),
  );
}
