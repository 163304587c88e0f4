export { GiftVisual } from '../gifts/catalog/GiftVisual';
