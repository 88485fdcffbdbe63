import { existsSync, readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { inProject } from '../files.ts';
import { pictureSize as sizeOf } from '../generate.ts';

/** A picture, a clip of further items, another scene's items or SVG text, and how it lies in what holds it. */
export interface Item {
  /** The clip's class, and after a colon the frame on which it stands; for the reader only. */
  name?: string;
  /** A picture of art/pictures/: its top left corner goes to x, y. */
  pic?: string;
  /** Front to back. */
  items?: readonly Item[];
  /** The name of a file in art/scenes/. */
  scene?: string;
  raw?: string;
  x?: number;
  y?: number;
  /** Scale; sx and sy if it differs. */
  s?: number;
  sx?: number;
  sy?: number;
  rot?: number;
  /** The turn of the vertical direction, and of the horizontal one. */
  skx?: number;
  sky?: number;
  /** The point that goes to x, y. */
  regx?: number;
  regy?: number;
  alpha?: number;
  /** A mask: path data in the item's own units. */
  clip?: string;
  /** Brightness, 0 to 1. */
  dark?: number;
  /** In the item's own units. */
  blur?: number;
}

export interface Scene {
  view: readonly [x: number, y: number, width: number, height: number];
  bg?: string;
  /** Front to back. */
  items: readonly Item[];
}

const inArt = (file: string) => inProject(`art/${file}`);
const read = (file: string) => readFileSync(inArt(file), 'utf8');
let count = 0;

function matrix({ x = 0, y = 0, s = 1, sx = s, sy = s, rot = 0, skx = 0, sky = 0, regx = 0, regy = 0 }: Item) {
  const [turn, down, across] = [rot, skx, sky].map((degrees) => (degrees * Math.PI) / 180);
  const skew = [Math.cos(across), Math.sin(across), -Math.sin(down), Math.cos(down)];
  const own = [Math.cos(turn) * sx, Math.sin(turn) * sx, -Math.sin(turn) * sy, Math.cos(turn) * sy];
  const m = [
    skew[0] * own[0] + skew[2] * own[1],
    skew[1] * own[0] + skew[3] * own[1],
    skew[0] * own[2] + skew[2] * own[3],
    skew[1] * own[2] + skew[3] * own[3],
  ];
  return [...m, x - m[0] * regx - m[2] * regy, y - m[1] * regx - m[3] * regy]
    .map((value) => +value.toFixed(5))
    .join(' ');
}

export const pictureSize = (id: string) => sizeOf(read(`pictures/${id}.svg`));

function picture(id: string) {
  if (!existsSync(inArt(`pictures/${id}.svg`))) {
    console.warn(`There is no picture ${id}`);
    return '';
  }
  const [width, height] = pictureSize(id);
  // A picture may appear many times, so its inner identifiers are made unique.
  const own = `p${count++}_`;
  const inner = read(`pictures/${id}.svg`)
    .replace(/^[\s\S]*?<svg[^>]*>/, '')
    .replace(/<\/svg>\s*$/, '')
    .replace(/\bid="([^"]+)"/g, `id="${own}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${own}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${own}$1"`);
  return `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inner}</svg>`;
}

function effect({ dark, blur }: Item) {
  if (dark !== undefined) {
    return `<feColorMatrix values="${dark} 0 0 0 0 0 ${dark} 0 0 0 0 0 ${dark} 0 0 0 0 0 1 0"/>`;
  }
  return blur === undefined ? '' : `<feGaussianBlur stdDeviation="${blur}"/>`;
}

function drawItem(item: Item): string {
  const id = `c${count++}`;
  const { raw, pic, scene, items = [], clip, alpha } = item;
  const inner = raw ?? (pic ? picture(pic) : draw(scene ? readScene(`scenes/${scene}`).items : items));
  const filter = effect(item);
  const looks = [
    clip && ` clip-path="url(#${id})"`,
    filter && ` filter="url(#${id}f)"`,
    alpha !== undefined && ` opacity="${alpha}"`,
  ];
  return [
    clip && `<clipPath id="${id}"><path d="${clip}"/></clipPath>`,
    filter && `<filter id="${id}f" color-interpolation-filters="sRGB">${filter}</filter>`,
    `<g transform="matrix(${matrix(item)})"${looks.filter(Boolean).join('')}>${inner}</g>`,
  ]
    .filter(Boolean)
    .join('');
}

/** SVG text of items that are listed front to back. */
export const draw = (items: readonly Item[]): string => items.toReversed().map(drawItem).join('');

export const readScene = (file: string): Scene => JSON.parse(read(file));

/** A PNG of a part of some SVG text, on a ground of one colour. */
export function render(svg: string, [x, y, width, height]: Scene['view'], zoom = 1, background = '#dfeee0') {
  const page = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
    width="${width * zoom}" height="${height * zoom}" viewBox="${x} ${y} ${width} ${height}">
    <style>${read('palette.css')}</style>
    <rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${background}"/>${svg}</svg>`;
  return new Resvg(page, { font: { loadSystemFonts: true } }).render().asPng();
}
