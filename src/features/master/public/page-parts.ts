export { Card } from '../form/Section';
export { TextArea } from '../form/TextArea';
export { STAR_GOLD } from '../reviews/StarRatingInput';
