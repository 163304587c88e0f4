/**
 * Times the turn of a page and holds the shader code that draws it. The host sends the progress as
 * a uniform; the shader eases it, derives an angle and a bend, and walks twelve strips from the
 * spine outwards, each made of two triangles. The first triangle that holds the pixel tells its
 * place on the page, and the colour is read from where that place lies on the flat right-hand
 * page. Other pixels stay transparent, and the page fades in and out at the ends of its turn.
 */
export const TURNING = 3.6;

/** How far a page has turned, from 0 to 1, so many seconds after it began; 0 when none turns. */
export function pageProgressAfter(seconds: number): number {
  'worklet';
  // Linear on purpose of the shader's own easing: 0.9 seconds give 0.25, which the shader turns
  // into a turn of about 0.10, while 1.8 seconds give 0.5 both here and there.
  const progress = seconds / TURNING;
  // The seconds go on growing after a turn has ended, so whatever lies past the end has to fall
  // back to 0: 4 seconds would be 1.11. Exactly 3.6 seconds give 1, which the shader also treats
  // as no page.
  return progress < 0 || progress > 1 ? 0 : progress;
}

// A page of the open book rises, bends and lies down on the other side. It needs the host's `artwork`, `motion` and
// `pageProgress`. Places are pixels of the character's picture.
export const TURNING_PAGE = `
const float PI = 3.14159265;
const float2 SPINE = float2(846.0, 449.0);
const float PAGE_WIDTH = 131.0;
const float PAGE_HEIGHT = 54.0;
const int PAGE_PARTS = 12;

// From the edge near the reader to the far one: the sides of the book draw together there.
float2 acrossPage(float fromSpine) {
  return float2(-0.107 * fromSpine, -PAGE_HEIGHT);
}

float2 nearEdge(float fromSpine, float height) {
  return SPINE + float2(fromSpine, -0.374 * abs(fromSpine) - 0.8 * height);
}

// How far this part of the page is from the spine, and how high above the book.
float2 profile(float along, float angle, float bend, float size) {
  float2 reach = bend < 0.001
    ? along * float2(cos(angle), sin(angle))
    : float2(sin(angle + bend * along) - sin(angle), cos(angle) - cos(angle + bend * along)) / bend;
  return reach * size;
}

float cross2(float2 a, float2 b) {
  return a.x * b.y - a.y * b.x;
}

// Whether p lies in the triangle, and the shares that its second and third corner have in p.
float3 inTriangle(float2 p, float2 a, float2 b, float2 c) {
  float area = cross2(b - a, c - a);
  if (abs(area) < 0.01) return float3(0.0);
  float second = cross2(p - a, c - a) / area;
  float third = cross2(b - a, p - a) / area;
  return float3(min(min(second, third), 1.0 - second - third) >= -0.0001 ? 1.0 : 0.0, second, third);
}

half4 turningPage(float2 p) {
  if (pageProgress <= 0.0 || pageProgress >= 1.0) return half4(0.0);
  float t = pageProgress;
  float turn = t * t * t * (6.0 * t * t - 15.0 * t + 10.0);
  float bend = 0.72 * sin(PI * turn);
  float angle = PI * turn - bend / 2.0;
  float size = PAGE_WIDTH + 8.0 * turn;

  // Along the page from its spine, and from its far edge to the near one.
  float2 place = float2(-1.0);
  float2 near = SPINE;
  float2 far = near + acrossPage(0.0);
  for (int part = 0; part < PAGE_PARTS; part++) {
    float from = float(part) / float(PAGE_PARTS);
    float to = float(part + 1) / float(PAGE_PARTS);
    float2 reach = profile(to, angle, bend, size);
    float2 nextNear = nearEdge(reach.x, reach.y);
    float2 nextFar = nextNear + acrossPage(reach.x);
    float3 upper = inTriangle(p, far, nextFar, nextNear);
    if (upper.x > 0.0) {
      place = float2(mix(from, to, upper.y + upper.z), upper.z);
      break;
    }
    float3 lower = inTriangle(p, far, nextNear, near);
    if (lower.x > 0.0) {
      place = float2(mix(from, to, lower.y), lower.y + lower.z);
      break;
    }
    near = nextNear;
    far = nextFar;
  }
  if (place.x < -0.5) return half4(0.0);
  place = clamp(place, 0.0, 1.0);

  // It looks like the page on which it lay.
  float fromSpine = place.x * PAGE_WIDTH;
  half4 written = artwork.eval(nearEdge(fromSpine, 0.0) + (1.0 - place.y) * acrossPage(fromSpine));
  float3 paper = mix(float3(1.0, 0.97, 0.9), float3(written.rgb), smoothstep(0.5, 0.78, float(written.r)));
  float lean = PI * turn + (place.x - 0.5) * bend;
  float shade = 0.87 + 0.1 * abs(cos(lean)) - 0.07 * sin(PI * place.y) * sin(PI * turn);
  paper *= shade * (1.0 - 0.1 * smoothstep(0.68, 1.0, place.y));
  float2 rim = min(place, 1.0 - place);
  float presence = smoothstep(0.0, 0.06, rim.y) * smoothstep(0.0, 0.025, rim.x)
    * smoothstep(0.0, 0.045, turn) * (1.0 - smoothstep(0.955, 1.0, turn));
  return half4(half3(paper), 1.0) * half(presence * motion);
}
`;
