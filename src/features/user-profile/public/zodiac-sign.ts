export { computeZodiacSignFromBirthDate } from '../utils/zodiac-sign';
