import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { loadPageAhead } from '@/platform/page-code';
import { useLocationSelectionStore } from '../location-search/location-selection.store';
import {
  createLocationSearchRequestId,
  type PlaceField,
  toProfileLocation,
  type UserProfileForm,
} from '../utils/profile-form';

const SEARCH_PAGE = '/location-search';

// Opens the place search for a field, and fills the field when the user is back with a place.
export function usePlaceSearch(onFound: (change: Partial<UserProfileForm>) => void) {
  const { flow } = useLocalSearchParams<{ flow?: string }>();
  const request = useRef<{ id: string; field: PlaceField } | null>(null);
  const latestOnFound = useRef(onFound);
  latestOnFound.current = onFound;

  useEffect(() => loadPageAhead(SEARCH_PAGE), []);

  useFocusEffect(
    useCallback(() => {
      if (!request.current) return;
      const { id, field } = request.current;
      const place = useLocationSelectionStore.getState().consumeSelection(id);
      if (!place) return;
      const isTyped = typeof place === 'string';
      latestOnFound.current({
        [field]: isTyped ? undefined : toProfileLocation(place),
        [`${field}Query`]: isTyped ? place : place.label,
      });
    }, []),
  );

  return (field: PlaceField, initialQuery: string) => {
    const id = createLocationSearchRequestId(field);
    request.current = { id, field };
    // The search belongs to the flow that the editor is part of.
    router.push({
      pathname: SEARCH_PAGE,
      params: { requestId: id, initialQuery, ...(flow && { flow }) },
    });
  };
}
