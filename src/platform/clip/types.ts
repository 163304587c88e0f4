import type { ViewProps } from 'react-native';

export interface ClipProps extends ViewProps {
  // The outline, as the path of a vector picture in the view's own points.
  outline: string;
}
