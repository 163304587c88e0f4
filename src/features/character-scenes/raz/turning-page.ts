// A page of the open book rises, bends and lies down on the other side. It needs the host's `artwork`, `motion` and
// `pageProgress`. Places are pixels of the character's picture.
export const TURNING_PAGE = `
const float PI = 3.14159265;
const float2 SPINE = float2(846.0, 449.0);
const float2 PAGE_DEPTH = float2(-6.0, 15.0);
const int PAGE_PARTS = 12;

float2 pageEdge(float along, float angle, float bend, float size) {
  float2 reach = bend < 0.001
    ? along * float2(cos(angle), sin(angle))
    : float2(sin(angle + bend * along) - sin(angle), cos(angle) - cos(angle + bend * along)) / bend;
  reach *= size;
  return SPINE + float2(reach.x, -0.374 * abs(reach.x) - 0.2 * reach.y);
}

float cross2(float2 a, float2 b) {
  return a.x * b.y - a.y * b.x;
}

// Shares of the triangle's second and third corner at p; the first number tells whether p lies in it.
float3 inTriangle(float2 p, float2 a, float2 b, float2 c) {
  float area = cross2(b - a, c - a);
  if (abs(area) < 0.01) return float3(0.0);
  float second = cross2(p - a, c - a) / area;
  float third = cross2(b - a, p - a) / area;
  float isInside = min(min(second, third), 1.0 - second - third) >= -0.0001 ? 1.0 : 0.0;
  return float3(isInside, second, third);
}

half4 turningPage(float2 p, half4 colour) {
  if (pageProgress <= 0.0 || pageProgress >= 1.0 || p.x < 665.0 || p.y < 365.0 || p.y > 482.0) return colour;
  float t = pageProgress;
  float turn = t * t * t * (6.0 * t * t - 15.0 * t + 10.0);
  float bend = 0.72 * sin(PI * turn);
  float angle = PI * turn - bend / 2.0;
  float size = 131.0 + 8.0 * turn;

  // Along the page from its spine, and across it.
  float2 place = float2(-1.0);
  float2 near = SPINE;
  for (int part = 0; part < PAGE_PARTS; part++) {
    float from = float(part) / float(PAGE_PARTS);
    float to = float(part + 1) / float(PAGE_PARTS);
    float2 far = pageEdge(to, angle, bend, size);
    float3 upper = inTriangle(p, near, far, far + PAGE_DEPTH);
    float3 lower = inTriangle(p, near, far + PAGE_DEPTH, near + PAGE_DEPTH);
    if (upper.x > 0.0) {
      place = float2(mix(from, to, upper.y + upper.z), upper.z);
      break;
    }
    if (lower.x > 0.0) {
      place = float2(mix(from, to, lower.y), lower.y + lower.z);
      break;
    }
    near = far;
  }
  if (place.x < -0.5) return colour;
  place = clamp(place, 0.0, 1.0);

  half4 written = artwork.eval(float2(846.0, 451.0) + place.x * float2(128.0, -49.0) + place.y * float2(-4.0, 10.0));
  float3 paper = mix(float3(0.93, 0.82, 0.57), float3(written.rgb), smoothstep(0.5, 0.78, float(written.r)));
  float lean = PI * turn + (place.x - 0.5) * bend;
  float shade = 0.87 + 0.1 * abs(cos(lean)) - 0.07 * sin(PI * place.y) * sin(PI * turn);
  paper *= shade * (1.0 - 0.1 * smoothstep(0.68, 1.0, place.y));
  float2 rim = min(place, 1.0 - place);
  float presence = smoothstep(0.0, 0.06, rim.y) * smoothstep(0.0, 0.025, rim.x)
    * smoothstep(0.0, 0.045, turn) * (1.0 - smoothstep(0.955, 1.0, turn));
  return mix(colour, half4(half3(paper), 1.0), half(presence * motion));
}
`;
