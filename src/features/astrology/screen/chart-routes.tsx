import { AstrologyScreen } from './AstrologyScreen';

export const ZodiacNatalRoute = () => <AstrologyScreen forcedMode="natal" />;
export const ZodiacTransitRoute = () => <AstrologyScreen forcedMode="transit" />;
export const ZodiacProgressedRoute = () => <AstrologyScreen forcedMode="progressed" />;
export const ZodiacSolarArcRoute = () => <AstrologyScreen forcedMode="solar-arc" />;
export const ZodiacSolarReturnRoute = () => <AstrologyScreen forcedMode="solar-return" />;
export const ZodiacLunarReturnRoute = () => <AstrologyScreen forcedMode="lunar-return" />;
