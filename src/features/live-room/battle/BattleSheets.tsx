/*
 * Draws what the battle control's store says and turns presses into calls on that control. The
 * open field chooses between the picker and the sheet for ending a battle, while outgoing alone
 * decides whether the wait is shown. With isActive false all three are hidden, but the store keeps
 * its state, so they can come back as they were.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { ActionSheet } from '@/features/live-kit/dialogs/ActionSheet';
import { PanelTitle } from '@/features/live-kit/panels/PanelTitle';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BATTLE_DURATIONS, type BattleControl } from './create-battle-control';
import { WaitingForBattle } from './WaitingForBattle';

interface BattleSheetsProps {
  control: BattleControl;
  /** In view, and not being left. */
  isActive: boolean;
}

/** Over the host's page: how long a battle shall last, the wait for the other host, and the way to end it. */
export function BattleSheets({ control, isActive }: BattleSheetsProps) {
  const { t } = useTranslation('liveKit');
  // invite sets open to null and outgoing to "pending" in one step, so the picker gives way to the
  // wait without both being visible at once.
  const { open, outgoing } = useStore(control.store);
  return (
    <>
      <BottomSheet onDark visible={isActive && open === 'picker'} onClose={control.close}>
        <BattlePicker control={control} />
      </BottomSheet>
      <WaitingForBattle
        visible={isActive && outgoing !== null}
        isPending={outgoing === 'pending'}
        onCancel={() => void control.cancel()}
      />
      <ActionSheet
        visible={isActive && open === 'end'}
        itemList={[t('battle.end')]}
        onSelect={() => void control.endBattle()}
        onCancel={control.close}
      />
    </>
  );
}

function BattlePicker({ control }: { control: BattleControl }) {
  const { t } = useTranslation('liveKit');
  // The choice lives in the control's store because invite reads it from there. Opening the picker
  // sets it back to 300 seconds.
  const { duration } = useStore(control.store);
  // The inset is added to the padding, so the cancel button stays clear of the screen's lower
  // edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.picker, { paddingBottom: bottom + 12 }]}>
      <PanelTitle note={t('battle.selectDuration')}>{t('battle.start')}</PanelTitle>
      <View style={styles.durations}>
        {BATTLE_DURATIONS.map((seconds) => {
          // The store counts in seconds and the label in minutes: 180, 300 and 600 become 3, 5 and
          // 10.
          const label = t('battle.minute', { count: seconds / 60 });
          // Border, fill, text colour and the selected state for screen readers all hang on this
          // one flag, so they can't disagree.
          const isChosen = seconds === duration;
          return (
            <Pressable
              key={seconds}
              accessibilityRole="button"
              accessibilityLabel={t('battle.durationAccessibility', { duration: label })}
              accessibilityState={{ selected: isChosen }}
              onPress={() => control.choose(seconds)}
              style={[styles.duration, isChosen && styles.chosen]}
              testID={`live-battle-duration-${seconds}`}
            >
              <Text variant="callout" weight="medium" style={isChosen ? styles.chosenText : styles.text}>
                {label}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <GradientActionButton
        label={t('battle.sendInvitation')}
        onPress={() => void control.invite()}
        testID="live-battle-invite"
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('battle.cancelStart')}
        onPress={control.close}
        style={styles.cancel}
      >
        <Text variant="callout" style={styles.text}>
          {t('common.cancel')}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * Each duration has flex 1, so they share the row equally. The chosen style comes second in the
 * array and replaces just the border and background colours.
 */
const styles = StyleSheet.create({
  picker: { gap: 12, paddingHorizontal: 20 },
  durations: { flexDirection: 'row', gap: 10 },
  duration: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: DARK_SHEET.edge,
    backgroundColor: DARK_SHEET.raised,
  },
  chosen: { borderColor: DARK_SHEET.accent, backgroundColor: DARK_SHEET.chosen },
  text: { color: DARK_SHEET.text, textAlign: 'center' },
  chosenText: { color: DARK_SHEET.accent, textAlign: 'center' },
  cancel: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
