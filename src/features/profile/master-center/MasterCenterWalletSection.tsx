/*
 * Draws the wallet card of the master center: a balance, today's gain and two buttons over a
 * background image and a mascot. It holds no state. Amounts, texts and press handlers come in as
 * props, and the tab props are gathered by a rest pattern and handed on untouched to the tab row.
 * A tab press goes back to the parent through onTabChange, and the parent answers with new amounts
 * and labels.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { masterIcons } from '@/ui/pictures/images/master-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

// Income has cents, where it has any.
const decimalsOf = (amount?: number) => (Number.isInteger(amount) ? 0 : 2);

/**
 * The order here is the order on screen, and the tab type is derived from it. A new entry also
 * needs a label in IncomeTabs, or indexing the labels by tab no longer type-checks.
 */
const INCOME_TABS = ['consultation', 'live'] as const;
export type MasterIncomeTab = (typeof INCOME_TABS)[number];

/**
 * Right margin that keeps the tabs and the balance beside the mascot. With the card's padding they
 * end 16 + 88 = 104 from the right edge, while the mascot's box reaches 8 + 100 = 108, so the two
 * may overlap by 4.
 */
const MASCOT_ROOM = 88;
const GAIN_GREEN = '#05684B';

/**
 * The four props work as a set: if one of them is missing, the row isn't drawn at all.
 */
interface IncomeTabsProps {
  activeTab?: MasterIncomeTab;
  onTabChange?: (tab: MasterIncomeTab) => void;
  consultationTabLabel?: string;
  liveTabLabel?: string;
}

interface MasterCenterWalletSectionProps extends IncomeTabsProps {
  balanceLabel: string;
  /**
   * Must be a number, not text: Number.isInteger('12') is false, so a text would get two decimals.
   * 12 is given none and 12.5 is given two.
   */
  totalAmount?: number;
  todayAmount?: number;
  todayLabel: string;
  mascotSource: ImageSourcePropType;
  primaryActionLabel: string;
  secondaryActionLabel: string;
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

/**
 * Children are painted in order, so both images come first and lie beneath the tabs, texts and
 * buttons. The handlers are wrapped in arrows so that the press event isn't passed to callbacks
 * declared without arguments.
 */
export const MasterCenterWalletSection = ({
  balanceLabel,
  totalAmount,
  todayAmount,
  todayLabel,
  mascotSource,
  primaryActionLabel,
  secondaryActionLabel,
  onPrimaryPress,
  onSecondaryPress,
  ...tabs
}: MasterCenterWalletSectionProps) => (
  <View style={styles.card}>
    <Image source={profileImages.masterCenterWalletCardBg} resizeMode="cover" style={styles.ground} />
    <Image source={mascotSource} resizeMode="contain" style={styles.mascot} />
    <IncomeTabs {...tabs} />
    <View style={styles.balance}>
      <Text variant="footnote" weight="medium" style={styles.deep}>
        {balanceLabel}
      </Text>
      <CoinAmount
        variant="title1"
        minimumFontScale={0.6}
        amount={totalAmount}
        decimals={decimalsOf(totalAmount)}
        style={styles.total}
        textStyle={styles.deep}
      />
      <View style={styles.today}>
        <Text variant="caption1" weight="medium" style={styles.gain}>
          {`↑ ${formatCoins(todayAmount, decimalsOf(todayAmount))} ${todayLabel}`}
        </Text>
      </View>
    </View>
    <View style={styles.actions}>
      <GradientActionButton
        analytics="master.master_center_wallet.withdraw"
        hitSlop={2}
        onPress={() => onPrimaryPress()}
        style={styles.half}
        gradientStyle={styles.button}
      >
        <masterIcons.masterCenterWithdraw width={16} height={16} color={PALETTE.white} />
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.filled}>
          {primaryActionLabel}
        </Text>
      </GradientActionButton>
      <Pressable
        accessibilityRole="button"
        analytics="master.master_center_wallet.open_transactions"
        hitSlop={2}
        onPress={() => onSecondaryPress()}
        style={styles.half}
      >
        <View style={[styles.button, styles.outlined]}>
          <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.deep}>
            {secondaryActionLabel}
          </Text>
          <commonIcons.chevronRight width={12} height={12} color={PALETTE.brandDeep} />
        </View>
      </Pressable>
    </View>
  </View>
);

function IncomeTabs({ activeTab, onTabChange, consultationTabLabel, liveTabLabel }: IncomeTabsProps) {
  // An empty label hides the row just as a missing one does, so no blank tab is ever drawn.
  if (!activeTab || !onTabChange || !consultationTabLabel || !liveTabLabel) return null;
  const labels = { consultation: consultationTabLabel, live: liveTabLabel };
  // Pressing the tab that is already active calls onTabChange too, so the handler has to bear a
  // repeated value.
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {INCOME_TABS.map((tab) => (
        <Pressable
          key={tab}
          accessibilityRole="tab"
          accessibilityState={{ selected: tab === activeTab }}
          analytics={`master.master_center_wallet.select_${tab}_income`}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={() => onTabChange(tab)}
          style={[styles.tab, tab === activeTab && styles.activeTab]}
        >
          <Text variant="caption1" weight="medium" style={tab === activeTab ? styles.filled : styles.deep}>
            {labels[tab]}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * A bundled image brings its own pixel size as a default style; width and height 'auto' on the
 * ground let the absolute insets stretch it over the card instead. The automatic top margin on the
 * actions pushes them to the bottom when the content is shorter than the card's minimum height.
 * Both halves have flex 1 and minWidth 0, so a long label is cut to one line and doesn't widen its
 * button.
 */
const styles = StyleSheet.create({
  card: { minHeight: 167, gap: 12, borderRadius: 20, overflow: 'hidden', padding: 16 },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  mascot: { position: 'absolute', top: 8, right: 8, width: 100, height: 100 },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginRight: MASCOT_ROOM },
  tab: {
    maxWidth: '100%',
    borderRadius: 14,
    paddingHorizontal: 10,
    paddingVertical: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.65)',
  },
  activeTab: { backgroundColor: PALETTE.brand },
  balance: { alignItems: 'flex-start', gap: 2, marginRight: MASCOT_ROOM },
  total: { maxWidth: '100%' },
  today: {
    maxWidth: '100%',
    borderRadius: 11,
    paddingHorizontal: 8,
    paddingVertical: 3,
    backgroundColor: '#D5F7E8',
  },
  gain: { color: GAIN_GREEN },
  actions: { flexDirection: 'row', gap: 10, marginTop: 'auto' },
  half: { flex: 1, minWidth: 0 },
  button: { minHeight: 40, gap: 4, paddingHorizontal: 8 },
  outlined: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.brand,
    backgroundColor: 'rgba(255, 255, 255, 0.65)',
  },
  deep: { flexShrink: 1, color: PALETTE.brandDeep },
  filled: { flexShrink: 1, color: PALETTE.white },
});
