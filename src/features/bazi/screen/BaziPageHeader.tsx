/*
 * Draws the top of the screen: a title bar with a back button and a profiles button, and below it
 * the row of tabs. It holds no selection of its own. A press goes to the parent, and the highlight
 * moves only when activeTab comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderTab, HomeUserProfilesButton, TabStrip } from '@/features/charts/public/page-parts';
import { useTranslation } from '@/i18n';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { BAZI_TABS, type BaziTab } from './tabs';

interface BaziPageHeaderProps {
  title: string;
  activeTab: BaziTab;
  /**
   * Sets which tabs appear and in what order. Each one needs a translation under tabs, since its
   * label is looked up by its key.
   */
  tabs?: readonly BaziTab[];
  onPrimaryTabPress: (tab: BaziTab) => void;
  onProfilesPress: () => void;
  showProfilesButton?: boolean;
}

export function BaziPageHeader({
  title,
  activeTab,
  tabs = BAZI_TABS,
  onPrimaryTabPress,
  onProfilesPress,
  showProfilesButton = true,
}: BaziPageHeaderProps) {
  const { t } = useTranslation('bazi');
  return (
    <View>
      <InsetPageHeader
        title={title}
        accessibilityLabel="Back"
        backButtonAnalytics="bazi.bazi_page_header.back"
        onBackPress={() => goBackOr('/')}
        rightSlot={
          showProfilesButton && (
            <HomeUserProfilesButton
              accessibilityLabel="User Profiles"
              analytics="bazi.bazi_page_header.open_profile_picker"
              onPress={onProfilesPress}
            />
          )
        }
      />
      <TabStrip
        activeKey={activeTab}
        gap={22}
        contentStyle={styles.tabs}
        tabs={tabs.map((tab) => ({
          key: tab,
          button: (
            <HeaderTab
              label={t(`tabs.${tab}`)}
              look="plain"
              isActive={tab === activeTab}
              analytics="bazi.bazi_page_header.select_tab"
              onPress={() => onPrimaryTabPress(tab)}
              testID={`bazi-tab-${tab}`}
            />
          ),
        }))}
      />
    </View>
  );
}

/**
 * flexGrow lets a short row fill the width, so that centring has an effect; a longer row keeps its
 * natural width.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 6 },
});
