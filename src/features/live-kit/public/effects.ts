export { AudioEffectPanel } from '../effects/AudioEffectPanel';
export {
  BeautyPanel,
  type BeautyPanelExtension,
  BeautyPanelExtensionProvider,
  type BeautyPanelProps,
} from '../effects/BeautyPanel';
