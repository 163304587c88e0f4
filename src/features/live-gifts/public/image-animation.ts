export { ImageGiftAnimation } from '../presentation/ImageGiftAnimation';
