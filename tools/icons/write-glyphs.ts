// Writes the glyphs that the app draws, one file each, so that a page loads only its own.
// Add a name of the icon set "ionicons" to the list and run: npx tsx tools/icons/write-glyphs.ts
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const NAMES = [
  'add',
  'add-circle-outline',
  'alarm-outline',
  'alert-circle',
  'arrow-back',
  'arrow-forward',
  'arrow-up',
  'attach',
  'balloon-outline',
  'ban-outline',
  'briefcase-outline',
  'business-outline',
  'call',
  'call-outline',
  'camera',
  'camera-reverse',
  'card-outline',
  'cash-outline',
  'chatbox-ellipses',
  'chatbubble-ellipses-outline',
  'checkbox',
  'checkmark',
  'checkmark-circle',
  'chevron-down',
  'chevron-forward',
  'chevron-up',
  'close',
  'close-circle',
  'cloud-offline-outline',
  'cloud-upload-outline',
  'color-palette-outline',
  'contract-outline',
  'contrast',
  'copy-outline',
  'create-outline',
  'diamond-outline',
  'document-text-outline',
  'download-outline',
  'earth-outline',
  'ellipsis-horizontal',
  'ellipsis-horizontal-circle-outline',
  'eye-outline',
  'female',
  'flag-outline',
  'flame',
  'flash',
  'gift',
  'globe-outline',
  'happy-outline',
  'headset-outline',
  'heart',
  'heart-outline',
  'help-circle-outline',
  'home-outline',
  'hourglass-outline',
  'id-card-outline',
  'information-circle-outline',
  'language-outline',
  'lock-closed',
  'log-out-outline',
  'logo-alipay',
  'logo-apple',
  'logo-google-playstore',
  'logo-instagram',
  'logo-tiktok',
  'logo-wechat',
  'male',
  'medal-outline',
  'mic',
  'power',
  'planet-outline',
  'image-outline',
  'mic-off',
  'notifications',
  'notifications-off-outline',
  'notifications-outline',
  'pause-outline',
  'pencil',
  'people-circle-outline',
  'people-outline',
  'person',
  'person-add-outline',
  'person-circle',
  'person-circle-outline',
  'person-outline',
  'phone-portrait-outline',
  'play-outline',
  'pricetag-outline',
  'receipt-outline',
  'refresh',
  'restaurant-outline',
  'ribbon',
  'ribbon-outline',
  'rocket',
  'scan-outline',
  'search',
  'settings-outline',
  'share-social-outline',
  'shield-checkmark',
  'shield-checkmark-outline',
  'sparkles',
  'sparkles-outline',
  'square-outline',
  'star',
  'star-half',
  'star-outline',
  'stop-circle',
  'swap-horizontal-outline',
  'thunderstorm-outline',
  'ticket',
  'ticket-outline',
  'time-outline',
  'trash-outline',
  'trending-down-outline',
  'videocam',
  'videocam-outline',
  'wallet-outline',
  'cafe',
  'chatbubbles',
  'color-wand',
  'exit-outline',
  'eye',
  'eye-off',
  'happy',
  'heart-circle',
  'leaf',
  'musical-notes',
  'options',
  'pause',
  'people',
  'person-add',
  'person-remove',
  'play',
  'prism',
  'radio',
  'rose',
  'sunny',
  'trash',
  'volume-high',
  'volume-low',
  'volume-medium',
  'water',
];

const root = path.join(import.meta.dirname, '../..');
const target = path.join(root, 'src/ui/glyphs');

const camelCase = (name: string) => name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

const attribute = (element: string, name: string) => element.match(new RegExp(` ${name}="([^"]*)"`))?.[1];

const numbers = (element: string, ...names: string[]) =>
  names.map((name) => Number(attribute(element, name) ?? 0));

function outline(element: string): string {
  const tag = element.match(/^<(\w+)/)?.[1];
  if (tag === 'path') return attribute(element, 'd') ?? '';
  if (tag === 'polyline') return `M${attribute(element, 'points')}`;
  if (tag === 'line') {
    const [x1, y1, x2, y2] = numbers(element, 'x1', 'y1', 'x2', 'y2');
    return `M${x1} ${y1}L${x2} ${y2}`;
  }
  if (tag === 'circle' || tag === 'ellipse') {
    const [cx = 0, cy, r, radiusX, radiusY] = numbers(element, 'cx', 'cy', 'r', 'rx', 'ry');
    const rx = r || radiusX || 0;
    const ry = r || radiusY || 0;
    return `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
  }
  if (tag === 'rect') {
    const [x = 0, y = 0, width = 0, height = 0, rx = 0] = numbers(element, 'x', 'y', 'width', 'height', 'rx');
    const corner = (dx: number, dy: number) => `a${rx} ${rx} 0 0 1 ${dx} ${dy}`;
    return `M${x + rx} ${y}h${width - 2 * rx}${corner(rx, rx)}v${height - 2 * rx}${corner(-rx, rx)}h${2 * rx - width}${corner(-rx, -rx)}v${2 * rx - height}${corner(rx, -rx)}z`;
  }
  throw new Error(`No outline for <${tag}>`);
}

function glyph(name: string) {
  const svg = readFileSync(path.join(root, `node_modules/ionicons/dist/svg/${name}.svg`), 'utf8');
  const shapes = [...svg.matchAll(/<(?:path|circle|ellipse|rect|line|polyline) [^>]*>/g)].map(
    ([element]) => ({
      d: outline(element),
      stroke: Number.parseInt(attribute(element, 'stroke-width') ?? '0', 10) || undefined,
      filled: attribute(element, 'fill') !== 'none',
    }),
  );
  return `export const ${camelCase(name)} = ${JSON.stringify(shapes)};\n`;
}

mkdirSync(target, { recursive: true });
for (const file of readdirSync(target)) {
  if (!NAMES.includes(path.parse(file).name)) rmSync(path.join(target, file));
}
for (const name of NAMES) writeFileSync(path.join(target, `${name}.ts`), glyph(name));
execFileSync(path.join(root, 'node_modules/.bin/biome'), ['format', '--write', target], { stdio: 'ignore' });
console.log(`${NAMES.length} glyphs written to src/ui/glyphs`);
