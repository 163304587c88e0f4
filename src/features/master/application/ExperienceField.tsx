/*
 * Lets the applicant pick years of experience from a fixed list, by tapping a label, dragging a
 * slider or using accessibility actions. The value belongs to the parent; drags and actions turn
 * into a position that choose rounds and clamps to an option, while label taps report their option
 * directly. The slider's measured width and left edge turn a touch into a position, so layout and
 * the start of the gesture must come before the moves.
 */
import type { MasterProfessionalExperience } from '@orlavo/shared-types/master';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { FormField } from '@/ui/form/fields';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Order matters: an option's place in the list is its slider position, and '10+' sits at index 10.
 */
const OPTIONS: MasterProfessionalExperience[] = ['0-1', '1', '2', '3', '4', '5', '6', '7', '8', '9', '10+'];
const LAST = OPTIONS.length - 1;
const THUMB = 22;
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

interface ExperienceFieldProps {
  label: string;
  value: MasterProfessionalExperience;
  onChange: (value: MasterProfessionalExperience) => void;
}

export function ExperienceField({ label, value, onChange }: ExperienceFieldProps) {
  const [width, setWidth] = useState(1);
  // A ref, since a new edge needs no render and must be readable at once by the follow call in the
  // same event.
  const leftEdge = useRef(0);
  // A value outside the list gives -1, which is raised to the first option.
  const index = Math.max(0, OPTIONS.indexOf(value));
  // Share of the track that is filled: '4' has index 4, so 4 / 10 gives 40%.
  const reached = `${(index / LAST) * 100}%` as const;

  // Accepts any number: -1.2 ends at '0-1' and 12.8 at '10+'. NaN, as from a zero width, finds no
  // option and keeps the present value.
  const choose = (position: number) =>
    onChange(OPTIONS[Math.min(LAST, Math.max(0, Math.round(position)))] ?? value);
  // Each step lies under the middle of its label.
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    choose(((nativeEvent.pageX - leftEdge.current) / width) * OPTIONS.length - 0.5);

  return (
    <FormField label={label}>
      <View>
        <View style={styles.options}>
          {OPTIONS.map((option) => (
            <Pressable
              key={option}
              accessibilityRole="radio"
              aria-checked={option === value}
              analytics="master.become_amaster.select_experience"
              onPress={() => onChange(option)}
              style={styles.option}
            >
              <Text
                variant="caption1"
                weight={option === value ? 'bold' : 'regular'}
                style={option === value ? styles.chosen : styles.other}
              >
                {option}
              </Text>
            </Pressable>
          ))}
        </View>
        <View
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={label}
          accessibilityActions={ACTIONS}
          aria-valuemin={0}
          aria-valuemax={LAST}
          aria-valuenow={index}
          aria-valuetext={value}
          testID="become-master-experience-slider"
          onAccessibilityAction={({ nativeEvent }) =>
            choose(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
          }
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={(event) => {
            // Page position minus position inside the slider gives the slider's left edge. The
            // track ignores pointers, so locationX is measured against the slider and not the
            // thumb. Moves then use pageX alone, which stays valid when the finger slides outside.
            leftEdge.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
            follow(event);
          }}
          onResponderMove={follow}
          style={styles.slider}
        >
          <View style={styles.track}>
            <View style={[styles.fill, { width: reached }]} />
            <View style={[styles.thumb, { left: reached }]} />
          </View>
        </View>
      </View>
    </FormField>
  );
}

/**
 * The track's side margins are half a label wide, so 0% and 100% fall under the middles of the
 * first and last labels and the thumb agrees with the touch arithmetic.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row' },
  option: { flex: 1, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  chosen: { color: PALETTE.brand },
  other: { color: PALETTE.inkMuted },
  slider: { height: 36, justifyContent: 'center' },
  track: {
    height: 6,
    marginHorizontal: `${50 / OPTIONS.length}%`,
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: '#E0D2F5',
    pointerEvents: 'none',
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: PALETTE.brand },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    borderWidth: 3,
    borderColor: PALETTE.brand,
    backgroundColor: PALETTE.white,
  },
});
