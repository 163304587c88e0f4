export { type SVGAAnimationPlayer, SVGAAnimationView } from '../svga/SVGAAnimationView';
