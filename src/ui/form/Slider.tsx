import { Slider as PlatformSlider, type SliderProps as PlatformSliderProps } from '@/platform/slider';
import { PALETTE } from '../look/colors';

type Defaults =
  | 'minimumValue'
  | 'maximumValue'
  | 'reportEveryMs'
  | 'minimumTrackTintColor'
  | 'maximumTrackTintColor'
  | 'thumbTintColor';

type SliderProps = Omit<PlatformSliderProps, Defaults> & Partial<Pick<PlatformSliderProps, Defaults>>;

/** From 0 to 1, in the brand's colour. */
export const Slider = (props: SliderProps) => (
  <PlatformSlider
    minimumValue={0}
    maximumValue={1}
    reportEveryMs={50}
    minimumTrackTintColor={PALETTE.brand}
    maximumTrackTintColor={PALETTE.edge}
    thumbTintColor={PALETTE.brand}
    {...props}
  />
);
