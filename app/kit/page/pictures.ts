// Loads and frees the pictures of a page. They are packed into sheets by screen; the engine
// gets each under its own key, at design size.
import Phaser from 'phaser';
import { fetchFile, fetchJson, learnNames, waitToRetry } from '../outside/fetch.ts';
import { builtNames, newestNames } from '../outside/release.ts';
import type { CuttingList, PictureFrame, PictureIndex, PictureSheet } from './picture-index.ts';

/**
 * A picture file that belongs to no sheet. It is cut into frames "0", "1" and so on, by the list `cutBy`,
 * or by the list in the file of that name.
 */
export interface LooseFile {
  key: string;
  file: string;
  cutBy: string | CuttingList;
}

/** A sheet of `pictures.json` by its name, or a loose file that is made into a sheet. */
export type Sheet = string | LooseFile;

const nameOf = (sheet: Sheet): string => (typeof sheet === 'string' ? sheet : sheet.key);

type Picture = ImageBitmap | HTMLImageElement;

/** Puts sheets into the engine's texture list, and takes them out when nothing shows them any more. */
export class Pictures {
  /** Names of the sheets that are in the texture list. */
  private readonly open = new Set<string>();
  /** The owners of each sheet, by the sheet's name: keys of states, or objects such as a panel. */
  private readonly owners = new Map<string, Set<unknown>>();
  /** Files on their way, so that none is fetched twice at once; `controller` can stop them. */
  private readonly coming = new Map<
    string,
    { picture: Promise<Picture | null>; controller: AbortController }
  >();
  /** How much of each file has come, from 0 to 1. */
  private readonly shares = new Map<string, number>();
  /** Called whenever more of a file has come. */
  private readonly watching = new Set<() => void>();
  private readonly lists = new Map<string, CuttingList | null>();

  constructor(
    private readonly textures: Phaser.Textures.TextureManager,
    private readonly folder: string,
    private readonly index: PictureIndex,
  ) {
    if (import.meta.env.DEV) nameBlanks(textures);
  }

  /** How many files still have to come before these sheets can be shown. */
  missing(sheets: readonly Sheet[]): number {
    return this.filesOf(sheets.filter((sheet) => !this.open.has(nameOf(sheet)))).length;
  }

  /** How much of these sheets has come, in percent. */
  percent(sheets: readonly Sheet[]): number {
    const files = this.filesOf(sheets);
    const here = files.reduce((sum, file) => sum + (this.shares.get(file) ?? 0), 0);
    return files.length === 0 ? 100 : Math.floor((here * 100) / files.length);
  }

  /**
   * Loads sheets for an owner, which keeps them until it calls `free` or the state is left.
   * `onProgress` is called whenever more has come. Returns false when the connection failed: what came
   * stays, and calling it again loads the rest.
   */
  async load(owner: unknown, sheets: readonly Sheet[], onProgress: () => void = () => {}): Promise<boolean> {
    this.watching.add(onProgress);
    const arrivals = await Promise.all(sheets.map((sheet) => this.loadSheet(owner, sheet)));
    this.watching.delete(onProgress);
    return arrivals.every(Boolean);
  }

  /** Like `load`, but tries until all sheets are here. Returns false if `isAwaited` no longer holds. */
  async loadWithRetry(
    owner: unknown,
    sheets: readonly Sheet[],
    isAwaited: () => boolean = () => true,
  ): Promise<boolean> {
    while (!(await this.load(owner, sheets))) {
      await waitToRetry();
      if (!isAwaited()) return false;
    }
    return isAwaited();
  }

  /** Stops all other downloads, because the player waits for these sheets. The others count as failed. */
  prioritize(sheets: readonly Sheet[]): void {
    const files = this.filesOf(sheets);
    for (const [file, { controller }] of this.coming) if (!files.includes(file)) controller.abort();
  }

  /** Takes an owner from these sheets, by default from all. A sheet without owners leaves the memory. */
  free(owner: unknown, sheets: readonly string[] = [...this.owners.keys()]): void {
    for (const name of sheets) {
      const owners = this.owners.get(name);
      if (owners?.delete(owner) && owners.size === 0) this.drop(name);
    }
  }

  /** Frees all sheets that this owner doesn't show, and makes it the only owner of the others. */
  keepOnly(owner: unknown): void {
    for (const [name, owners] of this.owners) {
      if (owners.has(owner)) this.owners.set(name, new Set([owner]));
      else this.drop(name);
    }
  }

  private drop(name: string): void {
    this.open.delete(name);
    this.owners.delete(name);
    const { pictures = {}, files = [] } = this.index[name] ?? {};
    const sources = files.flatMap((file) =>
      this.textures.exists(file) ? this.textures.get(file).source : [],
    );
    for (const key of Object.keys(pictures)) {
      if (!this.textures.exists(key)) continue;
      const texture = this.textures.get(key);
      // Removing a picture would destroy its sources, but those belong to the whole sheet.
      texture.source = texture.source.filter((source) => source && !sources.includes(source));
      for (const frame of Object.values(texture.frames as Record<string, Phaser.Textures.Frame>)) {
        frame.sourceIndex = texture.source.indexOf(frame.source);
        if (frame.sourceIndex < 0) texture.remove(frame.name);
      }
      if (texture.source.length === 0) this.textures.remove(key);
      // `firstFrame` is the default frame; it may just have been removed.
      else if (!texture.has(texture.firstFrame)) texture.firstFrame = texture.getFrameNames()[0] ?? '__BASE';
    }
    for (const file of files) {
      this.shares.delete(file);
      if (this.textures.exists(file)) this.textures.remove(file);
    }
  }

  private filesOf(sheets: readonly Sheet[]): string[] {
    return sheets.flatMap((sheet) =>
      typeof sheet === 'string' ? (this.index[sheet]?.files ?? []) : [sheet.file],
    );
  }

  private async loadSheet(owner: unknown, sheet: Sheet): Promise<boolean> {
    const name = nameOf(sheet);
    this.owners.set(name, (this.owners.get(name) ?? new Set()).add(owner));
    if (this.open.has(name)) return true;
    let images: (Picture | null)[];
    try {
      if (typeof sheet !== 'string') this.index[name] ??= await this.cut(sheet);
      const fetchAll = () => Promise.all(this.filesOf([sheet]).map((file) => this.fetch(file)));
      images = await fetchAll();
      if (images.includes(null) && (await this.replace(name))) images = await fetchAll();
    } catch {
      return false;
    }
    try {
      // Meanwhile the sheet may have been freed.
      if (this.owners.has(name)) this.show(name, images);
      return true;
    } catch (error) {
      console.error(error);
      return false;
    }
  }

  /** Puts the newest release's sheet in place of one that is gone: a player in a round can't open the page anew. */
  private async replace(name: string): Promise<boolean> {
    const names = await newestNames();
    const list = names[`${this.folder}pictures.json`];
    const sheet = list && (await fetchJson<PictureIndex>(list))?.[name];
    if (!sheet) return false;
    this.index[name] = sheet;
    for (const file of sheet.files) builtNames[this.folder + file] = names[this.folder + file]!;
    return true;
  }

  /** Gives the engine a sheet's files, each picture under its own key. */
  private show(name: string, images: readonly (Picture | null)[]): void {
    const sheet = this.index[name];
    if (!sheet || this.open.has(name)) return;
    this.open.add(name);
    const sources = images.map((image, i) => {
      const source = image && this.textures.addImage(sheet.files[i]!, image as HTMLImageElement)?.source[0];
      if (source) source.resolution = sheet.density;
      return source ?? null;
    });
    for (const [key, frames] of Object.entries(sheet.pictures)) {
      const drawn = frames.filter((frame) => sources[frame.file]);
      if (drawn.length > 0) {
        this.addFrames(key, sources as Phaser.Textures.TextureSource[], drawn, sheet.density);
      }
    }
  }

  private fetch(file: string): Promise<Picture | null> {
    const coming = this.coming.get(file);
    if (coming) return coming.picture;
    const onProgress = (share: number) => {
      this.shares.set(file, share);
      for (const tell of this.watching) tell();
    };
    const controller = new AbortController();
    const renderer = this.textures.game.renderer as Phaser.Renderer.WebGL.WebGLRenderer;
    const image = loadImage(this.folder + file, onProgress, controller, renderer.getMaxTextureSize());
    const picture = image.finally(() => this.coming.delete(file));
    this.coming.set(file, { picture, controller });
    return picture;
  }

  /** Makes a sheet of a loose file. If its list is gone, the game plays without the pictures. */
  private async cut({ key, file, cutBy }: LooseFile): Promise<PictureSheet> {
    const [list] = await Promise.all([
      typeof cutBy === 'string' ? this.list(cutBy) : cutBy,
      learnNames(`${this.folder}loose.json`),
    ]);
    const { density, boxes } = list ?? { density: 1, boxes: [] };
    const frames = boxes.map((box, i): PictureFrame => {
      const [, , width, height] = box;
      return { name: String(i), file: 0, box, offset: [0, 0], size: [width, height] };
    });
    return { density, files: [file], pictures: { [key]: frames } };
  }

  /** Reads a cutting list, and keeps it: many files share one. */
  private async list(file: string): Promise<CuttingList | null> {
    const list = this.lists.get(file) ?? (await fetchJson<CuttingList>(this.folder + file));
    this.lists.set(file, list);
    return list;
  }

  /** Adds frames to the picture `key`, which may have frames in several sheets, each for its own screen. */
  private addFrames(
    key: string,
    sources: Phaser.Textures.TextureSource[],
    frames: PictureFrame[],
    density: number,
  ): void {
    const list = this.textures.list as Record<string, Phaser.Textures.Texture>;
    const texture = list[key] ?? new Phaser.Textures.Texture(this.textures, key, []);
    list[key] = texture;
    const first = texture.source.length;
    texture.source = [...texture.source, ...sources];
    for (const { name, file, box, offset, size, stretch } of frames) {
      const frame = texture.add(name || '__BASE', first + file, ...box);
      if (!frame) continue;
      const design = (length: number) => length / density;
      const [, , width, height] = box;
      frame.setTrim(
        design(size[0]),
        design(size[1]),
        design(offset[0]),
        design(offset[1]),
        design(width),
        design(height),
      );
      frame.setCropUVs = cropDrawing;
      if (stretch) {
        const [left, top, middleWidth, middleHeight] = stretch;
        frame.setScale9(design(left), design(top), design(middleWidth), design(middleHeight));
      }
    }
  }
}

/** Replaces the engine's `setCropUVs`, which counts file pixels: here the crop is in design pixels. */
function cropDrawing(
  this: Phaser.Textures.Frame,
  crop: object,
  x: number,
  y: number,
  width: number,
  height: number,
): object {
  const { source, cutX, cutY } = this;
  // The crop without the drawing's empty margins.
  const [left, top] = [Math.max(x, this.x), Math.max(y, this.y)];
  const right = Math.max(left, Math.min(x + width, this.x + this.width));
  const bottom = Math.max(top, Math.min(y + height, this.y + this.height));
  const u = (at: number) => (cutX + (at - this.x) * source.resolution) / source.width;
  const v = (at: number) => 1 - (cutY + (at - this.y) * source.resolution) / source.height;
  return Object.assign(crop, {
    x: left,
    y: top,
    u0: u(left),
    u1: u(right),
    v0: v(top),
    v1: v(bottom),
    width: (right - left) * source.resolution,
    height: (bottom - top) * source.resolution,
  });
}

/** While we develop, the console warns of each picture that a screen shows but its sheets don't have. */
function nameBlanks(textures: Phaser.Textures.TextureManager): void {
  const { get } = textures;
  textures.get = (key) => {
    if (typeof key === 'string' && key && !textures.exists(key)) {
      console.warn(
        `${key} stays blank: no sheet that assets.ts names for this screen has it (new sheets need a new start)`,
      );
    }
    return get.call(textures, key);
  };
}

/** Fetches and decodes a picture. Returns null when it can't be read; fails when the connection does. */
async function loadImage(
  address: string,
  onProgress: (share: number) => void,
  controller: AbortController,
  longest: number,
): Promise<Picture | null> {
  const file = await fetchFile(address, onProgress, controller);
  onProgress(1);
  return file && decode(file, longest).catch(() => null);
}

/**
 * Decodes a picture away from the page's own thread, and already as the graphics card wants it (upside down,
 * colours times alpha), so that showing it costs next to nothing. Older phones decode it when it is shown.
 * A picture that is longer than the card takes comes in a smaller size.
 */
async function decode(file: Blob, longest: number): Promise<Picture> {
  const manner = { imageOrientation: 'flipY', premultiplyAlpha: 'premultiply' } as const;
  try {
    const picture = await createImageBitmap(file, manner);
    const { width, height } = picture;
    const share = longest / Math.max(width, height);
    if (share >= 1) return picture;
    const smaller = await createImageBitmap(file, { ...manner, resizeWidth: Math.floor(width * share) });
    // It keeps telling the full size, in whose pixels its frames are cut.
    return Object.defineProperties(smaller, { width: { value: width }, height: { value: height } });
  } catch {
    const image = new Image();
    image.src = URL.createObjectURL(file);
    await image.decode().finally(() => URL.revokeObjectURL(image.src));
    return image;
  }
}
