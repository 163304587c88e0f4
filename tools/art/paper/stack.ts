import { paintMatrix } from './colour.ts';
import { bounds, radians, round } from './geometry.ts';

/** A colour, at an even place or at a given share, with its opacity when it isn't full. */
export type Stop = string | readonly [colour: string, share: number, opacity?: number];

export interface SheetStyle {
  /** A colour or a gradient of this stack. */
  fill?: string;
  /** The height above the sheet below, in pixels: 3 a detail, 6 normal, 9 a large part, 14 a backdrop. */
  lift?: number;
  shadow?: number;
  shadowColour?: string;
  /** The cut edge that catches the light. */
  edge?: number;
  edgeColour?: string;
  edgeWidth?: number;
  /** The dark side of the cut edge. */
  underEdge?: number;
  /** Light that seeps in along the rim. */
  seep?: number;
  seepColour?: string;
  seepWidth?: number;
  /** Light that comes out from under the sheet: its colour, strength and reach. */
  leak?: string;
  leakStrength?: number;
  leakWidth?: number;
  /** The same outline larger, or smaller when negative, by so many pixels: the steps of one stack. */
  grow?: number;
  /** Markup drawn on the sheet and cut off at its outline. */
  art?: string;
  /** False for details that lie wholly on other sheets. */
  silhouette?: boolean;
}

interface GlowStyle {
  colour: string;
  strength?: number;
  blend?: 'screen' | 'normal';
}

interface StackStyle {
  /** A backdrop is opaque and fills its frame; anything else is cut out by its own silhouette. */
  backdrop?: boolean;
  grain?: number;
  shadowColour?: string;
  /** The one shadow under a cut-out picture. */
  halo?: { colour: string; opacity: number; blur: number; drop: number } | null;
}

/** Backdrops are drawn this far beyond their frame and cropped, so that no edge shows. */
const BLEED = 8;

const FOIL: Stop[] = [
  ['#C98920', 0],
  ['#EBAE32', 0.16],
  ['#FFD868', 0.4],
  ['#FFF8D8', 0.53],
  ['#FFD55A', 0.66],
  ['#E7A235', 0.88],
  ['#D0902A', 1],
];

/** Sheets of cut paper, lit from behind, collected from back to front. */
export class PaperStack {
  readonly width: number;
  readonly height: number;
  readonly backdrop: boolean;
  private readonly grain: number;
  private readonly shadowColour: string;
  private readonly halo: NonNullable<StackStyle['halo']> | null;
  private readonly definitions: string[] = [];
  private readonly body: string[] = [];
  private readonly silhouette: string[] = [];
  private readonly transforms: string[] = [];
  private clipDepth = 0;

  constructor(width: number, height: number, style: StackStyle = {}) {
    this.width = width;
    this.height = height;
    this.backdrop = style.backdrop ?? false;
    this.grain = style.grain ?? 0.15;
    this.shadowColour = style.shadowColour ?? '#2B0F55';
    this.halo =
      style.halo === undefined ? { colour: '#5B2A9A', opacity: 0.22, blur: 6, drop: 4 } : style.halo;
  }

  private define(markup: (id: string) => string): string {
    const id = `d${this.definitions.length}`;
    this.definitions.push(markup(id));
    return `url(#${id})`;
  }

  linear(x1: number, y1: number, x2: number, y2: number, stops: readonly Stop[], repeat = false): string {
    return this.define(
      (id) =>
        `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${round(x1)}" y1="${round(y1)}" x2="${round(x2)}" y2="${round(y2)}" spreadMethod="${repeat ? 'reflect' : 'pad'}">${stopMarkup(stops)}</linearGradient>`,
    );
  }

  radial(x: number, y: number, radius: number, stops: readonly Stop[]): string {
    return this.define(
      (id) =>
        `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${round(x)}" cy="${round(y)}" r="${round(radius)}">${stopMarkup(stops)}</radialGradient>`,
    );
  }

  /** Gold foil: a hard, repeating sheen, so that long lines shimmer. */
  foil(x = 0, y = 0, period = 150): string {
    const angle = radians(38);
    return this.linear(x, y, x + period * Math.cos(angle), y + period * Math.sin(angle), FOIL, true);
  }

  private clip(path: string): string {
    return this.define((id) => `<clipPath id="${id}"><path d="${path}" clip-rule="evenodd"/></clipPath>`);
  }

  raw(markup: string): this {
    this.body.push(markup);
    return this;
  }

  /** Draws in a moved, turned or scaled space. */
  group(transform: string, draw: () => void): this {
    this.transforms.push(transform);
    this.body.push(`<g transform="${transform}">`);
    draw();
    this.body.push('</g>');
    this.transforms.pop();
    return this;
  }

  /** Cuts a part of the picture off along an outline. */
  crop(path: string, draw: () => void): this {
    const open = `<g clip-path="${this.clip(path)}">`;
    this.body.push(open);
    this.silhouette.push(open);
    draw();
    this.body.push('</g>');
    this.silhouette.push('</g>');
    return this;
  }

  /** Draws on a sheet that is there already, and only inside an outline. */
  within(path: string, draw: () => void): this {
    this.body.push(`<g clip-path="${this.clip(path)}">`);
    this.clipDepth++;
    draw();
    this.clipDepth--;
    this.body.push('</g>');
    return this;
  }

  /** One sheet of paper. */
  sheet(path: string, style: SheetStyle = {}): this {
    this.body.push(this.sheetMarkup(path, style));
    if (style.silhouette !== false) this.addToSilhouette(path, Math.max(0, style.grow ?? 0));
    return this;
  }

  private addToSilhouette(path: string, grow: number): void {
    if (this.clipDepth > 0) return;
    const outline = grow ? ` stroke="#fff" stroke-width="${round(2 * grow)}" stroke-linejoin="round"` : '';
    const transform = this.transforms.length ? ` transform="${this.transforms.join(' ')}"` : '';
    this.silhouette.push(`<path d="${path}" fill-rule="evenodd"${outline}${transform}/>`);
  }

  /** A sheet as markup, to be the art of another sheet. */
  sheetMarkup(path: string, style: SheetStyle = {}): string {
    const filter = this.sheetFilter(path, style);
    const art = style.art ? `<g clip-path="${this.clip(path)}">${style.art}</g>` : '';
    return `<g filter="${filter}">${this.shapeMarkup(path, style)}${art}</g>`;
  }

  private shapeMarkup(path: string, { fill = '#FFFFFF', grow = 0 }: SheetStyle): string {
    if (grow === 0) return `<path d="${path}" fill="${fill}" fill-rule="evenodd"/>`;
    const stroke = `stroke-width="${round(2 * Math.abs(grow))}" stroke-linejoin="round"`;
    if (grow > 0) return `<path d="${path}" fill="${fill}" stroke="${fill}" ${stroke}/>`;
    const { left, top, right, bottom } = bounds(path);
    const mask = this.define(
      (id) =>
        `<mask id="${id}" maskUnits="userSpaceOnUse" x="${round(left - 2)}" y="${round(top - 2)}" width="${round(right - left + 4)}" height="${round(bottom - top + 4)}"><path d="${path}" fill="#fff" stroke="#000" ${stroke}/></mask>`,
    );
    return `<path d="${path}" fill="${fill}" mask="${mask}"/>`;
  }

  private sheetFilter(path: string, style: SheetStyle): string {
    const { lift = 6, shadow = 0.34, shadowColour = this.shadowColour, grow = 0 } = style;
    const { edge = 0.75, edgeColour = '#FFFFFF', edgeWidth = 1.5, underEdge = 0.16 } = style;
    const { seep = 0.35, seepColour = '#FFFFFF', seepWidth = 9 } = style;
    const { leak, leakStrength = 0.6, leakWidth = 16 } = style;
    const layers: string[] = [];
    let steps = '';
    const add = (layer: string, markup: string): void => {
      steps += markup;
      layers.push(layer);
    };
    const paint = (colour: string, opacity: number, result: string): string =>
      `<feColorMatrix values="${paintMatrix(colour, round(opacity))}" result="${result}"/>`;

    if (leak) {
      add(
        'leak',
        `<feGaussianBlur in="SourceAlpha" stdDeviation="${leakWidth}"/>${paint(leak, leakStrength, 'leak')}`,
      );
    }
    if (lift) {
      add(
        'soft',
        `<feGaussianBlur in="SourceAlpha" stdDeviation="${round(lift * 1.05)}"/><feOffset dx="${round(lift * 0.22)}" dy="${round(lift * 0.95)}"/>${paint(shadowColour, shadow, 'soft')}`,
      );
      add(
        'contact',
        `<feGaussianBlur in="SourceAlpha" stdDeviation="${round(0.6 + lift * 0.16)}"/><feOffset dy="${round(lift * 0.22)}"/>${paint(shadowColour, shadow * 0.8, 'contact')}`,
      );
    }
    layers.push('SourceGraphic');
    if (seep) {
      add(
        'seep',
        `<feColorMatrix in="SourceAlpha" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 -1 1"/><feGaussianBlur stdDeviation="${seepWidth}"/>${paint(seepColour, seep * 1.7, 'light')}<feComposite in="light" operator="in" in2="SourceAlpha" result="seep"/>`,
      );
    }
    const rim = (name: string, x: number, y: number, colour: string, opacity: number): void =>
      add(
        name,
        `<feOffset in="SourceAlpha" dx="${round(x)}" dy="${round(y)}" result="moved"/><feComposite in="SourceAlpha" in2="moved" operator="out"/>${paint(colour, opacity, name)}`,
      );
    if (underEdge) rim('under', -edgeWidth * 0.5, -edgeWidth * 1.1, shadowColour, underEdge);
    if (edge) rim('edge', edgeWidth * 0.55, edgeWidth, edgeColour, edge);

    const margin = Math.max(0, grow) + Math.max(lift * 4, leak ? leakWidth * 3 : 0, 6) + 4;
    return this.filter(path, margin, `${steps}${merge(layers)}`);
  }

  private filter(path: string, margin: number, steps: string): string {
    const { left, top, right, bottom } = bounds(path);
    return this.define(
      (id) =>
        `<filter id="${id}" filterUnits="userSpaceOnUse" x="${round(left - margin)}" y="${round(top - margin)}" width="${round(right - left + 2 * margin)}" height="${round(bottom - top + 2 * margin)}" color-interpolation-filters="sRGB">${steps}</filter>`,
    );
  }

  /** A line of foil pressed into the paper, or a shape when it has no width. */
  press(
    path: string,
    {
      width = 0,
      fill = this.foil(),
      dent = 0.35,
      silhouette = false,
    }: { width?: number; fill?: string; dent?: number; silhouette?: boolean } = {},
  ): this {
    const paint = (colour: string): string =>
      width
        ? `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`
        : `fill="${colour}"`;
    this.body.push(
      `<path d="${path}" ${paint('#5B2A08')} opacity="${dent}" transform="translate(0.5 1.2)"/><path d="${path}" ${paint(fill)}/>`,
    );
    if (silhouette) {
      const transform = this.transforms.length ? ` transform="${this.transforms.join(' ')}"` : '';
      this.silhouette.push(
        width
          ? `<path d="${path}" style="fill:none" stroke="#fff" stroke-width="${width + 1}" stroke-linecap="round"${transform}/>`
          : `<path d="${path}"${transform}/>`,
      );
    }
    return this;
  }

  /** A hole through the sheet: the lamp behind shows. */
  hole(path: string, halo = 7): this {
    const { top, bottom } = bounds(path);
    const filter = this.filter(
      path,
      halo * 3 + 4,
      `<feGaussianBlur in="SourceAlpha" stdDeviation="${halo}"/><feColorMatrix values="${paintMatrix('#FFB86B', 0.75)}" result="halo"/>` +
        `<feOffset in="SourceAlpha" dx="0.9" dy="1.8" result="moved"/><feComposite in="SourceAlpha" in2="moved" operator="out"/><feGaussianBlur stdDeviation="0.6"/><feColorMatrix values="${paintMatrix('#7A2E12', 0.5)}"/><feComposite in2="SourceAlpha" operator="in" result="depth"/>` +
        merge(['halo', 'SourceGraphic', 'depth']),
    );
    const fill = this.linear(0, top, 0, bottom, ['#FFFBEA', '#FFD27A']);
    return this.raw(`<path d="${path}" fill="${fill}" filter="${filter}"/>`);
  }

  /** Light between the sheets. */
  glow(x: number, y: number, radius: number, { colour, strength = 0.6, blend = 'screen' }: GlowStyle): this {
    const light = this.radial(x, y, radius, [
      [colour, 0, strength],
      [colour, 0.35, strength * 0.55],
      [colour, 0.7, strength * 0.14],
      [colour, 1, 0],
    ]);
    return this.raw(
      `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${light}" style="mix-blend-mode:${blend}"/>`,
    );
  }

  /** The whole picture. A backdrop is BLEED pixels larger on every side. */
  svg(): string {
    const bleed = this.bleed;
    const [width, height] = [this.width + 2 * bleed, this.height + 2 * bleed];
    const frame = `filterUnits="userSpaceOnUse" x="${-bleed}" y="${-bleed}" width="${width}" height="${height}" color-interpolation-filters="sRGB"`;
    const definitions = [...this.definitions];
    let picture = this.body.join('');
    let under = '';
    if (!this.backdrop) {
      const silhouette = this.silhouette.join('');
      definitions.push(
        `<mask id="silhouette" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"><g fill="#fff" stroke="#fff" stroke-width="0.7">${silhouette}</g></mask>`,
      );
      picture = `<g mask="url(#silhouette)">${picture}</g>`;
      if (this.halo) {
        const { colour, opacity, blur, drop } = this.halo;
        definitions.push(
          `<filter id="halo" ${frame}><feGaussianBlur stdDeviation="${blur}"/><feOffset dy="${drop}"/><feColorMatrix values="${paintMatrix(colour, opacity)}"/></filter>`,
        );
        under = `<g filter="url(#halo)">${silhouette}</g>`;
      }
    }
    if (this.grain) {
      definitions.push(`<filter id="grain" ${frame}>${grainSteps(this.grain)}</filter>`);
      picture = `<g filter="url(#grain)">${picture}</g>`;
    }
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${-bleed} ${-bleed} ${width} ${height}"><defs>${definitions.join('')}</defs>${under}${picture}</svg>`;
  }

  get bleed(): number {
    return this.backdrop ? BLEED : 0;
  }
}

const stopMarkup = (stops: readonly Stop[]): string =>
  stops
    .map((stop, index) => {
      const [colour, share, opacity] =
        typeof stop === 'string' ? ([stop, index / (stops.length - 1)] as const) : stop;
      return `<stop offset="${round(share)}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`;
    })
    .join('');

const merge = (layers: readonly string[]): string =>
  `<feMerge>${layers.map((layer) => `<feMergeNode in="${layer}"/>`).join('')}</feMerge>`;

/** Embossed fibre, even around middle grey and multiplied in; the outline stays as it was. */
const grainSteps = (strength: number): string =>
  '<feTurbulence type="fractalNoise" baseFrequency="0.8 0.55" numOctaves="3" seed="7" result="noise"/>' +
  '<feDiffuseLighting in="noise" surfaceScale="1.6" diffuseConstant="0.88" lighting-color="#fff"><feDistantLight azimuth="240" elevation="58"/></feDiffuseLighting>' +
  '<feGaussianBlur stdDeviation="0.35" result="fibre"/>' +
  `<feComposite in="SourceGraphic" in2="fibre" operator="arithmetic" k1="${strength}" k2="${round(1 - strength * 0.73)}" k3="0" k4="0" result="paper"/><feComposite in="paper" in2="SourceAlpha" operator="in"/>`;
