import { createHash } from "node:crypto";
import { readdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** Where the bundler puts the app's scripts. */
export const SCRIPTS = "/_expo/static/js/web/";

/** A file's name tells its own content only; browsers must not mix the files of two builds. */
export function nameBuild(root: string) {
  const folder = join(root, SCRIPTS);
  const files = readdirSync(folder).map((name) => join(folder, name));
  const hash = createHash("sha256");
  for (const file of files) hash.update(readFileSync(file));
  const address = `${dirname(SCRIPTS)}/${hash.digest("hex").slice(0, 12)}/`;
  for (const file of [join(root, "index.html"), ...files]) {
    writeFileSync(file, readFileSync(file, "utf8").replaceAll(SCRIPTS, address));
  }
  renameSync(folder, join(root, address));
}
