/*
 * Narrows the floating menu to the props a mode picker needs and passes `selectedMode` on as
 * `selectedValue`; sizes keep their defaults.
 */
import { FloatingMenu, type FloatingMenuProps } from './FloatingMenu';

interface ChartModeMenuProps
  extends Pick<
    FloatingMenuProps,
    | 'anchorRef'
    | 'anchorY'
    | 'onClose'
    | 'onSelect'
    | 'options'
    | 'placementKey'
    | 'variant'
    | 'verticalOffset'
    | 'visible'
  > {
  selectedMode?: string | null;
}

export const ChartModeMenu = ({ selectedMode, ...menu }: ChartModeMenuProps) => (
  <FloatingMenu {...menu} selectedValue={selectedMode} />
);
