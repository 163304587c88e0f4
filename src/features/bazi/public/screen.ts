export { PlaceholderScreen as BaziScreen } from '@/ui/PlaceholderScreen';
