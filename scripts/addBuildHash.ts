import { createHash } from "node:crypto";
import { readdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** Folder of the bundled scripts. */
export const SCRIPTS_PATH = "/_expo/static/js/web/";

/** Adds a hash of the whole build to the scripts' path, so that browsers never mix two builds. */
export function addBuildHash(root: string) {
  const folder = join(root, SCRIPTS_PATH);
  const files = readdirSync(folder).map((name) => join(folder, name));
  const hash = createHash("sha256");
  for (const file of files) hash.update(readFileSync(file));
  const address = `${dirname(SCRIPTS_PATH)}/${hash.digest("hex").slice(0, 12)}/`;
  for (const file of [join(root, "index.html"), ...files]) {
    writeFileSync(file, readFileSync(file, "utf8").replaceAll(SCRIPTS_PATH, address));
  }
  renameSync(folder, join(root, address));
}
