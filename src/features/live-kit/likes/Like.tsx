/*
 * Shows the like button to viewers and lets hearts rise above it. A tap goes to the like sender,
 * which counts it and decides when to send, and an accepted tap makes hearts fly at once without
 * waiting for the answer. Likes of others arrive through the listener and join the same list, from
 * which each heart is removed when its flight ends. The outer component keys the inner one by room
 * and user, so a change of either starts with no hearts and a new sender.
 */
import {
  isValidElement,
  type ReactElement,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { systemClock } from '@/core/time/clock';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { Pressable } from '@/ui/press/Pressable';
import { StaticImages } from '../images/static-images';
import { useLoginState } from '../session/use-login-state';
import { say } from '../toasts';
import { FloatingHeart } from './FloatingHeart';
import { createBurst, type Heart, STAGE } from './hearts';
import { createLikeSender } from './like-sender';
import { useLikeState } from './like-state';
import { countReceivedLikes, USUAL_HEARTS } from './received-likes';

interface LikeProps {
  liveID: string | undefined;
  /** The host only sees the hearts of the others. */
  role?: 'audience' | 'anchor';
  /** How many hearts fly at a time. */
  maxConcurrent?: number;
  /**
   * Called once for each delivery that arrived, with the number of taps it carried, not once for
   * each tap.
   */
  onLikesSent?: (count: number) => void;
  /**
   * An element is shown as it is, in a place of 36 instead of 32. An image source is drawn as an
   * icon of 32.
   */
  buttonIcon?: ReactElement | ImageSourcePropType;
}

/** The button by which viewers send hearts, and the hearts of everybody in the room. */
export function Like(props: LikeProps) {
  const userID = useLoginState().loginUserInfo?.userID;
  // Whatever was counted or flies belongs to this person in this room.
  return <RoomLikes key={`${props.liveID}:${userID}`} {...props} userID={userID} />;
}

function RoomLikes({
  liveID,
  userID,
  role = 'audience',
  maxConcurrent = 20,
  onLikesSent,
  buttonIcon = StaticImages['live-like'],
}: LikeProps & { userID: string | undefined }) {
  const { t } = useTranslation('liveKit');
  const { sendLike, addLikeListener } = useLikeState(liveID);
  const isActive = Boolean(liveID && userID);
  const [hearts, setHearts] = useState<readonly Heart[]>([]);
  const sender = useRef<ReturnType<typeof createLikeSender>>(undefined);

  // Keeps the newest hearts when there are too many: with 19 flying, 3 new ones and a limit of 20,
  // the two oldest vanish in mid-flight.
  const fly = useCallback(
    (count: number) =>
      setHearts((flying) => [...flying, ...createBurst(count, maxConcurrent)].slice(-maxConcurrent)),
    [maxConcurrent],
  );
  const land = useCallback(
    (gone: number) => setHearts((flying) => flying.filter(({ id }) => id !== gone)),
    [],
  );
  // Lets the sender reach the newest `onLikesSent`. As a dependency, a callback made anew on each
  // render would end the sender each time and lose the taps it still holds.
  const tellSent = useEffectEvent((count: number) => onLikesSent?.(count));

  useEffect(() => {
    if (!liveID || !isActive) return;
    sender.current = createLikeSender({
      liveID,
      send: sendLike,
      clock: systemClock,
      onSent: (count) => tellSent(count),
      onFailed: () => say('toast.operationFailed'),
    });
    // React runs this before the effect's next run, so the ref still holds the sender that this
    // run made.
    return () => sender.current?.end();
  }, [liveID, isActive, sendLike]);

  useEffect(() => {
    if (!userID || !isActive) return;
    const listener = addLikeListener('onReceiveLikesMessage', (event) => {
      // A count of 0, as for one's own likes, must not reach `fly`, because `createBurst` takes
      // anything below 1 as the usual 3 hearts.
      const count = countReceivedLikes(event, userID);
      if (count > 0) fly(count);
    });
    return () => listener?.remove();
  }, [userID, isActive, addLikeListener, fly]);

  const isElement = isValidElement(buttonIcon);
  return (
    <View style={[styles.place, isElement && styles.roomy]}>
      {role === 'audience' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('liveEnd.likeCount')}
          analytics="live_kit.like.send"
          hitSlop={8}
          onPress={() => isActive && sender.current?.tap() && fly(USUAL_HEARTS)}
          style={styles.button}
        >
          {isElement ? buttonIcon : <Picture source={buttonIcon} fit="contain" style={styles.icon} />}
        </Pressable>
      )}
      {hearts.length > 0 && (
        <View style={styles.stage} testID="live-hearts">
          {hearts.map((heart) => (
            <FloatingHeart key={heart.id} heart={heart} onGone={land} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The stage is 72 wide, so `right: -18` centres it over the roomy place of 36, with 18 hanging
 * over on either side. It takes no touches, so what lies under the hearts can still be pressed.
 */
const styles = StyleSheet.create({
  place: { width: 32, height: 32, pointerEvents: 'box-none' },
  roomy: { width: 36, height: 36 },
  button: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 32, height: 32 },
  stage: { position: 'absolute', right: -18, bottom: 36, ...STAGE, pointerEvents: 'none' },
});
