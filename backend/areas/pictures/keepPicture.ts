import { randomUUID } from "node:crypto";
import { mkdir, readFile, rename, writeFile } from "node:fs/promises";
import { join } from "node:path";

const FOLDER = ".backend/pictures";

/** Paints what hasn't been painted under this name before, by this backend or an earlier one. */
export async function keepPicture(name: string, paint: () => Promise<Buffer>): Promise<Buffer> {
  const file = join(FOLDER, name);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const picture = await paint();
  // Another backend may write the same picture: it appears whole or not at all.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true })
    .then(() => writeFile(draft, picture))
    .then(() => rename(draft, file))
    .catch((error) => console.warn("A picture can't be kept:", error.message));
  return picture;
}
