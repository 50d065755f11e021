import { randomUUID } from "node:crypto";
import { mkdir, readFile, rename, writeFile } from "node:fs/promises";
import { join } from "node:path";

const FOLDER = ".backend/pictures";

/** Returns a picture from the file cache, or creates it. */
export async function keepPicture(name: string, paint: () => Promise<Buffer>): Promise<Buffer> {
  const file = join(FOLDER, name);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const picture = await paint();
  // Rename atomically, since another backend may write the same file.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true })
    .then(() => writeFile(draft, picture))
    .then(() => rename(draft, file))
    .catch((error) => console.warn("A picture can't be kept:", error.message));
  return picture;
}
