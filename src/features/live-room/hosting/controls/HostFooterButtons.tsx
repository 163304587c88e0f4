/*
 * Draws the host's footer buttons, whose set depends on whether another host is connected. With
 * one connected there are buttons to part and to battle, without one there is a single button to
 * link; guests and more are there in both cases. The live-kit hooks supply the connection and the
 * number of applicants, and every press is handed to the parent's callbacks, so nothing is started
 * or ended here.
 */
import { StyleSheet, View } from 'react-native';
import { useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { useCoHostState } from '@/features/live-kit/hosts/co-host-state';
import { type StaticImageName, StaticImages } from '@/features/live-kit/images/static-images';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface HostFooterButtonsProps {
  liveID: string;
  /**
   * While it is undefined, whoever is connected counts as another host.
   */
  ownUserID: string | undefined;
  /**
   * Reachable only while no other host is connected, since the link button then gives way to two
   * others.
   */
  onHosts: () => void;
  onGuests: () => void;
  /** Parts from the connected hosts. */
  onUnlink: () => void;
  /** Asks the connected hosts for a battle, or ends the one that runs. */
  onBattle: () => void;
  /** Everything that is seldom needed. */
  onMore: () => void;
}

/** By which a host brings others on the stage. */
export function HostFooterButtons(props: HostFooterButtonsProps) {
  const { liveID, ownUserID, onHosts, onGuests, onUnlink, onBattle, onMore } = props;
  const { t } = useTranslation('liveKit');
  // The host's own entry in the list doesn't count, so its length wouldn't do: with own id a, the
  // list a is not linked, but a and b is.
  const isLinked = useCoHostState(liveID).connected.some(({ userID }) => userID !== ownUserID);
  // Only the number is needed here, for the badge and the spoken label.
  const applicants = useCoGuestState(liveID).applicants.length;
  return (
    <>
      {isLinked ? (
        <>
          <FooterButton
            image="live-disconnect"
            label={t('anchor.disconnectCoHost')}
            analytics="tencent_live.anchor.exit_co_host"
            onPress={onUnlink}
            testID="tencent-live-exit-co-host"
          />
          <FooterButton
            sign="PK"
            label={t('battle.anchorPK')}
            onPress={onBattle}
            testID="live-battle-button"
          />
        </>
      ) : (
        <FooterButton
          image="link-host"
          label={t('anchor.linkHost')}
          analytics="live.anchor.link_host"
          onPress={onHosts}
        />
      )}
      <FooterButton
        image="link-guest"
        label={t('anchor.linkGuest')}
        analytics="live.anchor.link_guest"
        count={applicants}
        onPress={onGuests}
      />
      <FooterButton
        image="live-more"
        label={t('anchor.more')}
        analytics="live.anchor.more"
        onPress={onMore}
      />
    </>
  );
}

/**
 * Either a picture or a sign fills the button. With neither it would be an empty circle.
 */
interface FooterButtonProps {
  image?: StaticImageName;
  /** In place of the picture. */
  sign?: string;
  /**
   * Not drawn, but read out by screen readers, as a picture says nothing to them.
   */
  label: string;
  /**
   * Optional, and the battle button goes without.
   */
  analytics?: AnalyticsId;
  /** Who is waiting there. */
  count?: number;
  onPress: () => void;
  testID?: string;
}

/**
 * Analytics, press handler and test id pass through in the rest, spread first so that the role,
 * label and style set here win. Three applicants are read out as the label followed by (3). The
 * count is compared with 0 before it is drawn, because a bare 0 would be rendered outside a Text,
 * which React Native doesn't allow.
 */
const FooterButton = ({ image, sign, label, count = 0, ...press }: FooterButtonProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    accessibilityLabel={count > 0 ? `${label} (${count})` : label}
    hitSlop={4}
    style={styles.button}
  >
    {image && <Picture source={StaticImages[image]} fit="contain" style={styles.icon} />}
    {sign && (
      <Text variant="callout" weight="semiBold" style={styles.sign}>
        {sign}
      </Text>
    )}
    {count > 0 && (
      <View style={styles.badge}>
        <Text variant="caption2" weight="semiBold" style={styles.count}>
          {count}
        </Text>
      </View>
    )}
  </Pressable>
);

/**
 * With a hit slop of 4 on each side, the 40 wide button takes presses over 48. The badge is a
 * circle of 18 for one digit and grows into a pill for more, and it stands 4 beyond the button's
 * corner.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  icon: { width: 26, height: 26 },
  sign: { color: PALETTE.white, fontStyle: 'italic' },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: PALETTE.danger,
  },
  count: { color: PALETTE.white, lineHeight: 14 },
});
