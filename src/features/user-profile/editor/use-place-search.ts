import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { firstParam } from '@/core/route-params';
import { loadPageAhead } from '@/platform/page-code';
import { useLocationSelectionStore } from '../location-search/location-selection.store';
import {
  createLocationSearchRequestId,
  getRequestedPlaceField,
  type PlaceField,
  toProfileLocation,
  type UserProfileForm,
} from './profile-form';

const SEARCH_PAGE = '/location-search';

// Opens the place search for a field, and fills the field when the user is back with a place.
export function usePlaceSearch(onFound: (change: Partial<UserProfileForm>) => void) {
  const params = useLocalSearchParams();
  const flow = firstParam(params.flow);
  const profileId = firstParam(params.profileId);
  // A search that was reloaded opens the editor anew, and tells it what had been asked for.
  const requestId = useRef(firstParam(params.placeRequestId));
  const latestOnFound = useRef(onFound);
  latestOnFound.current = onFound;

  useEffect(() => loadPageAhead(SEARCH_PAGE), []);

  useFocusEffect(
    useCallback(() => {
      const id = requestId.current;
      const field = getRequestedPlaceField(id);
      if (!id || !field) return;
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
    requestId.current = id;
    // The search belongs to the flow that the editor is part of.
    router.push({
      pathname: SEARCH_PAGE,
      params: { requestId: id, initialQuery, ...(flow && { flow }), ...(profileId && { profileId }) },
    });
  };
}
