/*
 * Shows the party history as a grid of two columns, under a header that offers either clearing
 * everything or deleting a selection. The history hook supplies the rooms and carries out
 * removals, while the screen holds the selection and whether the confirmation is open. A long
 * press starts a selection with that card; from then on presses toggle cards instead of opening
 * rooms. Clearing everything asks first, deleting a selection doesn't.
 */
import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { openLiveRoom } from '@/features/live-room/public/open-room';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { getPartyHistoryItemId } from '../history/load-party-history';
import { useMomentPartyHistory } from '../history/use-moment-party-history';
import { MomentPartyCard } from './MomentPartyCard';

/**
 * On wider windows the cards stop growing and the grid stays centred.
 */
const WIDEST_GRID = 375;
const MARGIN = 16;
const GAP = 8;
const WASH = ['rgba(255, 255, 255, 0.35)', 'rgba(226, 205, 255, 0.25)'];

export function MomentsScreen() {
  const { t } = useTranslation('moments');
  const { rooms, isLoading, remove, clear } = useMomentPartyHistory();
  const guard = useNavigationSingleFlight();
  // Null outside selection mode.
  const [selected, setSelected] = useState<string[] | null>(null);
  const [isConfirming, setConfirming] = useState(false);
  // Two cards, the gap and both margins share the width: at 375 that is (375 - 32 - 8) / 2 =
  // 167.5, floored to 167. Rounding down keeps the pair and its gap within the window.
  const side = Math.floor((Math.min(useWindowDimensions().width, WIDEST_GRID) - 2 * MARGIN - GAP) / 2);

  // An empty selection is still an array and therefore truthy. Unticking the last card keeps
  // selection mode on with Delete disabled, and Cancel is the way out.
  const actions = selected ? (
    <View style={styles.actions}>
      <Action
        analytics="moments.selection.cancel"
        label={t('actions.cancel')}
        onPress={() => setSelected(null)}
      />
      <Action
        analytics="moments.selection.delete"
        label={t('actions.delete')}
        color={PALETTE.danger}
        disabled={selected.length === 0}
        onPress={() => {
          // The selection holds ids from getPartyHistoryItemId. For loaded items those are the
          // history ids that the stored list is matched by, so they can go to remove as they are.
          remove(selected);
          setSelected(null);
        }}
      />
    </View>
  ) : (
    <Action
      analytics="moments.clear_all.press"
      label={t('actions.clearAll')}
      disabled={rooms.length === 0}
      onPress={() => setConfirming(true)}
    />
  );

  const cards = rooms.map((item) => {
    const id = getPartyHistoryItemId(item);
    const isSelected = selected?.includes(id) ?? false;
    // Taking this id out first means that toggle can't add it twice. Outside selection mode others
    // is empty, so toggle gives [id], which is how a long press starts a selection. On a card that
    // is already selected a long press does nothing.
    const others = selected?.filter((other) => other !== id) ?? [];
    const toggle = () => setSelected(isSelected ? others : [...others, id]);
    return (
      <MomentPartyCard
        key={id}
        item={item}
        width={side}
        isSelecting={selected !== null}
        isSelected={isSelected}
        onPress={selected ? toggle : () => void openLiveRoom({ roomId: item.room.roomId })}
        onLongPress={() => isSelected || toggle()}
      />
    );
  });

  return (
    <AppBackground
      cover={
        <Gradient colors={WASH} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
      }
    >
      <Stack.Screen options={{ title: t('screenTitle') }} />
      <InsetPageHeader
        title={t('screenTitle')}
        accessibilityLabel={t('actions.back')}
        onBackPress={() => goBackOr('/')}
        rightSlot={actions}
        rightSlotWidth={selected ? 96 : 76}
        titleNumberOfLines={2}
      />
      {isLoading && <Loading />}
      {!isLoading && rooms.length === 0 && (
        <Empty
          title={t('empty.parties.title')}
          message={t('empty.parties.body')}
          action={{
            analytics: 'moments.empty.see_live',
            label: t('empty.parties.action'),
            onPress: () => guard(() => router.navigate('/party')),
          }}
        />
      )}
      {rooms.length > 0 && (
        <ScrollView contentContainerStyle={[styles.grid, { width: 2 * side + GAP }]}>{cards}</ScrollView>
      )}
      <ConfirmationModal
        visible={isConfirming}
        destructive
        title={t('clearConfirm.title')}
        body={t('clearConfirm.partiesBody')}
        cancelLabel={t('actions.cancel')}
        confirmLabel={t('actions.clearAll')}
        onCancel={() => setConfirming(false)}
        onConfirm={() => {
          // The selection is dropped together with the history, since its ids would point at
          // removed items.
          clear();
          setSelected(null);
          setConfirming(false);
        }}
      />
    </AppBackground>
  );
}

/**
 * A disabled action is grey whatever colour was passed, so the red Delete shows its colour once
 * something is selected. The hitSlop is just 6 at the sides because two actions can stand 12
 * apart, and their touch areas then meet without overlapping.
 */
const Action = ({
  label,
  color = PALETTE.brandDeep,
  ...props
}: PressableProps & { label: string; color?: string }) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    hitSlop={{ top: 12, bottom: 12, left: 6, right: 6 }}
    tapGroup="moments"
  >
    <Text
      variant="footnote"
      weight="medium"
      style={[styles.action, { color: props.disabled ? PALETTE.disabled : color }]}
    >
      {label}
    </Text>
  </Pressable>
);

/**
 * The grid wraps by width: the screen sets it to two cards and one gap, such as 2 * 167 + 8 = 342,
 * so a third card has to start a new row.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 12 },
  action: { textAlign: 'right' },
  grid: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    paddingTop: 6,
    paddingBottom: 48,
  },
});
