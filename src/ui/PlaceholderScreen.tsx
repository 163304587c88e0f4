/*
 * Fills a page with the name and a short notice, under a header that leads back, or to the root if
 * there is nothing to go back to. It reads a single prop and ignores the others.
 */
import { StyleSheet, View } from 'react-native';
import { AppBackground } from './AppBackground';
import { FONT_FAMILY } from './fonts';
import { goBackOr } from './go-back';
import { InsetPageHeader } from './headers';
import { Text } from './Text';

// Shown by every route whose screen isn't built yet, whatever that screen will be given.
export function PlaceholderScreen({ isTab }: Record<string, unknown>) {
  // `isTab` is of unknown type and tested for truth alone, so the text "false" hides the header
  // too.
  return (
    <AppBackground>
      {!isTab && <InsetPageHeader accessibilityLabel="Back" onBackPress={() => goBackOr('/')} />}
      <View style={styles.page}>
        <Text variant="title3" className="text-[#4B1C9C]" style={styles.title}>
          ORLAVO
        </Text>
        <Text variant="subhead" className="text-center text-[#5B4B73]" style={styles.text}>
          This page opens in a later version.
        </Text>
      </View>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { fontFamily: FONT_FAMILY.poppinsSemiBold },
  text: { fontFamily: FONT_FAMILY.poppinsRegular },
});
