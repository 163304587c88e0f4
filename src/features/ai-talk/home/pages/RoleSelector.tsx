/*
 * Draws a row of pressable portraits, one for each agent, and reports a press as a page index. The
 * shared `offset` drives the look: each entry derives a nearness between 0 and 1 from it, and that
 * number fades in the selected portrait and the dot, so both follow a drag without a new render.
 * The colours of the text go by the page now visible, since it lies behind the whole row, while
 * the badge goes by the entry's own role.
 */
import type { ChatAgent, ChatRoleId } from '@orlavo/shared-types/chat';
import { Animated, StyleSheet, View } from 'react-native';
import { ClaimedTouch } from '@/platform/claimed-touch';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { CharacterPortrait } from '../../characters/CharacterPortrait';
import { CHAT_CHARACTER_ORDER } from '../../characters/characters';
import { isDarkRole, ROLE_PAGE_PALETTES } from './role-page-palettes';

interface RoleSelectorProps {
  agents: readonly ChatAgent[];
  visibleRoleId: ChatRoleId;
  rolesWithHistory: readonly ChatRoleId[];
  isLocked: boolean;
  /**
   * The horizontal position of the pages, in the units of `pageWidth`: page i rests at i *
   * pageWidth.
   */
  offset: Animated.Value;
  pageWidth: number;
  /**
   * Gets the place in `CHAT_CHARACTER_ORDER`, not the place in `agents`.
   */
  onSelect: (index: number) => void;
}

/** The five portraits, which light up as their pages come near. */
export const RoleSelector = ({
  agents,
  visibleRoleId,
  rolesWithHistory,
  isLocked,
  offset,
  pageWidth,
  onSelect,
}: RoleSelectorProps) => (
  <ClaimedTouch style={styles.row}>
    {agents.map((agent) => {
      // The pages are placed by this order, so both the press and the nearness must use it, even
      // when `agents` arrives sorted differently or holds fewer roles. With pages 400 wide, index
      // 2 has the input range 400, 800, 1200: an offset of 600 gives a nearness of 0.5, and the
      // clamp holds it at 0 further away instead of letting it turn negative.
      const index = CHAT_CHARACTER_ORDER.indexOf(agent.roleId);
      return (
        <Pressable
          key={agent.roleId}
          analytics="chat.talk.home.role"
          testID={`talk-home-role-${agent.roleId}`}
          accessibilityRole="button"
          accessibilityLabel={agent.name}
          accessibilityState={{ selected: agent.roleId === visibleRoleId, disabled: isLocked }}
          disabled={isLocked}
          onPress={() => onSelect(index)}
          style={styles.entry}
        >
          <RoleEntry
            agent={agent}
            isOnDark={isDarkRole(visibleRoleId)}
            hasBadge={isDarkRole(agent.roleId) && !rolesWithHistory.includes(agent.roleId)}
            nearness={offset.interpolate({
              inputRange: [(index - 1) * pageWidth, index * pageWidth, (index + 1) * pageWidth],
              outputRange: [0, 1, 0],
              extrapolate: 'clamp',
            })}
          />
        </Pressable>
      );
    })}
  </ClaimedTouch>
);

interface RoleEntryProps {
  agent: ChatAgent;
  isOnDark: boolean;
  /**
   * True for a dark role with which the user has no history yet; the badge still stays away when
   * the agent has no subtitle.
   */
  hasBadge: boolean;
  nearness: Animated.AnimatedInterpolation<number>;
}

/**
 * Lays a selected copy of the portrait over the plain one and fades the copy alone, so the change
 * is a blend and not a switch. The dot fades in the same way and keeps its space at opacity 0, so
 * the layout doesn't shift as pages pass.
 */
const RoleEntry = ({ agent: { roleId, name, subtitle }, isOnDark, hasBadge, nearness }: RoleEntryProps) => (
  <>
    <View>
      <CharacterPortrait roleId={roleId} variant="homeAvatar" />
      <Animated.View
        testID={`talk-character-highlight-${roleId}`}
        style={[styles.highlight, { opacity: nearness }]}
      >
        <CharacterPortrait roleId={roleId} variant="homeAvatar" selected testID={undefined} />
      </Animated.View>
    </View>
    <Text numberOfLines={1} style={[styles.name, isOnDark && styles.nameOnDark]}>
      {name}
    </Text>
    {hasBadge && subtitle ? (
      <View style={[styles.badge, isOnDark && styles.badgeOnDark]}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          style={[styles.subtitle, isOnDark && styles.nameOnDark]}
        >
          {subtitle}
        </Text>
      </View>
    ) : null}
    <Animated.View style={[styles.dot, { opacity: nearness }]}>
      <View style={[styles.dotCore, isOnDark && styles.dotOnDark]} />
    </Animated.View>
  </>
);

/**
 * The entries share the row's width evenly, and `minWidth: 0` lets a long name be cut to its one
 * line instead of widening its column. The dot's box of 8 is larger than its core of 5, which the
 * box centres.
 */
const styles = StyleSheet.create({
  row: { height: 102, flexDirection: 'row', paddingHorizontal: 6 },
  entry: { flex: 1, minWidth: 0, alignItems: 'center', paddingHorizontal: 2 },
  highlight: StyleSheet.absoluteFill,
  name: {
    marginTop: 4,
    color: PALETTE.slate,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
  },
  nameOnDark: {
    color: PALETTE.white,
    textShadowColor: 'rgba(0,0,0,0.45)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  badge: {
    maxWidth: '100%',
    paddingHorizontal: 5,
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.45)',
  },
  badgeOnDark: { backgroundColor: 'rgba(255,255,255,0.16)' },
  subtitle: { color: '#5B4B86', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 9, lineHeight: 14 },
  dot: { width: 8, height: 8, marginTop: 4, alignItems: 'center', justifyContent: 'center' },
  dotCore: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: ROLE_PAGE_PALETTES.orlavo.badgeText },
  dotOnDark: { backgroundColor: PALETTE.white, boxShadow: '0px 0px 6px 2px rgba(255,255,255,0.5)' },
});
