import { notFound } from "../../core/HttpError";
import { makePicture } from "./makePicture";
import { type Drawing, readAnimation, readDrawing } from "./readDrawing";
import { parsePicturePath, type Settings } from "./settings";

/** Gives the drawing, or the finished picture, for a name below the painter's folder. */
type Painter = (name: string) => Promise<Drawing | undefined> | Drawing | undefined;

/**
 * The image host. Each drawing in `backend/pictures` answers at its own path; what an area draws itself, it adds
 * for a folder of its own.
 */
export function createPictures() {
  const painters = new Map<string, Painter>();

  function draw(name: string) {
    for (let end = name.lastIndexOf("/"); end > 0; end = name.lastIndexOf("/", end - 1)) {
      const paint = painters.get(name.slice(0, end));
      if (paint) return paint(name.slice(end + 1));
    }
    return readDrawing(name);
  }

  return {
    add: (folder: string, paint: Painter) => void painters.set(folder, paint),
    /** "stories/winter-duke/square_w200.webp" */
    async find(path: string, settings: Settings = {}) {
      const { name, extension, width } = parsePicturePath(path);
      const isAnimation = extension === "json";
      const drawing = await (isAnimation ? readAnimation(name) : draw(name));
      if (!drawing) throw notFound("picture");
      if (isAnimation) return { type: "application/json", bytes: Buffer.from(drawing) };
      return makePicture(drawing, extension, { width, ...settings }).catch((error) => {
        // What people send may only look like a picture.
        throw Buffer.isBuffer(drawing) ? notFound("picture") : error;
      });
    },
  };
}

export type Pictures = ReturnType<typeof createPictures>;
