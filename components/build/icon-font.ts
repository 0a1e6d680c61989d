import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { mock } from 'node:test';
import { Font, Glyph, Path } from 'opentype.js';
import { firstGlyph, glyphs } from '../core/icons/glyphs.ts';

const unitsPerEm = 1024;
const scale = unitsPerEm / 24;
/** Glyphs stand on the line box as the drawings stand on their grid, so that a line height of 1 centres them. */
const descent = unitsPerEm / 8;

type Attributes = Record<string, string | undefined>;
/** What is used of the path tool, which brings no types. */
interface PathKit {
  NewPath(): Shape;
  FromSVGString(path: string | undefined): Shape;
  StrokeCap: { ROUND: object };
  StrokeJoin: { ROUND: object };
  PathOp: { UNION: object };
}
interface Shape {
  stroke(options: { width: number; cap: object; join: object }): void;
  op(other: Shape, operation: object): void;
  toSVGString(): string;
  delete(): void;
}

type Point = [x: number, y: number];
type Contour = Point[][];

/** The font `tw-icons`, made of the drawings in a folder: their strokes become outlines, since a font knows only those. */
export async function iconFont(folder: string): Promise<Buffer> {
  const require = createRequire(join(process.cwd(), 'package.json'));
  const wasmBinary = await readFile(require.resolve('pathkit-wasm/bin/pathkit.wasm'));
  const pathKit: PathKit = await require('pathkit-wasm/bin/pathkit.js')({ wasmBinary });

  const drawn = glyphs.map(async (name, index) => {
    const svg = await readFile(join(folder, `${name}.svg`), 'utf8');
    const path = new Path();
    for (const contour of oriented(contoursOf(outline(svg, pathKit)))) {
      const [start, ...curves] = contour;
      path.moveTo(...start[0]);
      for (const [control, end] of curves) {
        if (end) path.quadraticCurveTo(...control, ...end);
        else path.lineTo(...control);
      }
      path.close();
    }
    return new Glyph({ name, unicode: firstGlyph + index, advanceWidth: unitsPerEm, path });
  });
  const notdef = new Glyph({ name: '.notdef', advanceWidth: unitsPerEm, path: new Path() });
  const font = new Font({
    familyName: 'tw-icons',
    styleName: 'Regular',
    unitsPerEm,
    ascender: unitsPerEm - descent,
    descender: -descent,
    glyphs: [notdef, ...(await Promise.all(drawn))],
  });
  // The font notes when it was made: at a fixed time, so that an unchanged one stays the same file and in the cache.
  mock.timers.enable({ apis: ['Date'], now: 0 });
  const file = Buffer.from(font.toArrayBuffer());
  mock.timers.reset();
  return file;
}

/** The filled outline of a drawing in SVG's path language, made of lines and quadratic curves only. */
function outline(svg: string, pathKit: PathKit): string {
  const whole = pathKit.NewPath();
  const [root = '', ...shapes] = svg.match(/<(svg|path|circle|rect)\b[^>]*>/g) ?? [];
  for (const shape of shapes) {
    const attributes: Attributes = { ...attributesOf(root), ...attributesOf(shape) };
    const path = pathKit.FromSVGString(pathOf(shape, attributes));
    if (attributes['stroke'] !== 'none') {
      path.stroke({
        width: Number(attributes['stroke-width']),
        cap: pathKit.StrokeCap.ROUND,
        join: pathKit.StrokeJoin.ROUND,
      });
    }
    whole.op(path, pathKit.PathOp.UNION);
    path.delete();
  }
  const written = whole.toSVGString();
  whole.delete();
  return written;
}

/** A contour: its start, then the end of each line, or the control point and the end of each curve. */
function contoursOf(path: string): Contour[] {
  const contours: Contour[] = [];
  for (const [, verb, numbers = ''] of path.matchAll(/([MLQZ])([^MLQZ]*)/g)) {
    const values = (numbers.match(/-?[\d.]+(e-?\d+)?/g) ?? []).map(Number);
    const points = values.flatMap((x, i) =>
      i % 2 ? [] : [[x * scale, unitsPerEm - descent - (values[i + 1] ?? 0) * scale] as Point],
    );
    if (verb === 'M') contours.push([points]);
    else if (verb !== 'Z') contours.at(-1)?.push(points);
  }
  return contours;
}

/** Fonts tell a hole by its direction: whatever lies inside an odd number of other contours has to run the other way. */
function oriented(contours: Contour[]): Contour[] {
  const corners = contours.map((contour) => contour.map((curve) => curve.at(-1) as Point));
  return contours.map((contour, index) => {
    const [start] = corners[index] as [Point];
    const isHole = corners.filter((other, i) => i !== index && contains(other, start)).length % 2 === 1;
    return area(corners[index]) > 0 === isHole ? contour : reversed(contour);
  });
}

function reversed(contour: Contour): Contour {
  const points = contour.flat().reverse();
  const sizes = contour
    .slice(1)
    .map((curve) => curve.length)
    .reverse();
  let next = 1;
  return [points.slice(0, 1), ...sizes.map((size) => points.slice(next, (next += size)))];
}

function area(corners: Point[]): number {
  return corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);
}

function contains(corners: Point[], [x, y]: Point): boolean {
  return corners.reduce((inside, [x1, y1], i) => {
    const [x2, y2] = corners[(i + 1) % corners.length];
    const crosses = y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
    return crosses ? !inside : inside;
  }, false);
}

function attributesOf(tag: string): Attributes {
  return Object.fromEntries([...tag.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]));
}

function pathOf(shape: string, attributes: Attributes): string {
  if (shape.startsWith('<path')) return attributes['d'] ?? '';
  const value = (name: string) => Number(attributes[name] ?? 0);
  if (shape.startsWith('<circle')) {
    const r = value('r');
    return `M${value('cx') - r} ${value('cy')}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`;
  }
  const r = value('rx');
  const across = value('width') - 2 * r;
  const down = value('height') - 2 * r;
  const corner = (x: number, y: number) => `a${r} ${r} 0 0 1 ${x * r} ${y * r}`;
  return `M${value('x') + r} ${value('y')}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`;
}
