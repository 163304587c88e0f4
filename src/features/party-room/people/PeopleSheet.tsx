/*
 * Puts a searchable list of people into a dark sheet, with a title, an optional action and room
 * for gift banners above. The caller brings the data, the texts and the row, and this adds the
 * height, the keys and the searched names. While open, it reports itself to the gift overlay under
 * its testID. A failed load becomes a toast if there are people to show, and is otherwise left to
 * the list.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { showErrorToast } from '@/store/toast.store';
import { PeopleList, type PeopleListProps } from '@/ui/lists/PeopleList';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BOTTOM_SHEET_HANDLE_HEIGHT, BottomSheet } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';
import { GiftBannersAboveList } from '../gifts/LiveGiftPresentationHost';
import { setVoiceRoomManagementSheetVisible } from '../gifts/management-overlay';

/**
 * Upper limit. The sheet takes 80% of the window if that is less: a window of 600 gives 480, one
 * of 800 gives 537.
 */
const HEIGHT = 537;

interface Person {
  userId: string;
  displayName: string;
}

interface PeopleSheetProps<Item extends Person>
  extends Omit<PeopleListProps<Item>, 'keyOf' | 'namesOf' | 'scroll' | 'texts'> {
  visible: boolean;
  onClose: () => void;
  texts: PeopleListProps<Item>['texts'] & { title: string; loadFailed: string };
  /** Beside the title. */
  action?: ReactNode;
}

/** The people of a room, with a search by name. */
export function PeopleSheet<Item extends Person>({
  visible,
  onClose,
  action,
  ...list
}: PeopleSheetProps<Item>) {
  // Read here but not taken out: list still holds all four and is spread onto PeopleList below.
  const { testID, texts, people, error } = list;
  const height = Math.min(HEIGHT, useWindowDimensions().height * 0.8);
  useEffect(() => {
    if (!visible) return;
    setVoiceRoomManagementSheetVisible(testID, true);
    // Runs on closing, on unmounting and before a changed testID is reported, so no sheet stays
    // marked as visible.
    return () => setVoiceRoomManagementSheetVisible(testID, false);
  }, [visible, testID]);
  // The earlier list stays. Where there is none, the failure stands in its place.
  const tellFailure = useEffectEvent(() => {
    // Reads the current values without making them dependencies of the effect below.
    if (visible && people) showErrorToast(texts.loadFailed);
  });
  // Runs when the error changes, not when the sheet opens, so an old error isn't announced again
  // on opening.
  useEffect(() => {
    if (error) tellFailure();
  }, [error]);
  return (
    <BottomSheet
      onDark
      visible={visible}
      onClose={onClose}
      overlay={<GiftBannersAboveList height={height + BOTTOM_SHEET_HANDLE_HEIGHT} />}
    >
      <View style={[styles.page, { height }]} testID={testID}>
        <View style={styles.header}>
          <Text
            accessibilityRole="header"
            variant="title3"
            weight="semiBold"
            numberOfLines={2}
            style={styles.title}
          >
            {texts.title}
          </Text>
          {action}
        </View>
        <PeopleList {...list} keyOf={idOf} namesOf={namesOf} />
      </View>
    </BottomSheet>
  );
}

/**
 * Outside the component, so both functions stay the same between renders.
 */
const idOf = ({ userId }: Person) => userId;
const namesOf = ({ displayName }: Person) => [displayName];

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  header: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // The action's, on both sides.
    paddingHorizontal: 36,
  },
  title: { flexShrink: 1, color: DARK_SHEET.text, textAlign: 'center' },
});
