export { AudioEffectPanel } from '../effects/AudioEffectPanel';
export { BeautyPanel, type BeautyPanelExtension, BeautyPanelExtensionProvider } from '../effects/BeautyPanel';
