/*
 * Lets the user search for a place and hands the choice back to the profile form that asked for
 * it. The route brings a `requestId`, which tells the field being filled and is also the key for
 * the choice in the selection store. `useLocationSearch` owns the text and the state of the
 * search, and the screen draws a spinner, a notice or the list from it. Where nothing is found or
 * the search fails, the typed text itself can be chosen. Choosing stores the place and then
 * closes; going back just closes.
 */
import { useLocalSearchParams } from 'expo-router';
import { type ReactNode, useCallback } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstParam } from '@/core/route-params';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { getRequestedPlaceField } from '../editor/profile-form';
import { leavePage } from '../leave-page';
import { LocationResultRow } from './LocationResultRow';
import { LocationSearchField } from './LocationSearchField';
import { type ChosenPlace, useLocationSelectionStore } from './location-selection.store';
import { MapMarker } from './MapMarker';
import { useLocationSearch } from './use-location-search';

/**
 * Keyed by the field names that `getRequestedPlaceField` gives, so a new place field needs its
 * title here.
 */
const TITLE_KEYS = {
  birthPlace: 'locationSearch.titleBirthPlace',
  currentResidence: 'locationSearch.titleCurrentResidence',
} as const;

export function LocationSearchScreen() {
  const { t } = useTranslation('profile');
  const { bottom } = useSafeAreaInsets();
  const params = useLocalSearchParams();
  const requestId = firstParam(params.requestId);
  const { query, status, items, changeQuery, submit, retry } = useLocationSearch(
    firstParam(params.initialQuery) ?? '',
  );

  const field = getRequestedPlaceField(requestId);
  const isBirthPlace = field === 'birthPlace';
  const flow = firstParam(params.flow);
  const profileId = firstParam(params.profileId);

  const close = useCallback(() => {
    Keyboard.dismiss();
    // Without a known field there is no form to return to, so the page is left like other profile
    // pages.
    if (!field) return leavePage();
    // The form gets the `requestId` back as `placeRequestId`, the key it needs to claim the place
    // from the store. `flow` and `profileId` are carried along, and are left out when empty.
    goBackOr({
      pathname: '/user-profile-edit',
      params: { placeRequestId: requestId, ...(flow && { flow }), ...(profileId && { profileId }) },
    });
  }, [field, requestId, flow, profileId]);

  const choose = useCallback(
    (place: ChosenPlace) => {
      // Stored before closing, so the place is already waiting when the form comes up. Without a
      // `requestId` no field could claim it, and the page just closes.
      if (requestId) useLocationSelectionStore.getState().setSelection(requestId, place);
      close();
    },
    [requestId, close],
  );

  // Follows the box at once, while a notice may still belong to the search before: the button
  // offers the text as it reads now.
  const typed = query.trim();
  const typedChoice = (
    <NoticeButton
      analytics="user-profile.location_search.use_typed"
      label={t('locationSearch.actions.useTyped', { text: typed })}
      onPress={() => choose(typed)}
    />
  );

  // The states exclude each other, and while idle there is nothing below the field. An empty
  // answer is a success too, so the item count decides between notice and list. The list lets a
  // tap on a row through while the keyboard is open; otherwise the first tap would just close the
  // keyboard.
  return (
    <AppBackground>
      <InsetPageHeader
        accessibilityLabel={t('editProfile.actions.back')}
        backButtonAnalytics="user-profile.location_search.back"
        onBackPress={close}
        title={t(field ? TITLE_KEYS[field] : 'locationSearch.title')}
      />
      <LocationSearchField value={query} onChange={changeQuery} onSubmit={submit} />
      {status === 'loading' && (
        <ActivityIndicator size="small" color={PALETTE.brandBright} style={styles.loading} />
      )}
      {status === 'error' && (
        <Notice
          sign="alert"
          text={t(isBirthPlace ? 'locationSearch.errorBirthPlace' : 'locationSearch.error')}
        >
          <NoticeButton
            analytics="user-profile.location_search.retry"
            icon={<Glyph of={refresh} size={18} color={PALETTE.brand} />}
            label={t('locationSearch.actions.retry')}
            onPress={retry}
          />
          {typedChoice}
        </Notice>
      )}
      {status === 'success' && items.length === 0 && (
        <Notice
          sign="crossed"
          text={t(isBirthPlace ? 'locationSearch.emptyBirthPlace' : 'locationSearch.empty')}
        >
          {typedChoice}
        </Notice>
      )}
      {status === 'success' && items.length > 0 && (
        <FlatList
          contentContainerStyle={[styles.results, { paddingBottom: bottom + 24 }]}
          data={items}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <LocationResultRow item={item} onPress={choose} />}
          showsVerticalScrollIndicator={false}
        />
      )}
    </AppBackground>
  );
}

interface NoticeProps {
  sign: 'crossed' | 'alert';
  text: string;
  children?: ReactNode;
}

const Notice = ({ sign, text, children }: NoticeProps) => (
  <View style={styles.notice}>
    <MapMarker size={56} color="#A78BD0" sign={sign} />
    <Text variant="subhead" className="text-center text-[#5B5470]">
      {text}
    </Text>
    {children}
  </View>
);

interface NoticeButtonProps {
  analytics: string;
  icon?: ReactNode;
  label: string;
  onPress: () => void;
}

/**
 * The label can hold a long typed text, so it is cut to one line and the button is kept within the
 * width of its notice.
 */
const NoticeButton = ({ analytics, icon, label, onPress }: NoticeButtonProps) => (
  <Pressable accessibilityRole="button" analytics={analytics} onPress={onPress} style={styles.button}>
    {icon}
    <Text numberOfLines={1} variant="subhead" className="shrink font-medium text-[#8D35FF]">
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  loading: { marginTop: 32 },
  results: { paddingTop: 14, paddingHorizontal: 16, gap: 10 },
  notice: { alignItems: 'center', gap: 14, paddingTop: 72, paddingHorizontal: 40 },
  button: {
    maxWidth: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
