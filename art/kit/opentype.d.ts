// opentype.js ships no types; these are the few things we use.
declare module 'opentype.js' {
  export interface PathCommand {
    type: 'M' | 'L' | 'C' | 'Q' | 'Z';
    x?: number;
    y?: number;
    x1?: number;
    y1?: number;
    x2?: number;
    y2?: number;
  }
  export interface Glyph {
    advanceWidth: number;
    getPath(
      x: number,
      y: number,
      fontSize: number,
      options?: object,
      font?: Font,
    ): { commands: PathCommand[] };
  }
  export interface Font {
    unitsPerEm: number;
    charToGlyph(character: string): Glyph;
    charToGlyphIndex(character: string): number;
    getKerningValue(left: Glyph, right: Glyph): number;
  }
  export function parse(buffer: ArrayBuffer): Font;
  const opentype: {
    parse: typeof parse;
    Path: new () => object;
    Glyph: new (form: { name: string; unicode: number; advanceWidth: number; path: object }) => Glyph;
    Font: new (form: {
      familyName: string;
      styleName: string;
      unitsPerEm: number;
      ascender: number;
      descender: number;
      glyphs: Glyph[];
    }) => Font & { toArrayBuffer(): ArrayBuffer };
  };
  export default opentype;
}
