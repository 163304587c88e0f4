/*
 * Builds the rows that a utility card shows for an account, from a constant table plus a separate
 * community row. Labels and navigation are handed in by the caller, so nothing here depends on a
 * router or on translations.
 */
import { StyleSheet, View } from 'react-native';
import { peopleOutline } from '@/ui/pictures/glyphs/people-outline';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { vectorIcon } from '@/ui/pictures/images/vector-icon';
import type { ProfileUtilityItem } from './ProfileUtilityCard';

/**
 * The literal types taken from this table shape the options below: an added row makes the compiler
 * ask for its label, and onNavigate accepts no other paths.
 */
const ACCOUNT_ITEMS = [
  {
    key: 'scan',
    icon: ScanEntryIcon,
    href: '/scanner',
    analytics: 'profile.me.open_scanner',
    hideChevron: true,
  },
  {
    key: 'inviteCode',
    icon: profileIcons.inviteCode,
    href: '/invite-friends',
    analytics: 'profile.me.open_invite_code',
  },
  { key: 'history', icon: profileIcons.history, href: '/moments', analytics: 'profile.me.open_history' },
  {
    key: 'liveRoomManagement',
    icon: profileIcons.liveRoomManagement,
    href: '/live-room-management',
    analytics: 'profile.me.open_live_room_management',
  },
] as const;

type AccountItem = (typeof ACCOUNT_ITEMS)[number];

interface AccountUtilityOptions {
  labels: Record<AccountItem['key'], string>;
  onNavigate: (href: AccountItem['href']) => void;
}

/**
 * The path is split off, because fields the card doesn't know would be passed on to its pressable.
 */
export const createProfileAccountUtilityItems = ({
  labels,
  onNavigate,
}: AccountUtilityOptions): ProfileUtilityItem[] =>
  ACCOUNT_ITEMS.map(({ href, ...item }) => ({
    ...item,
    iconSize: 24,
    label: labels[item.key],
    accessibilityLabel: labels[item.key],
    onPress: () => onNavigate(href),
  }));

const CommunityIcon = vectorIcon(peopleOutline);

export const createCommunityItem = (
  label: string,
  onNavigate: (href: '/community') => void,
): ProfileUtilityItem => ({
  key: 'community',
  label,
  icon: CommunityIcon,
  iconSize: 24,
  analytics: { name: 'profile.me.open_detail_link', params: { item_key: 'community' } },
  onPress: () => onNavigate('/community'),
});

/**
 * Has to remain a function declaration: it is hoisted, so the table above can refer to it while
 * the module loads, where a const would throw. The wrapper lets touches through to the row.
 */
export function ScanEntryIcon() {
  return (
    <View style={styles.scan}>
      <profileIcons.scan width={24} height={24} />
    </View>
  );
}

const styles = StyleSheet.create({ scan: { width: 24, height: 24, pointerEvents: 'none' } });
