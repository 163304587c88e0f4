/*
 * Draws the layer above the stage's pictures: portraits for cameras that are off, name tags, and
 * the areas that hand a tapped seat to onTap. A viewer's lone seat is placed straight from its
 * region; in the other cases each taken seat gets its cell from cellOf. Within a cell,
 * tapsOnPeopleOnly moves the taps from the whole area to the portrait and the tag, so that the two
 * levels never both take them.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { DeviceStatusCode } from '../devices/device-types';
import { Avatar } from '../images/Avatar';
import { StaticImages } from '../images/static-images';
import type { LiveSeat } from '../seats/seat-state';
import type { LiveUser } from '../session/live-user';
import { cellOf, type NameTag, nameTagOf } from './seat-cells';
import type { Rect, Size } from './shapes';
import { isTaken, type StageLayout } from './stage-layout';

const HOST_AVATAR = 48;
const SEAT_AVATAR = 40;
const TAG_AVATAR = 20;

interface SeatOverlaysProps {
  seats: LiveSeat[];
  layout: StageLayout;
  screen: Size;
  isAnchor: boolean;
  isLiving: boolean;
  /**
   * Supplies the portrait in the middle for a host who is live alone without a camera.
   */
  loginUser: Partial<LiveUser> | undefined;
  /** Whose seat is being given back: they are no longer shown on it. */
  departingID: string | undefined;
  /** Portraits and names take the taps, and let others through to what lies below. */
  tapsOnPeopleOnly: boolean;
  onTap: (seat: LiveSeat) => void;
}

/**
 * Empty names are passed over like missing ones. A seat without a user gives an empty text.
 */
const nameOf = ({ userInfo }: LiveSeat) => userInfo?.userName || userInfo?.nickname || userInfo?.userID || '';
/**
 * A status that isn't known yet doesn't count as off, so no portrait shows.
 */
const hasCameraOff = ({ userInfo }: LiveSeat) => userInfo?.cameraStatus === DeviceStatusCode.OFF;
const boxStyle = ({ x: left, y: top, width, height }: Rect) => ({ left, top, width, height });

/** A portrait or a name is small for a finger. */
const PERSON_SLOP = 10;

interface TouchableProps {
  isTouchable: boolean;
  hitSlop?: number;
  label: string;
  onPress: () => void;
  style?: object;
  children: ReactNode;
}

/**
 * When not touchable, the box ignores touches itself but its children still get them, and the rest
 * falls through to what lies below. Only the style is used then, so callers can pass the same
 * press props either way.
 */
const Touchable = ({ isTouchable, label, children, ...press }: TouchableProps) =>
  isTouchable ? (
    <Pressable {...press} analytics="live.stage.seat" accessibilityRole="button" accessibilityLabel={label}>
      {children}
    </Pressable>
  ) : (
    <View pointerEvents="box-none" style={press.style}>
      {children}
    </View>
  );

/**
 * The layout sets the name's greatest width; a longer one is cut to a single line.
 */
function Tag({ seat, tag }: { seat: LiveSeat; tag: NameTag }) {
  return (
    <View style={styles.tag}>
      {tag.isPair && <Avatar url={seat.userInfo?.avatarURL} size={TAG_AVATAR} />}
      {tag.isSilent && <Image source={StaticImages['unmute-mic']} style={styles.silent} />}
      <Text numberOfLines={1} style={[styles.name, { maxWidth: tag.maxWidth }]}>
        {nameOf(seat)}
      </Text>
    </View>
  );
}

/** Transparent, above the pictures: who sits there, and what can be tapped. */
export function SeatOverlays(props: SeatOverlaysProps) {
  const { seats, layout, screen, isAnchor, isLiving, loginUser, departingID, tapsOnPeopleOnly, onTap } =
    props;
  const [first] = seats;
  const isAlone = seats.length === 1;

  if (!first) return null;
  if (isAlone && !isAnchor) {
    // departingID is tested first: a seat without a user has an undefined ID, which would
    // otherwise equal an undefined departingID.
    if (departingID && first.userInfo?.userID === departingID) return null;
    const { x = 0, y = 0, w = 0 } = first.region ?? {};
    // The region is in the layout's own units. With a scale of 0.5 and a top of 100, a region of x
    // 0, y 40, w 720 gives left 0, top 40 × 0.5 + 100 − 2 = 118 and width 360. The height comes
    // from the screen instead, and without a region the width is 0.
    const box = { x: x * layout.scale, y: y * layout.scale + layout.top - 2, width: w * layout.scale };
    const label = nameOf(first);
    return (
      <Touchable
        isTouchable={!tapsOnPeopleOnly}
        label={label}
        onPress={() => onTap(first)}
        style={[styles.cell, boxStyle({ ...box, height: screen.height + 10 })]}
      >
        {hasCameraOff(first) && (
          <Touchable
            isTouchable={tapsOnPeopleOnly}
            label={label}
            hitSlop={PERSON_SLOP}
            onPress={() => onTap(first)}
          >
            <Avatar url={first.userInfo?.avatarURL} size={SEAT_AVATAR} />
          </Touchable>
        )}
      </Touchable>
    );
  }

  // Unlike hasCameraOff, this takes an unknown status for a hidden host. The seat's own portrait
  // is left out for a lone host, so the two never show together.
  const isHostHidden =
    isAnchor && isLiving && isAlone && first.userInfo?.cameraStatus !== DeviceStatusCode.ON;
  return (
    <>
      {seats.map((seat) => {
        const cell = cellOf(seat, layout, isAnchor);
        // Seats may lack a cell or a person; the others go on, apart from the one being given
        // back.
        if (!cell || !isTaken(seat) || seat.userInfo?.userID === departingID) return null;
        const tag = nameTagOf(seat, seats, layout, isAnchor);
        // Shared by the cell, the portrait and the tag, as any of them may be the one that takes
        // the tap.
        const press = { label: nameOf(seat), onPress: () => onTap(seat) };
        return (
          <Touchable
            key={seat.userInfo?.userID}
            {...press}
            isTouchable={!tapsOnPeopleOnly}
            style={[styles.cell, boxStyle(cell)]}
          >
            {hasCameraOff(seat) && !(isAnchor && isAlone) && (
              <Touchable {...press} isTouchable={tapsOnPeopleOnly} hitSlop={PERSON_SLOP}>
                <Avatar url={seat.userInfo?.avatarURL} size={SEAT_AVATAR} />
              </Touchable>
            )}
            {tag && (
              <Touchable
                {...press}
                isTouchable={tapsOnPeopleOnly}
                hitSlop={PERSON_SLOP}
                style={[styles.corner, tag.isPair ? styles.right : styles.left]}
              >
                <Tag seat={seat} tag={tag} />
              </Touchable>
            )}
          </Touchable>
        );
      })}
      {isHostHidden && (
        <Touchable
          isTouchable
          label={nameOf(first)}
          onPress={() => onTap(first)}
          style={[styles.host, { top: screen.height / 2 }]}
        >
          <Avatar url={loginUser?.avatarURL} size={HOST_AVATAR} />
        </Touchable>
      )}
    </>
  );
}

/**
 * The corner is positioned absolutely, so a tag doesn't push the portrait out of the cell's
 * centre. The host's top edge, not its centre, sits at half the screen: on a height of 800 it
 * covers 400 to 448.
 */
const styles = StyleSheet.create({
  cell: { position: 'absolute', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  corner: { position: 'absolute', top: 4 },
  left: { left: 4 },
  right: { right: 4 },
  host: { position: 'absolute', alignSelf: 'center' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  silent: { width: 12, height: 12 },
  name: { color: '#FFFFFF', fontSize: 12, lineHeight: 18 },
});
