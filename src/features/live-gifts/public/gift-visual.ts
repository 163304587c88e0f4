export { GiftVisual } from '../catalog/GiftVisual';
