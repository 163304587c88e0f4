/*
 * Builds the icons of the beauty controls, all of them white. General glyphs and the face drawings
 * from party-drawings go through the same helper, so they can stand side by side in one row.
 */
import { PALETTE } from '../../look/colors';
import { banOutline } from '../glyphs/ban-outline';
import { colorWand } from '../glyphs/color-wand';
import { eye } from '../glyphs/eye';
import { female } from '../glyphs/female';
import { male } from '../glyphs/male';
import { prism } from '../glyphs/prism';
import { rose } from '../glyphs/rose';
import { sunny } from '../glyphs/sunny';
import { water } from '../glyphs/water';
import { face } from './party-drawings';
import { vectorIcon } from './vector-icon';

/**
 * The parameter's type is taken from vectorIcon, so it follows any change there.
 */
const white = (shapes: Parameters<typeof vectorIcon>[0]) => vectorIcon(shapes, PALETTE.white);

/**
 * entry stands apart from icons, whose keys name the single effects, with off among them.
 */
export const partyBeautyIcons = {
  entry: white(colorWand),
  icons: {
    cheekbone: white(face.cheekbone),
    chin: white(face.chin),
    eyeScale: white(eye),
    faceContour: white(face.contour),
    female: white(female),
    forehead: white(face.forehead),
    lightening: white(sunny),
    male: white(male),
    mandible: white(face.mandible),
    mouthScale: white(face.mouth),
    noseLength: white(face.noseLength),
    noseWidth: white(face.noseWidth),
    off: white(banOutline),
    redness: white(rose),
    sharpness: white(prism),
    smoothness: white(water),
  },
} as const;
