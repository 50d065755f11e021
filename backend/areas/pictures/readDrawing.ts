import { readFile } from "node:fs/promises";
import { join, sep } from "node:path";

/** SVG text, or the bytes of a finished picture. */
export type Drawing = string | Buffer;

const FOLDER = join("backend", "pictures");

async function read(name: string): Promise<string | undefined> {
  const file = join(FOLDER, name);
  if (!file.startsWith(FOLDER + sep)) return undefined;
  return readFile(file, "utf8").catch(() => undefined);
}

/** Reads an SVG of `backend/pictures` by names such as "avatars/cat". */
export const readDrawing = (name: string) => read(`${name}.svg`);

/** Reads a Lottie animation of the same folder. */
export const readAnimation = (name: string) => read(`${name}.json`);
