/*
 * Shows a searchable page of countries with their calling codes and reports the one pressed. Typed
 * text goes into the query, the query narrows the list, and each remaining country becomes a row.
 * The page keeps only the query: whether it is visible and which country is selected belong to the
 * owner, who has to act on onClose and onSelect for anything to change.
 */
import { useEffect, useMemo, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { hasFlagEmoji } from '@/platform/flag-emoji';
import { useWindowInsets } from '@/platform/strip-below';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { SlidingPage } from '@/ui/page/SlidingPage';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { filterPhoneCountries, type PhoneCountry } from './phone-countries';

interface PhoneCountryCodeSheetProps {
  visible: boolean;
  /**
   * Compared by its iso2 letters, so it needn't be the same object as the one in the list.
   */
  selectedCountry: PhoneCountry;
  title: string;
  closeLabel: string;
  closeAccessibilityLabel: string;
  searchPlaceholder: string;
  /**
   * Written only on the row of the selected country.
   */
  selectedLabel: string;
  onClose: () => void;
  /**
   * Isn't followed by onClose, so the owner also has to hide the page after a choice.
   */
  onSelect: (country: PhoneCountry) => void;
}

export function PhoneCountryCodeSheet({
  visible,
  selectedCountry,
  title,
  closeLabel,
  closeAccessibilityLabel,
  searchPlaceholder,
  selectedLabel,
  onClose,
  onSelect,
}: PhoneCountryCodeSheetProps) {
  // The insets are added to the page's own spacing: an inset of 40 at the top puts the header at
  // 52. The bottom one goes inside the scrolled content, so the last row can be scrolled clear of
  // the edge.
  const { top, bottom } = useWindowInsets();
  const [query, setQuery] = useState('');
  // An empty or blank query gives the whole list, home markets first. "+855" leaves Cambodia
  // alone.
  const countries = useMemo(() => filterPhoneCountries(query), [query]);

  // The component may stay mounted while hidden, so without this the next opening would still show
  // the last search.
  useEffect(() => {
    if (!visible) setQuery('');
  }, [visible]);

  // Serves both the close button and the page's own request to close, so the keyboard goes away in
  // either case.
  const close = () => {
    Keyboard.dismiss();
    onClose();
  };
  // The keyboard may still be up from the search when a row is pressed.
  const select = (country: PhoneCountry) => {
    Keyboard.dismiss();
    onSelect(country);
  };

  // Because handled taps persist, the first tap on a row selects it even with the keyboard up,
  // instead of only closing the keyboard. Dragging the list does close it. Rows are keyed by
  // letters and calling code together, since several countries can share one code, such as +1.
  return (
    <SlidingPage visible={visible} onRequestClose={close}>
      <View style={[styles.page, { paddingTop: top + 12 }]}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={closeAccessibilityLabel}
            analytics="auth.phone_country_code_sheet.close"
            hitSlop={10}
            onPress={close}
            style={styles.close}
          >
            <Text style={styles.closeLabel}>{closeLabel}</Text>
          </Pressable>
        </View>
        <TextField
          accessibilityLabel={searchPlaceholder}
          autoCapitalize="none"
          autoCorrect={false}
          enterKeyHint="search"
          onChangeText={setQuery}
          placeholder={searchPlaceholder}
          placeholderTextColor={PALETTE.grey}
          style={styles.search}
          submitBehavior="blurAndSubmit"
          testID="auth.phone_country_code_sheet.search"
          value={query}
        />
        <FlatList
          contentContainerStyle={{ paddingBottom: bottom + 24 }}
          data={countries}
          initialNumToRender={16}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ iso2, dialCode }) => `${iso2}-${dialCode}`}
          renderItem={({ item }) => (
            <CountryRow
              country={item}
              selectedLabel={item.iso2 === selectedCountry.iso2 ? selectedLabel : undefined}
              onPress={() => select(item)}
            />
          )}
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      </View>
    </SlidingPage>
  );
}

interface CountryRowProps {
  country: PhoneCountry;
  /**
   * Doubles as the mark of selection: undefined means not selected, and the tint, the
   * accessibility state and the text at the end all follow from it.
   */
  selectedLabel?: string;
  onPress: () => void;
}

/**
 * Where flag emoji can't be shown, the two letters of the country stand in a box instead. The
 * analytics name is the same for every row and doesn't say which country was pressed.
 */
const CountryRow = ({ country, selectedLabel, onPress }: CountryRowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: selectedLabel !== undefined }}
    analytics="auth.phone_country_code_sheet.select_country"
    onPress={onPress}
    style={[styles.country, selectedLabel !== undefined && styles.selectedCountry]}
  >
    {hasFlagEmoji() ? (
      <Text style={styles.flag}>{country.emoji}</Text>
    ) : (
      <View style={styles.code}>
        <Text style={styles.codeLetters}>{country.iso2}</Text>
      </View>
    )}
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.name}>
        {country.name}
      </Text>
      <Text style={styles.dialCode}>{country.dialCode}</Text>
    </View>
    {selectedLabel !== undefined && <Text style={styles.selectedLabel}>{selectedLabel}</Text>}
  </Pressable>
);

/**
 * Flag and letter box are both 34 wide, so names start at the same place either way. The names
 * take the width that is left, which keeps the selected label at the end of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F1FF' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
  },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsBold, fontSize: 18, lineHeight: 28 },
  close: { minHeight: 40, justifyContent: 'center', borderRadius: 8 },
  closeLabel: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 23 },
  search: {
    height: 44,
    marginHorizontal: 18,
    marginVertical: 12,
    borderRadius: 22,
    paddingHorizontal: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
  },
  list: { flex: 1 },
  country: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 18,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  selectedCountry: { backgroundColor: 'rgba(160,71,255,0.1)' },
  flag: { width: 34, fontSize: 24, lineHeight: 32, textAlign: 'center' },
  code: {
    width: 34,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: '#E6D8FB',
  },
  codeLetters: {
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 12,
    lineHeight: 18,
  },
  names: { flex: 1, minWidth: 0 },
  name: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 22 },
  dialCode: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
  selectedLabel: {
    color: PALETTE.brand,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 20,
  },
});
