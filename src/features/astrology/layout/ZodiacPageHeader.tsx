/*
 * Renders the header of an astrology page: a row with the back button, the title and an optional
 * profiles button, and below it one of three tab rows. homeTabsVariant picks the row from
 * TAB_ROWS, and the tab props reach it untouched through the rest object. The single row reuses
 * the primary one with fewer tabs, while the pair row has tabs and a callback of its own. The
 * caller owns the active tab and must change it in answer to a press.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderTab, HomeUserProfilesButton, TabStrip } from '@/features/charts/public/page-parts';
import { useTranslation } from '@/i18n';
import { FadingLeft } from '@/platform/fade';
import { goBackOr } from '@/ui/page/go-back';
import { PageHeaderRow } from '@/ui/page/headers';
import { ASTROLOGY_MODE_TITLE_KEYS, ASTROLOGY_MODES, type AstrologyModeTitleKey } from '../modes';
import { PAIR_RESULT_LABEL_KEYS, PAIR_RESULT_TABS, type PairResultTab } from './pair-result-tabs';

const TAB_GAP = 24;
// The share of the strip over which a tab goes away beside the divider.
const FADE = 0.08;
/**
 * Title keys in the order of the modes, so "quickActions.natal" comes first. The primary and
 * single rows start from these when no tabs are passed.
 */
const ALL_TABS = ASTROLOGY_MODES.map((mode) => ASTROLOGY_MODE_TITLE_KEYS[mode]);
/**
 * These are title keys, not modes, so that they can be compared with the entries of a tabs list.
 */
const { synastry, composite } = ASTROLOGY_MODE_TITLE_KEYS;

interface TabsProps {
  // A tab goes by the key of its text.
  tabs?: readonly AstrologyModeTitleKey[];
  activeTab?: AstrologyModeTitleKey;
  /**
   * Only the pair row reads this; without it, "synastry-a" is marked as active.
   */
  activePairResultTab?: PairResultTab;
  // Absent in a consultation, which has one plain row.
  homeTabsVariant?: 'pair' | 'single';
  /**
   * Receives the title key, such as "quickActions.transit", and not the mode.
   */
  onPrimaryTabPress?: (tab: AstrologyModeTitleKey) => void;
  onPairResultTabPress?: (tab: PairResultTab) => void;
  /**
   * Called by the button that stands before the divider in the single row.
   */
  onCompositeEntryPress?: () => void;
}

interface ZodiacPageHeaderProps extends TabsProps {
  title: string;
  showTabs?: boolean;
  showProfilesButton?: boolean;
  backButtonTestID?: string;
  onProfilesPress?: () => void;
}

export function ZodiacPageHeader({
  title,
  showTabs = true,
  showProfilesButton = true,
  backButtonTestID = 'zodiac-back-button',
  onProfilesPress,
  ...tabs
}: ZodiacPageHeaderProps) {
  // TAB_ROWS is declared further down, which works because it is read at render time, after the
  // module has finished loading.
  const Tabs = TAB_ROWS[tabs.homeTabsVariant ?? 'plain'];
  return (
    <View>
      <PageHeaderRow
        accessibilityLabel="Back"
        backButtonAnalytics="astrology.zodiac_page_header.back"
        onBackPress={() => goBackOr('/')}
        rightSlot={
          showProfilesButton && (
            <HomeUserProfilesButton accessibilityLabel="User Profiles" onPress={onProfilesPress} />
          )
        }
        testID={backButtonTestID}
        title={title}
      />
      {showTabs && <Tabs {...tabs} />}
    </View>
  );
}

/**
 * The mere presence of a variant switches the tabs to the home look and drops the margins that
 * pull the plain strip out to the screen's edges.
 */
function PrimaryTabs({ tabs = ALL_TABS, activeTab, homeTabsVariant, onPrimaryTabPress }: TabsProps) {
  const { t } = useTranslation('home');
  const look = homeTabsVariant ? 'home' : 'plain';
  const renderPrimaryTab = (tab: AstrologyModeTitleKey) => (
    <HeaderTab
      label={t(tab)}
      look={look}
      isActive={tab === activeTab}
      onPress={() => onPrimaryTabPress?.(tab)}
      testID={`zodiac-tab-${tab}`}
    />
  );
  return (
    <TabStrip
      tabs={tabs.map((key) => ({ key, button: renderPrimaryTab(key) }))}
      activeKey={activeTab}
      gap={TAB_GAP}
      style={!homeTabsVariant && styles.plainStrip}
      contentStyle={[styles.stripContent, homeTabsVariant && styles.afterDivider]}
    />
  );
}

/**
 * The composite button stands outside the strip, so it stays in place while the other tabs scroll.
 * Composite is therefore filtered out of the strip, as is synastry, which leaves six of the eight
 * default tabs. homeTabsVariant travels on in props and gives those tabs the home look.
 */
function SingleTabs({ tabs = ALL_TABS, ...props }: TabsProps) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.row}>
      <HeaderTab
        label={t(composite)}
        look="home"
        analytics="astrology.zodiac_page_header.open_composite_entry"
        onPress={() => props.onCompositeEntryPress?.()}
      />
      <View style={styles.divider} />
      <FadingLeft fadeWidth={FADE} style={styles.fading}>
        <PrimaryTabs {...props} tabs={tabs.filter((tab) => tab !== synastry && tab !== composite)} />
      </FadingLeft>
    </View>
  );
}

/**
 * A fixed row that doesn't scroll. It takes its tabs from PAIR_RESULT_TABS and ignores the tabs
 * prop.
 */
function PairTabs({ activePairResultTab = 'synastry-a', onPairResultTabPress }: TabsProps) {
  const { t } = useTranslation('home');
  return (
    <View style={[styles.row, { gap: TAB_GAP }]}>
      {PAIR_RESULT_TABS.map((tab) => (
        <HeaderTab
          key={tab}
          label={t(PAIR_RESULT_LABEL_KEYS[tab])}
          look="home"
          isActive={tab === activePairResultTab}
          analytics={{ name: 'astrology.zodiac_page_header.select_pair_result_tab', params: { tab } }}
          onPress={() => onPairResultTabPress?.(tab)}
          testID={`zodiac-tab-${tab}`}
        />
      ))}
    </View>
  );
}

/**
 * The keys are "plain" and the values of homeTabsVariant. A new variant needs an entry here, or
 * the lookup finds no component.
 */
const TAB_ROWS = { plain: PrimaryTabs, single: SingleTabs, pair: PairTabs };

/**
 * The content padding of 4 makes up for the vertical margin of -4, so the strips gain room without
 * moving the row. afterDivider comes later in the style list, so its left padding of 16 replaces
 * the 18.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  divider: {
    width: 2,
    height: 16,
    marginTop: 3,
    marginLeft: 16,
    borderRadius: 1,
    backgroundColor: 'rgba(111, 110, 127, 0.22)',
  },
  // Both strips run out to the screen's edge, and leave room for the marks of Thai letters.
  plainStrip: { marginHorizontal: -16, marginVertical: -4 },
  fading: { flex: 1, marginRight: -16, marginVertical: -4 },
  stripContent: { paddingVertical: 4, paddingLeft: 18, paddingRight: 18 },
  afterDivider: { paddingLeft: 16 },
});
