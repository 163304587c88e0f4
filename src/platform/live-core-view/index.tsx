import { requireOptionalNativeModule } from 'expo';
import { type ComponentType, type Ref, useImperativeHandle, useRef } from 'react';
import {
  findNodeHandle,
  Image,
  type ImageSourcePropType,
  requireNativeComponent,
  UIManager,
  type ViewInstance,
  type ViewProps,
} from 'react-native';
import { VideoView } from '../media/VideoView';
import type { LiveCoreViewProps } from './types';

export type * from './types';

const NAME = 'LiveCoreView';
const COMMAND = 'setLocalVideoMuteImage';

type NativeProps = Omit<LiveCoreViewProps, 'ref'> &
  Pick<ViewProps, 'accessibilityIgnoresInvertColors'> & { ref?: Ref<ViewInstance> };

// Present in the builds that link the live SDK.
const NativeView: ComponentType<NativeProps> | null = requireOptionalNativeModule('HybridBridgeProxy')
  ? requireNativeComponent<NativeProps>(NAME)
  : null;

const uriOf = (image: ImageSourcePropType | undefined) =>
  (image && Image.resolveAssetSource(image)?.uri) || null;

function sendCommand(view: ViewInstance | null, parameters: unknown[]) {
  const handle = findNodeHandle(view);
  if (!handle) return console.warn(`[${NAME}] has no native view yet`);
  const config = UIManager.getViewManagerConfig(NAME) as { Commands?: Record<string, number> } | undefined;
  const command = config?.Commands?.[COMMAND];
  if (command === undefined) return console.error(`[${NAME}] knows no ${COMMAND}`);
  UIManager.dispatchViewManagerCommand(handle, command, parameters);
}

/** A live room's pictures, each in its seat's region of the canvas, which is as wide as the view. */
export function LiveCoreView({ ref, ...props }: LiveCoreViewProps) {
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => ({
    setLocalVideoMuteImage: (...images) => sendCommand(view.current, images.map(uriOf)),
  }));
  if (!NativeView) return <VideoView source={null} style={props.style} />;
  return <NativeView ref={view} accessibilityIgnoresInvertColors {...props} />;
}
