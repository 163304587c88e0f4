/*
 * Draws either three tabs or, for charm, a plain title with nothing to press. The choice belongs
 * to the caller: `value` comes in, `onChange` reports a press, and nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { RankingKind } from './rankings.service';
import { useRankingTexts } from './use-ranking-texts';

/**
 * 'charm' is part of the type though it has no tab, so one value can name whatever is shown.
 */
export type AudienceTab = 'audience' | RankingKind;

const TABS = ['audience', 'contribution', 'fans'] as const;

interface LiveRoomRankingTabsProps {
  value: AudienceTab;
  /** How many viewers there are. */
  count: number | undefined;
  onChange: (tab: AudienceTab) => void;
}

/** The charm board stands alone: it is about all hosts, and not about this room. */
export function LiveRoomRankingTabs({ value, count, onChange }: LiveRoomRankingTabsProps) {
  const { t } = useRankingTexts();
  // Comes after the hook, so the order of hooks stays the same when `value` changes to or from
  // 'charm'.
  if (value === 'charm')
    return (
      <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
        {t('charm')}
      </Text>
    );
  // The count stands on the audience tab alone, and only once it is known: 0 gives the label
  // followed by '(0)', undefined gives the label by itself. The marker takes its room under every
  // tab and is merely coloured under the chosen one, so the labels do not shift.
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {TABS.map((tab) => (
        <Pressable
          key={tab}
          accessibilityRole="tab"
          accessibilityState={{ selected: tab === value }}
          analytics={{ name: 'live.rankings.tab', params: { tab } }}
          onPress={() => onChange(tab)}
          style={styles.tab}
          testID={`live-tab-${tab}`}
        >
          <Text
            variant="subhead"
            weight={tab === value ? 'semiBold' : 'regular'}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={[styles.label, tab !== value && styles.faded]}
          >
            {tab === 'audience' && count !== undefined ? `${t(tab)}(${count})` : t(tab)}
          </Text>
          <View style={[styles.marker, tab === value && styles.marked]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 36, color: PALETTE.white, textAlign: 'center' },
  tabs: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  tab: { flexGrow: 1, flexShrink: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 2 },
  label: { maxWidth: '100%', color: PALETTE.white, textAlign: 'center' },
  faded: { opacity: 0.72 },
  marker: { width: 18, height: 3, borderRadius: 2 },
  marked: { backgroundColor: PALETTE.white },
});
