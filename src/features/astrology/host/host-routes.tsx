/*
 * Gives each chart route a component without props, which fixes the surface and, for synastry and
 * composite, the mode the host opens with.
 */
import { AstrologyBaziHostScreen } from './AstrologyBaziHostScreen';

export const ZodiacRoute = () => <AstrologyBaziHostScreen initialSurface="astrology" />;
export const ZodiacSynastryRoute = () => (
  <AstrologyBaziHostScreen initialSurface="astrology" astrologyForcedMode="synastry" />
);
export const ZodiacCompositeRoute = () => (
  <AstrologyBaziHostScreen initialSurface="astrology" astrologyForcedMode="composite" />
);
export const BaziRoute = () => <AstrologyBaziHostScreen initialSurface="bazi" />;
