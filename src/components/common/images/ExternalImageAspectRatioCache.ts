/*
 * Keeps width-to-height ratios by string key in one shared map in memory, and turns a ratio and a
 * display width into a rounded height. `set` stores the ratio of a key it meets for the first time
 * and answers with the size to draw, while `get` answers from the map alone.
 */
import { Dimensions } from "react-native";

/** Returns undefined for a size of 0, which some formats report. */
export function getAspectRatio(size?: { width?: number; height?: number } | null) {
  const { width = 0, height = 0 } = size ?? {};
  return width > 0 && height > 0 ? width / height : undefined;
}

type Size = { width: number; height: number };

const MAX_SIZE = 500;
const windowWidth = Dimensions.get("window").width;

/** Remembers the aspect ratios of loaded images, so that they get their final height at once next time. */
export class ExternalImageAspectRatioCache {
  private static instance: ExternalImageAspectRatioCache | undefined;
  private readonly ratios = new Map<string, number>();

  static getInstance(): ExternalImageAspectRatioCache {
    ExternalImageAspectRatioCache.instance ??= new ExternalImageAspectRatioCache();
    return ExternalImageAspectRatioCache.instance;
  }

  get size(): number {
    return this.ratios.size;
  }

  get(key: string, displayWidth?: number): Partial<Size> & { aspectRatio?: number } {
    const aspectRatio = this.ratios.get(key);
    // An unknown key gives the height 0 and the window's width as it was when the module loaded,
    // whatever `displayWidth` says.
    if (aspectRatio === undefined) return { height: 0, width: windowWidth };
    if (!displayWidth) return { aspectRatio };
    return { height: Math.round(displayWidth / aspectRatio), width: displayWidth };
  }

  set(key: string, size: Size, displayWidth: number) {
    const aspectRatio = getAspectRatio(size);
    // A key keeps its first ratio: with 2 stored, a later size of 1 × 1 at a width of 100 still
    // gives the height 50.
    if (!aspectRatio || this.ratios.has(key)) return this.get(key, displayWidth);
    if (this.ratios.size >= MAX_SIZE) {
      // A Map iterates in insertion order and `get` doesn't reinsert, so this is the key stored
      // longest ago, not the one unused for longest.
      const [oldest] = this.ratios.keys();
      if (oldest !== undefined) this.ratios.delete(oldest);
    }
    this.ratios.set(key, aspectRatio);
    return { aspectRatio, height: Math.round(displayWidth / aspectRatio), width: displayWidth };
  }

  clear() {
    this.ratios.clear();
  }
}
