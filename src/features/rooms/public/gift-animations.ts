export { FilmGiftAnimation } from '../gifts/animation/FilmGiftAnimation';
export { ImageGiftAnimation } from '../gifts/animation/ImageGiftAnimation';
export { useCompleteOnce } from '../gifts/animation/use-complete-once';
