export { BackButton, type BackButtonProps } from './BackButton';
export { GlassIconButton, type GlassIconButtonProps } from './GlassIconButton';
export { GradientActionButton, type GradientActionButtonProps } from './GradientActionButton';
export {
  OrlavoButton,
  type OrlavoButtonProps,
  type OrlavoButtonSize,
  type OrlavoButtonVariant,
} from './OrlavoButton';
export { OverlayBackButtonAnchor } from './OverlayBackButtonAnchor';
