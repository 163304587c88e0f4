/*
 * Draws a battle between two hosts over their videos: the score bar with its marker, the remaining
 * time, the top contributors and, at either end, a start or result emblem. useShownBattle supplies
 * both the running battle and what is shown; the latter can outlast battleID, and in that time the
 * result appears. All artwork is scaled by one unit derived from the width. The resulting position
 * is passed to useTellBattlePlace, for use outside this view.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { systemClock } from '@/core/time/clock';
import { useCountdown } from '@/core/time/countdown';
import { formatDuration } from '@/core/time/duration';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { roomTextStyles } from '@/ui/look/room-look';
import { Text } from '@/ui/text/Text';
import { battleImages } from '../images/battle-images';
import type { LiveSeat } from '../seats/seat-state';
import { useLoginState } from '../session/use-login-state';
import { ARTWORK, BAR, SEATS } from './artwork';
import { type BattleContributor, judge, leftShare, scoreOf, topContributors } from './battle';
import { useTellBattlePlace } from './battle-place';
import { ContributorSlot } from './ContributorSlot';
import { useShownBattle } from './use-shown-battle';

const START_MS = 1000;
/**
 * One shared array, so that the default doesn't create a new one on each render.
 */
const NOBODY: BattleContributor[] = [];

interface BattleInfoViewProps {
  liveID: string;
  /** Who wins or loses here. Without one, the signed-in user. */
  ownerUserID?: string;
  seatList: LiveSeat[];
  /** The pictures' width, and the lower edge of the lowest, in points. */
  videoFrame?: { width: number; bottom: number };
  contributors?: BattleContributor[];
  onUserPress?: (user: BattleContributor) => void;
}

/** The score of two hosts who compete for gifts, over their pictures. */
export function BattleInfoView(props: BattleInfoViewProps) {
  const { liveID, ownerUserID, seatList, videoFrame, contributors = NOBODY, onUserPress } = props;
  const { t } = useTranslation('liveKit');
  const { loginUserInfo } = useLoginState();
  const { battleID, shown, endsAt } = useShownBattle(liveID, seatList);
  const secondsLeft = useCountdown(endsAt);
  // The page forgets them with the battle, before its result has gone.
  const givers = useRef(contributors);
  if (battleID) givers.current = contributors;
  const isStarting = useJustStarted(battleID);
  const window = useWindowDimensions();
  const width = videoFrame?.width ?? window.width;
  // Points per unit of the artwork. Sizes taken from the artwork are multiplied by it, so the
  // parts keep their proportions at any width.
  const unit = width / ARTWORK.width;
  // Chosen so that the bar's lower edge meets the lower edge of the videos: top plus the bar's
  // offset and height gives videoFrame.bottom again. Without a frame the panel starts at 0.
  const top = videoFrame ? videoFrame.bottom - (BAR.top + BAR.height) * unit : 0;
  const height = ARTWORK.height * unit;
  // Stands before the early return because hooks must run on every render. Its first argument is
  // true only while a battle is shown and the frame is known.
  useTellBattlePlace(shown !== null && videoFrame !== undefined, top, height);

  const [left, right] = shown?.hosts ?? [];
  // The view needs two hosts; with one or none it draws nothing.
  if (!shown || !left || !right) return null;

  const scores = [scoreOf(shown.scores, left.userID), scoreOf(shown.scores, right.userID)] as const;
  // Where the left colour ends, in points from the left edge. A share of 0.25 on a width of 400
  // puts it at 100, and the marker sits on the same spot.
  const boundary = leftShare(...scores) * width;
  const bar = { top: BAR.top * unit, height: BAR.height * unit };
  // Both sides mirror each other. The label begins at 1.2% and takes at most 18%, so it ends by
  // 19.2%, just before the score at 20%.
  const side = (place: 'left' | 'right', score: number, label: string) => (
    <>
      <BarText style={{ ...bar, [place]: '20%' }}>{String(score)}</BarText>
      <BarText style={{ ...bar, [place]: '1.2%', maxWidth: '18%' }}>{label}</BarText>
    </>
  );

  return (
    <View style={styles.layer} testID="live-battle-info">
      <View
        style={[
          styles.panel,
          {
            top,
            width,
            height,
          },
        ]}
      >
        <View style={[styles.art, bar, { flexDirection: 'row', left: 0, width }]}>
          <Image
            source={battleImages.barLeft}
            resizeMode="stretch"
            style={{ width: boundary, height: '100%' }}
          />
          <Image source={battleImages.barRight} resizeMode="stretch" style={styles.barRight} />
        </View>
        <Art of={battleImages.seats} style={{ top: SEATS.top * unit, width, height: SEATS.height * unit }} />
        <Marker x={boundary} y={bar.top + bar.height / 2} unit={unit} />
        {side('left', scores[0], t('battle.ourTeam'))}
        {side('right', scores[1], t('battle.opponent'))}
        <View style={[styles.time, { height: 62 * unit }]}>
          <Art of={battleImages.timePlate} style={{ width: 200 * unit, height: 62 * unit }} />
          <Text variant="caption1" weight="semiBold" style={[styles.timeText, roomTextStyles.plain]}>
            {battleID ? formatDuration(secondsLeft) : 'PK结束'}
          </Text>
        </View>
        {([left, right] as const).map((host, index) =>
          topContributors(givers.current, host.userID, shown.hosts).map((user, position) => (
            <ContributorSlot
              key={user.userID}
              user={user}
              position={position}
              side={index === 0 ? 'left' : 'right'}
              artworkWidth={width}
              onPress={onUserPress}
            />
          )),
        )}
      </View>
      {isStarting && <Emblem of={battleImages.start} width={width} top="42%" />}
      {!battleID && (
        <Emblem
          of={battleImages[judge(shown.scores, shown.hosts, ownerUserID || loginUserInfo?.userID)]}
          width={width}
          top="30%"
        />
      )}
    </View>
  );
}

/**
 * True for the first second after a battle ID appears, including one that is already there on
 * mount. The effect returns the timer's cancel function, so a new battle or unmounting stops the
 * old timer.
 */
function useJustStarted(battleID: string | null): boolean {
  const [started, setStarted] = useState<string | null>(null);
  useEffect(() => {
    setStarted(battleID);
    if (battleID) return systemClock.at(systemClock.now() + START_MS, () => setStarted(null));
  }, [battleID]);
  // During the render in which the battle changes, started still holds the old ID. Comparing the
  // two keeps that old value from counting for the new battle, and null never counts.
  return started !== null && started === battleID;
}

interface ArtProps {
  of: ImageSourcePropType;
  style: object;
}

/**
 * The box is positioned absolutely by the given style and ignores touches; the picture fits inside
 * it without being cropped.
 */
const Art = ({ of, style }: ArtProps) => (
  <View style={[styles.art, style]}>
    <Picture source={of} fit="contain" style={StyleSheet.absoluteFill} />
  </View>
);

/**
 * Long text stays on one line and shrinks to no less than 70% of its size.
 */
const BarText = ({ style, children }: { style: object; children: ReactNode }) => (
  <View style={[styles.art, styles.barText, style]}>
    <Text
      variant="caption2"
      weight="semiBold"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      style={roomTextStyles.overPicture}
    >
      {children}
    </Text>
  </View>
);

/** Across and down from the marker's middle, and how wide. */
const SPARKS = [
  [-34, -10, 12],
  [-24, 14, 8],
  [-16, -24, 9],
  [-12, 28, 7],
  [14, -28, 8],
  [18, 22, 10],
  [28, -6, 7],
  [38, 10, 11],
] as const;

/**
 * Centres each picture on a point given relative to the marker. With x 100, y 50 and unit 0.5, the
 * spark [-34, -10, 12] gets left 80, top 42 and a width of 6. Without a height the box is square.
 */
function Marker({ x, y, unit }: { x: number; y: number; unit: number }) {
  const place = (across: number, down: number, width: number, height = width) => ({
    left: x + (across - width / 2) * unit,
    top: y + (down - height / 2) * unit,
    width: width * unit,
    height: height * unit,
  });
  // The sparks use their first number as key, so these numbers must differ from one another.
  return (
    <>
      <Art of={battleImages.markerGlow} style={place(0, 0, 130)} />
      <Art of={battleImages.marker} style={place(0, 0, 34, 85)} />
      {SPARKS.map(([across, down, width]) => (
        <Art key={across} of={battleImages.spark} style={place(across, down, width)} />
      ))}
    </>
  );
}

interface EmblemProps {
  of: ImageSourcePropType;
  width: number;
  top: `${number}%`;
}

/**
 * The left offset of 0.22 and the width of 0.56 leave another 0.22 on the right, which centres the
 * emblem.
 */
const Emblem = ({ of, width, top }: EmblemProps) => (
  <Art of={of} style={{ top, left: width * 0.22, width: width * 0.56, height: width * 0.35 }} />
);

/**
 * With box-none the layer and the panel take no touches themselves, so presses reach what lies
 * beneath, while their children, such as the contributor slots, can still be pressed.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  panel: { position: 'absolute', left: 0, pointerEvents: 'box-none' },
  art: { position: 'absolute', pointerEvents: 'none' },
  barRight: { flex: 1, height: '100%' },
  barText: { justifyContent: 'center' },
  time: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  timeText: { minWidth: 60, textAlign: 'center' },
});
