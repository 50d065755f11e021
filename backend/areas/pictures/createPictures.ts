import { notFound } from "../../core/HttpError";
import { type Drawing, readAnimation, readDrawing } from "./drawings";
import { makePicture } from "./makePicture";
import { parsePicturePath, type Settings } from "./settings";

/** Creates a picture by its name in the folder. */
type PictureSource = (name: string) => Promise<Drawing | undefined> | Drawing | undefined;

/**
 * The image host. Serves the drawings in `backend/pictures` by path. Areas add sources for folders with generated
 * pictures.
 */
export function createPictures() {
  const sources = new Map<string, PictureSource>();

  function draw(name: string) {
    for (let end = name.lastIndexOf("/"); end > 0; end = name.lastIndexOf("/", end - 1)) {
      const paint = sources.get(name.slice(0, end));
      if (paint) return paint(name.slice(end + 1));
    }
    return readDrawing(name);
  }

  return {
    add: (folder: string, paint: PictureSource) => void sources.set(folder, paint),
    /** "stories/winter-duke/square_w200.webp" */
    async find(path: string, settings: Settings = {}) {
      const { name, extension, width } = parsePicturePath(path);
      const isAnimation = extension === "json";
      const drawing = await (isAnimation ? readAnimation(name) : draw(name));
      if (!drawing) throw notFound("picture");
      if (isAnimation) return { type: "application/json", bytes: Buffer.from(drawing) };
      return makePicture(drawing, extension, { width, ...settings }).catch((error) => {
        // Uploaded files can be invalid.
        throw Buffer.isBuffer(drawing) ? notFound("picture") : error;
      });
    },
  };
}

export type Pictures = ReturnType<typeof createPictures>;
