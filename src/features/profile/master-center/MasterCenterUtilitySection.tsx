/*
 * Joins the account's utility items and the master centre's own into one card, account items
 * first. The centre's items share a single press handler and get their analytics here.
 */
import { ProfileUtilityCard, type ProfileUtilityItem } from '../parts/ProfileUtilityCard';

/**
 * Leaves out the press and the analytics, which are added below.
 */
type MasterUtilityItem = Pick<ProfileUtilityItem, 'key' | 'icon' | 'label' | 'value'>;

interface MasterCenterUtilitySectionProps<Item extends MasterUtilityItem> {
  // They come first, and bring their own presses.
  accountItems?: readonly ProfileUtilityItem[];
  items: readonly Item[];
  onItemPress: (item: Item) => void;
}

export const MasterCenterUtilitySection = <Item extends MasterUtilityItem>({
  accountItems = [],
  items,
  onItemPress,
}: MasterCenterUtilitySectionProps<Item>) => (
  <ProfileUtilityCard
    items={[
      ...accountItems,
      ...items.map((item) => ({
        key: item.key,
        icon: item.icon,
        label: item.label,
        value: item.value,
        analytics: { name: 'master.master_center_utility.open_item', params: { item_key: item.key } },
        // Hands back the caller's own item, not the copy made here, so its further fields are
        // kept.
        onPress: () => onItemPress(item),
      })),
    ]}
  />
);
