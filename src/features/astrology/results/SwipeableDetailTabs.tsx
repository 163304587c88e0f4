/*
 * Shows a strip of tab buttons and, below it, the content of the selected tab. The only state is
 * an index, set by a press on a button, and the tab is looked up in the current list on each
 * render. The content of the other tabs isn't mounted.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TAB_PURPLE, TabStrip } from '@/features/charts/public/page-parts';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

export interface DetailTab {
  key: string;
  label: string;
  content: ReactNode;
}

interface SwipeableDetailTabsProps {
  tabs: readonly DetailTab[];
  accessibilityLabelPrefix: string;
}

export function SwipeableDetailTabs({ tabs, accessibilityLabelPrefix }: SwipeableDetailTabsProps) {
  // A position, not a key: if the list changes, the same position stays selected, whichever tab
  // now stands there.
  const [selectedIndex, select] = useState(0);
  // Undefined for an empty list or one that has become too short. The strip then has no active key
  // and the area below stays empty.
  const selected = tabs[selectedIndex];

  // Comparing tabs by identity works because the selected one is taken from the same array in the
  // same render.
  const renderButton = (tab: DetailTab, index: number) => (
    <Pressable
      accessibilityLabel={`${accessibilityLabelPrefix} ${tab.label}`}
      accessibilityRole="button"
      accessibilityState={{ selected: tab === selected }}
      hitSlop={6}
      onPress={() => select(index)}
      style={styles.tab}
      testID={`detail-tab-${tab.key}`}
    >
      <Text
        variant="caption1"
        weight="semiBold"
        style={[styles.label, tab === selected && styles.selectedLabel]}
      >
        {tab.label}
      </Text>
      <View style={[styles.bar, tab === selected && styles.selectedBar]} />
    </Pressable>
  );

  return (
    <View>
      <TabStrip
        tabs={tabs.map((tab, index) => ({ key: tab.key, button: renderButton(tab, index) }))}
        activeKey={selected?.key}
        gap={20}
        style={styles.strip}
        contentStyle={styles.stripContent}
      />
      <View testID={`${accessibilityLabelPrefix}-pager`}>{selected?.content}</View>
    </View>
  );
}

/**
 * The strip reaches 16 past its parent on both sides, and its left padding brings the first tab
 * back in line. Each bar keeps its height and only gains a colour, so selecting a tab moves
 * nothing.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -16, marginTop: 20, marginBottom: 4 },
  stripContent: { paddingLeft: 16, paddingRight: 24 },
  tab: { alignItems: 'center' },
  label: { padding: 8, color: PALETTE.disabled },
  selectedLabel: { color: TAB_PURPLE },
  bar: { width: 32, height: 2, marginTop: 4, borderRadius: 1 },
  selectedBar: { backgroundColor: TAB_PURPLE },
});
