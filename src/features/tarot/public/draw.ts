export { TarotDrawExperience } from '../draw/TarotDrawExperience';
