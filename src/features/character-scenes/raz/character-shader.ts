/*
 * Builds the three shader programs of the figure: body, eyes and turning page. Each takes a place
 * in units of the character's box, scales it to pixels and passes it through moved, which answers
 * where in the still picture to read; taking from p.x therefore shifts the drawing to the right.
 * Since all three use the same moved, eyes and page stay fixed to the body. The point (150, 120),
 * for instance, becomes pixel (400, 320) before it is moved.
 */
import { DRAWN_EYES, IN_ELLIPSE } from '../living/drawn-eyes';
import { createFrontPortraitShader } from '../portrait/front-portrait-shader';
import { TURNING_PAGE } from './turning-page';

/**
 * The condition is shader code that reads the uniform `refined`, so INPUTS has to stand before
 * this text in the finished program.
 */
const PORTRAIT_EYES = createFrontPortraitShader({
  rect: [180, 0, 520, 470],
  eyes: [
    [142.15833, 213.10833, 24, 16.66667, 0.166],
    [208.61666, 200.16666, 18.45833, 16.66667, -0.332],
  ],
  enabled: 'refined>0.5',
});

/**
 * Comes first in each program, as shader code must declare a name before using it. The two
 * pictures are supplied in this order by LivingRazScene: the character, then the blink picture or
 * the character again.
 */
const INPUTS = `
uniform shader artwork;
uniform shader eyelids;
uniform float time;
uniform float refined;
uniform float motion;
uniform float2 gaze;
uniform float openness;
uniform float pageProgress;
`;

// Every part of him moves about the place where it is fastened. Places are pixels of the picture, which is 1000 x 1200.
const BODY = `
float2 pixelAt(float2 q) {
  return q * 1000.0 / 375.0;
}

float2 turned(float2 p, float2 centre, float angle) {
  float2 d = p - centre;
  return centre + float2(cos(angle) * d.x + sin(angle) * d.y, cos(angle) * d.y - sin(angle) * d.x);
}

float2 withArm(float2 p) {
  if (p.x > 335.0 || p.y < 265.0 || p.y > 635.0) return p;
  float forearm = (1.0 - smoothstep(245.0, 335.0, p.x)) * smoothstep(435.0, 475.0, p.y)
    * (1.0 - smoothstep(570.0, 635.0, p.y));
  float quill = (1.0 - smoothstep(40.0, 75.0, abs(p.x - (200.0 + 0.65 * (p.y - 480.0)))))
    * smoothstep(265.0, 295.0, p.y) * (1.0 - smoothstep(490.0, 535.0, p.y));
  if (forearm + quill == 0.0) return p;
  float phase = 0.8 * time + 0.08 * sin(0.25 * time);
  float swing = 0.043 * sin(phase) + 0.007 * sin(0.39 * time);
  p = turned(p, float2(310.0, 590.0), motion * swing * max(forearm, quill));
  float wrist = max(quill, forearm * (1.0 - smoothstep(225.0, 265.0, p.x)));
  p = turned(p, float2(240.0, 545.0), motion * 0.028 * sin(phase - 0.55) * wrist);
  float tip = clamp((480.0 - p.y) / 185.0, 0.0, 1.0);
  p.x -= motion * 4.5 * sin(phase - 0.85 + 0.004 * p.y) * quill * tip * tip;
  return p;
}

float2 withSkirt(float2 p) {
  if (p.y < 565.0 || p.y > 1080.0 || (p.x > 425.0 && p.x < 560.0)) return p;
  float skirt = smoothstep(565.0, 735.0, p.y) * (1.0 - smoothstep(990.0, 1080.0, p.y))
    * max(1.0 - smoothstep(330.0, 425.0, p.x), smoothstep(560.0, 705.0, p.x));
  p.x -= motion * 10.0 * sin(0.83 * time - 0.009 * p.y) * skirt;
  p.y -= motion * 3.0 * cos(0.72 * time + 0.009 * p.x) * skirt;
  return p;
}

float2 withFace(float2 p) {
  if (p.x < 351.0 || p.x > 555.0 || p.y < 218.0 || p.y > 439.0) return p;
  float corners = inEllipse(p, float2(484.0, 410.0), float2(57.0, 29.0))
    * pow(clamp(abs(p.x - 484.0) / 45.0, 0.0, 1.0), 1.5);
  p.y += motion * 2.5 * sin(0.28 * time) * corners;
  float brows = max(
    inEllipse(p, float2(403.0, 267.0), float2(52.0, 19.0)),
    inEllipse(p, float2(514.0, 235.0), float2(41.0, 17.0)));
  p.y += motion * 1.5 * sin(0.28 * time + 0.5) * brows;
  return p;
}

float2 moved(float2 p) {
  if (motion == 0.0) return p;
  p.y += motion * 2.8 * sin(1.05 * time) * (1.0 - smoothstep(800.0, 1160.0, p.y));
  // The book rests in the other hand.
  float2 breathing = p;
  float book = smoothstep(630.0, 655.0, p.x) * smoothstep(350.0, 380.0, p.y) * (1.0 - smoothstep(610.0, 640.0, p.y));
  if (book == 1.0) return p;

  float plume = inEllipse(p, float2(276.0, 183.0), float2(94.0, 147.0));
  if (plume > 0.0)
    p.x -= motion * 8.0 * sin(0.9 * time + 0.012 * p.y) * plume * clamp((280.0 - p.y) / 190.0, 0.0, 1.0);
  p = withArm(p);
  float leftLock = inEllipse(p, float2(258.0, 528.0), float2(94.0, 212.0));
  float rightLock = inEllipse(p, float2(613.0, 388.0), float2(45.0, 155.0));
  if (leftLock + rightLock > 0.0)
    p.x -= motion * (6.0 * sin(1.05 * time - 0.6 + 0.009 * p.y) * leftLock
      + 4.0 * sin(1.05 * time - 1.1 + 0.015 * p.y) * rightLock);
  p = withFace(withSkirt(p));
  return mix(p, breathing, book);
}
`;

/** The whole figure. Its eyes and the book are drawn over it. */
export const RAZ_CHARACTER_SOURCE = `
${INPUTS}
${IN_ELLIPSE}
${BODY}

half4 main(float2 q) {
  return artwork.eval(moved(pixelAt(q)));
}
`;

/**
 * The rectangles are tested after the move, so they are places in the still picture and travel
 * with the head. Together they span x 353 to 560 and y 252 to 355; EYES_BOX covers about 349 to
 * 563 and 248 to 360, which leaves a little room for the rise and fall of 2.8 pixels. Eyes moved
 * or enlarged here need that box changed too.
 */
export const RAZ_EYES_SOURCE = `
${INPUTS}
${IN_ELLIPSE}
${BODY}
${PORTRAIT_EYES}
${DRAWN_EYES}

half4 main(float2 q) {
  float2 p = moved(pixelAt(q));
  if (refined < 0.5) {
    if (p.x > 353.0 && p.x < 464.0 && p.y > 272.0 && p.y < 355.0)
      return drawnEye(p, float2(411.0, 313.0), float2(410.0, 315.0), 39.0, 0.15);
    if (p.x > 471.0 && p.x < 560.0 && p.y > 252.0 && p.y < 335.0)
      return drawnEye(p, float2(519.0, 294.0), float2(517.0, 295.0), 30.0, -0.3);
  }
  return headReference(p);
}
`;

/**
 * Transparent wherever no page is seen, so the book in the figure below shows through. At the
 * book, right of x 655 and between y 380 and 610, moved gives only the breathing, and the page
 * rises and falls with it.
 */
export const RAZ_PAGE_SOURCE = `
${INPUTS}
${IN_ELLIPSE}
${BODY}
${TURNING_PAGE}

half4 main(float2 q) {
  return turningPage(moved(pixelAt(q)));
}
`;
