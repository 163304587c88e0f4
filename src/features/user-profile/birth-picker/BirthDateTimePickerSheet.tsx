/*
 * Draws the sheet for one step at a time: the date on Gregorian or lunar wheels, or the time of
 * day. The caller owns the draft; the sheet applies the wheels' change functions to it, holds the
 * result at the latest day and reports it through onChange. Confirming has two phases: the wheels
 * are stopped first, and an effect after the next render calls the caller.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { AndroidWheelDatePicker } from './AndroidWheelDatePicker';
import { AndroidWheelTimePicker } from './AndroidWheelTimePicker';
import { CalendarTypeTabs } from './CalendarTypeTabs';
import { holdBack } from './date-time-draft';
import type { BirthDateTimePickerModalProps, CalendarType } from './types';
import { WheelLunarDatePicker } from './WheelLunarDatePicker';
import { createTurningWheels, TurningWheels } from './wheels/turning-wheels';

export function BirthDateTimePickerSheet({
  showBirthDatePicker: isDateStep,
  draftBirthDateTime: draft,
  onChange,
  calendarTabsEnabled = false,
  initialCalendarType = 'gregorian',
  timeZoneName,
  latest,
  ...props
}: BirthDateTimePickerModalProps) {
  const { t } = useTranslation('common');
  const { bottom } = useSafeAreaInsets();
  const locale = useLocaleStore((store) => store.locale);
  // Only the first initialCalendarType counts here. The modal makes it part of the sheet's key, so
  // another value starts a new sheet.
  const [calendarType, setCalendarType] = useState<CalendarType>(initialCalendarType);

  const useUTC = timeZoneName === 'UTC';
  // Runs ahead of the draft prop between two renders. If the month and the day wheel stop
  // together, the second change builds on the result of the first; starting from the prop, it
  // would undo it. Each render puts the caller's draft back in charge.
  const latestDraft = useRef(draft);
  latestDraft.current = draft;
  const change = (changeDraft: (draft: Date) => Date) => {
    // A day beyond the limit becomes the limit itself: with 26 January 2026 as latest, 31 December
    // 2026 turns into 26 January at the same time of day.
    latestDraft.current = holdBack(changeDraft(latestDraft.current), latest, useUTC);
    onChange(latestDraft.current);
  };

  // State keeps one registry for the whole life of the sheet. The wheels reach it through the
  // context below.
  const [turningWheels] = useState(createTurningWheels);
  const [isConfirmed, setConfirmed] = useState(false);
  // Stopping the wheels can still change the draft, so it comes before the flag. Calling the
  // caller's callback right here would use the one from this render, which may still see the draft
  // from before that change.
  const confirm = () => {
    turningWheels.stop();
    setConfirmed(true);
  };
  // Taken out of props, so that the effect depends on the two callbacks and not on the props
  // object, which is new with each render.
  const { onConfirmDate, onConfirmTime } = props;
  // By now the caller holds what the last wheel has shown.
  useEffect(() => {
    if (!isConfirmed) return;
    // Without this reset, a later render with new callbacks would confirm again. It also lets the
    // same sheet confirm first the date and then the time.
    setConfirmed(false);
    if (isDateStep) onConfirmDate();
    else onConfirmTime();
  }, [isConfirmed, isDateStep, onConfirmDate, onConfirmTime]);

  // Without tabs the Gregorian wheels are shown, even if the initial type is lunar.
  const hasTabs = isDateStep && calendarTabsEnabled;
  const wheels = {
    value: draft,
    isChinese: locale.startsWith('zh'),
    useUTC,
    latest,
    onChange: change,
  };

  return (
    <View style={styles.backdrop}>
      <GlassModalSurface style={[styles.sheet, { paddingBottom: 20 + bottom }]}>
        <View style={styles.header}>
          <HeaderButton
            analytics="common.birth_date_time_picker_modal.cancel"
            label={props.cancelLabel}
            onPress={props.onCancel}
          />
          {hasTabs ? (
            <CalendarTypeTabs
              gregorianLabel={t('calendarType.gregorian')}
              lunarLabel={t('calendarType.lunar')}
              value={calendarType}
              onValueChange={setCalendarType}
            />
          ) : (
            <Text numberOfLines={2} style={[styles.title, props.titleTextStyle]}>
              {isDateStep ? props.dateTitle : props.timeTitle}
            </Text>
          )}
          <HeaderButton
            analytics="common.birth_date_time_picker_modal.confirm_current_picker"
            isConfirm
            label={isDateStep ? props.nextLabel : props.doneLabel}
            onPress={confirm}
          />
        </View>
        <Gradient colors={['#BD8BFF', PALETTE.brand]} style={styles.border}>
          <TurningWheels value={turningWheels}>
            <View style={styles.box}>
              {!isDateStep ? (
                <AndroidWheelTimePicker {...wheels} />
              ) : hasTabs && calendarType === 'lunar' ? (
                <WheelLunarDatePicker {...wheels} />
              ) : (
                <AndroidWheelDatePicker {...wheels} locale={locale} />
              )}
            </View>
          </TurningWheels>
        </Gradient>
      </GlassModalSurface>
    </View>
  );
}

interface HeaderButtonProps {
  analytics: string;
  isConfirm?: boolean;
  label: string;
  onPress: () => void;
}

/**
 * Both buttons take an equal share of the header, so the title or the tabs between them stay
 * centred whatever the length of the labels. A long label shrinks to 70 percent of its size at the
 * least.
 */
const HeaderButton = ({ analytics, isConfirm = false, label, onPress }: HeaderButtonProps) => (
  <Pressable
    accessibilityRole="button"
    analytics={analytics}
    hitSlop={12}
    onPress={onPress}
    style={[styles.button, isConfirm && styles.confirm]}
    tapGroup="birth-picker"
  >
    <Text
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      numberOfLines={1}
      style={[styles.buttonLabel, isConfirm && styles.confirmLabel]}
    >
      {label}
    </Text>
  </Pressable>
);

/**
 * The gradient shows as a thin frame because border leaves 1 around the box. Its radius of 21 is
 * the box's 20 plus that 1, which keeps the two curves parallel; change them together.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  sheet: { borderTopLeftRadius: 28, borderTopRightRadius: 28, paddingHorizontal: 16, paddingTop: 12 },
  header: { minHeight: 48, marginBottom: 12, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  button: { flex: 1, minHeight: 44, justifyContent: 'center', alignItems: 'flex-start' },
  confirm: { alignItems: 'flex-end' },
  buttonLabel: { color: PALETTE.greyDark, fontSize: 16, lineHeight: 24 },
  confirmLabel: { color: '#BD8BFF', fontFamily: FONT_FAMILY.poppinsSemiBold },
  border: { padding: 1, borderRadius: 21 },
  box: { borderRadius: 20, overflow: 'hidden', backgroundColor: PALETTE.white },
});
