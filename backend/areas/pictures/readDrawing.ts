import { readFile } from "node:fs/promises";
import { join, sep } from "node:path";

/** An SVG text, or a finished picture's bytes. */
export type Drawing = string | Buffer;

const FOLDER = join("backend", "pictures");

async function read(name: string): Promise<string | undefined> {
  const file = join(FOLDER, name);
  if (!file.startsWith(FOLDER + sep)) return undefined;
  return readFile(file, "utf8").catch(() => undefined);
}

/** The drawing "avatars/cat" of `backend/pictures`, if there is one. */
export const readDrawing = (name: string) => read(`${name}.svg`);

/** An animation of the same folder, for the app's own player. */
export const readAnimation = (name: string) => read(`${name}.json`);
