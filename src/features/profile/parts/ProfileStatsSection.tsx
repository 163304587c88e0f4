/*
 * Shows a bio above a row of figures, where the bio and each figure can be pressed if they have a
 * handler. The bio's value also tells its loading state, which decides between nothing, a
 * placeholder and the text. A second, generic component adapts simpler items to the first one,
 * taking their labels as keys and sending presses to one shared handler.
 */
import { StyleSheet, View } from 'react-native';
import { isolateText } from '@/core/text/isolate-text';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface ProfileStatsItem {
  key: string;
  label: string;
  value: string;
  analytics?: AnalyticsId;
  /**
   * Turns the cell into a button; without it the same texts sit in a plain view.
   */
  onPress?: () => void;
}

/**
 * Applies to a signature; a prompt is shown in full.
 */
const MAX_BIO_LINES = 4;

interface ProfileStatsSectionProps {
  // Undefined while it loads, null when it couldn't be loaded.
  bioText: string | null | undefined;
  // A "signature" is the user's own words; a "prompt" asks for them.
  bioTone?: 'signature' | 'prompt';
  bioAnalytics?: AnalyticsId;
  /**
   * Has no effect until there is a text, since neither the placeholder nor a missing bio can be
   * pressed.
   */
  onBioPress?: () => void;
  items: readonly ProfileStatsItem[];
}

export function ProfileStatsSection({
  bioText,
  bioTone = 'signature',
  bioAnalytics,
  onBioPress,
  items,
}: ProfileStatsSectionProps) {
  // Line breaks and the blanks around them become a single space, so "Hi \n\n there" reads "Hi
  // there" and empty lines don't use up the line limit. An empty signature still shows its pair of
  // quotation marks.
  const bio =
    bioTone === 'prompt' ? (
      <Text style={[styles.bio, styles.prompt]}>{bioText}</Text>
    ) : (
      <Text numberOfLines={MAX_BIO_LINES} style={[styles.bio, styles.signature]}>
        <Text style={[styles.bio, styles.quote]}>"</Text>
        {bioText && isolateText(bioText.replace(/\s*\n\s*/g, ' '))}
        <Text style={[styles.bio, styles.quote]}>"</Text>
      </Text>
    );

  // The checks are strict because an empty string counts as loaded and must not bring up the
  // placeholder. The placeholder is 14 high with margins of 4, together 22, which is one line of
  // bio, so a one-line text replaces it without moving the figures.
  return (
    <View style={styles.section}>
      {bioText === null ? null : bioText === undefined ? (
        <View style={styles.unknownBio} />
      ) : onBioPress ? (
        <Pressable
          accessibilityRole="button"
          analytics={bioAnalytics}
          onPress={onBioPress}
          testID="me-bio-prompt"
        >
          {bio}
        </Pressable>
      ) : (
        bio
      )}
      <View style={styles.stats}>
        {items.map(({ key, label, value, analytics, onPress }) => {
          const texts = (
            <>
              <Text style={styles.value}>{value}</Text>
              <Text style={styles.label}>{label}</Text>
            </>
          );
          return onPress ? (
            <Pressable
              key={key}
              accessibilityRole="button"
              analytics={analytics}
              onPress={onPress}
              style={styles.cell}
            >
              {texts}
            </Pressable>
          ) : (
            <View key={key} style={styles.cell}>
              {texts}
            </View>
          );
        })}
      </View>
    </View>
  );
}

interface MasterCenterStatsItem {
  label: string;
  value: string;
}

interface MasterCenterStatsSectionProps<Item extends MasterCenterStatsItem> {
  bioText: string | null | undefined;
  onBioPress?: () => void;
  // No two labels may be the same.
  items: readonly Item[];
  /**
   * Receives the caller's own item, with any further fields it has, not the reduced copy made for
   * display.
   */
  onItemPress: (item: Item) => void;
}

/**
 * The rest props carry the bio's text and handler through untouched. No tone can be given, so the
 * bio is treated as a signature.
 */
export const MasterCenterStatsSection = <Item extends MasterCenterStatsItem>({
  items,
  onItemPress,
  ...bio
}: MasterCenterStatsSectionProps<Item>) => (
  <ProfileStatsSection
    {...bio}
    items={items.map((item) => ({
      key: item.label,
      label: item.label,
      value: item.value,
      onPress: () => onItemPress(item),
    }))}
  />
);

const styles = StyleSheet.create({
  section: { gap: 20 },
  bio: { fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 22 },
  unknownBio: {
    width: '60%',
    height: 14,
    marginVertical: 4,
    borderRadius: 7,
    backgroundColor: 'rgba(75, 28, 156, 0.08)',
  },
  signature: { color: PALETTE.inkSoft, fontStyle: 'italic' },
  quote: { color: PALETTE.brand, fontStyle: 'italic' },
  prompt: { color: PALETTE.grey },
  stats: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center' },
  value: { color: PALETTE.ink, fontFamily: FONT_FAMILY.scoreDisplay, fontSize: 20, lineHeight: 28 },
  label: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
});
