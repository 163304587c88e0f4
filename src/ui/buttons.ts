export { BackButton } from './BackButton';
export { GlassIconButton } from './GlassIconButton';
export { GradientActionButton } from './GradientActionButton';
export { OrlavoButton } from './OrlavoButton';
export { OverlayBackButtonAnchor } from './OverlayBackButtonAnchor';
