/*
 * Gives the platform's slider a default range, report interval and sheet colours.
 */
import { Slider as PlatformSlider, type SliderProps as PlatformSliderProps } from '@/platform/slider';
import { useSheetColors } from '../look/sheet-colors';

type Defaults =
  | 'minimumValue'
  | 'maximumValue'
  | 'reportEveryMs'
  | 'minimumTrackTintColor'
  | 'maximumTrackTintColor'
  | 'thumbTintColor';

/**
 * Makes optional just the props that have a default below.
 */
type SliderProps = Omit<PlatformSliderProps, Defaults> & Partial<Pick<PlatformSliderProps, Defaults>>;

/** From 0 to 1, in the brand's colour. */
export function Slider(props: SliderProps) {
  // The props are spread last, so a caller's value wins. An explicit undefined would also replace
  // a default, so leave the prop out instead.
  const { accent, edge } = useSheetColors();
  return (
    <PlatformSlider
      minimumValue={0}
      maximumValue={1}
      reportEveryMs={50}
      minimumTrackTintColor={accent}
      maximumTrackTintColor={edge}
      thumbTintColor={accent}
      {...props}
    />
  );
}
