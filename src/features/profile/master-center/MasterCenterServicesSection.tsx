/*
 * Lists a master's services as cards, under a title with a link to the price settings. The parent
 * owns the data and decides where presses lead: it passes the cards in the order to show and gets
 * back the one that was pressed. An empty list still leaves the title and the link.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatUnreadBadgeCount } from '@/core/text/unread-count';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import type { VectorIconProps } from '@/ui/pictures/images/vector-icon';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

interface MasterServiceCard {
  /**
   * Has to be unique among the cards, as it is their React key. It also goes into the analytics
   * and the test id, and the value 'textChat' lets the unread badge appear, so renaming one
   * reaches further than this list.
   */
  id: string;
  icon: ComponentType<VectorIconProps>;
  iconColors: readonly string[];
  label: string;
  /**
   * Null, missing and 0 are treated alike: each reaches CoinAmount as null, so a price of 0 isn't
   * passed on as an amount.
   */
  price?: number | null;
  /**
   * Follows the sum after a space: a sum of 30 and a unit of '/ min' are joined as '30 / min'.
   */
  unit: string;
  // Shown on the text chat's card only.
  unreadCount?: number;
}

/**
 * Generic in the card, so that fields a caller adds to its cards are still typed when onCardPress
 * hands one back.
 */
interface MasterCenterServicesSectionProps<Card extends MasterServiceCard> {
  title: string;
  priceSettingsLabel: string;
  cards: readonly Card[];
  /**
   * Called with no arguments; the press event isn't passed on.
   */
  onPriceSettingsPress: () => void;
  onCardPress: (card: Card) => void;
}

export const MasterCenterServicesSection = <Card extends MasterServiceCard>({
  title,
  priceSettingsLabel,
  cards,
  onPriceSettingsPress,
  onCardPress,
}: MasterCenterServicesSectionProps<Card>) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Text accessibilityRole="header" variant="callout" weight="semiBold" style={styles.title}>
        {title}
      </Text>
      <Pressable
        accessibilityRole="button"
        analytics="master.master_center_services.open_price_settings"
        hitSlop={12}
        onPress={() => onPriceSettingsPress()}
        style={styles.link}
      >
        <Text variant="footnote" weight="medium" style={styles.linkLabel}>
          {priceSettingsLabel}
        </Text>
        <commonIcons.chevronRight width={12} height={12} color={PALETTE.brand} />
      </Pressable>
    </View>
    {cards.map((card) => (
      <ServiceCard key={card.id} card={card} onPress={() => onCardPress(card)} />
    ))}
  </View>
);

function ServiceCard({ card, onPress }: { card: MasterServiceCard; onPress: () => void }) {
  // A missing count becomes 0, and the comparison below turns it into a boolean. Rendering the
  // bare number would put a 0 outside a text element, which React Native doesn't allow.
  const { id, icon: ServiceIcon, iconColors, label, price, unit, unreadCount = 0 } = card;
  return (
    <Pressable
      accessibilityRole="button"
      analytics={{ name: 'master.master_center_services.open_service', params: { service_id: id } }}
      onPress={onPress}
      style={styles.card}
      testID={`master.service.${id}`}
    >
      <Gradient colors={iconColors} style={styles.bubble}>
        <ServiceIcon width={24} height={24} color={PALETTE.white} />
      </Gradient>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text variant="subhead" weight="medium" style={styles.label}>
            {label}
          </Text>
          {id === 'textChat' && unreadCount > 0 && (
            <View style={styles.unread} testID="master-center-unread-count">
              <Text variant="caption2" weight="semiBold" style={styles.unreadCount}>
                {formatUnreadBadgeCount(unreadCount)}
              </Text>
            </View>
          )}
        </View>
        <CoinAmount
          variant="footnote"
          weight="regular"
          coinSize={16}
          amount={price || null}
          sayAround={(sum) => `${sum} ${unit}`}
          textStyle={styles.price}
        />
      </View>
      <commonIcons.chevronRight width={16} height={16} color={PALETTE.edge} />
    </Pressable>
  );
}

/**
 * The unread badge has a minimum width, not a fixed one: a single digit sits in a circle of 20,
 * and a longer count stretches it into a pill. Labels may shrink, so a long one gives way to the
 * badge, and the link takes at most 55% of the header to leave room for the title.
 */
const styles = StyleSheet.create({
  section: { gap: 12, borderRadius: 20, padding: 16, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: PALETTE.ink },
  link: { maxWidth: '55%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkLabel: { flexShrink: 1, color: PALETTE.brand },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 16,
    padding: 12,
    backgroundColor: PALETTE.white,
  },
  bubble: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, color: PALETTE.ink },
  unread: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    paddingHorizontal: 5,
    backgroundColor: PALETTE.rose,
  },
  unreadCount: { color: PALETTE.white },
  price: { color: PALETTE.inkMuted },
});
