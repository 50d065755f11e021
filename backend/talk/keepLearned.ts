import { createHash, randomUUID } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";

const FOLDER = ".backend/learned";
const TALK = "backend/talk";

/** What was learned holds until a sentence or a line of code beside this one changes. */
function stampTalk(): Buffer {
  const stamp = createHash("sha256").update(String(new Date().getFullYear()));
  for (const name of readdirSync(TALK, { recursive: true, encoding: "utf8" }).sort()) {
    const file = join(TALK, name);
    if (statSync(file).isFile()) stamp.update(name).update(readFileSync(file));
  }
  return stamp.digest();
}

/** Fills the weights with what an earlier backend has learned under this name, or has them learned and keeps them. */
export function keepLearned(name: string, weights: Float32Array, study: () => void) {
  const file = join(FOLDER, name);
  const bytes = new Uint8Array(weights.buffer);
  const stamp = stampTalk();
  try {
    const kept = readFileSync(file);
    if (kept.length === stamp.length + bytes.length && stamp.equals(kept.subarray(0, stamp.length))) {
      bytes.set(kept.subarray(stamp.length));
      return;
    }
  } catch {
    // Nothing has been learned on this computer yet.
  }
  study();
  const draft = `${file}.${randomUUID()}`;
  try {
    mkdirSync(FOLDER, { recursive: true });
    writeFileSync(draft, Buffer.concat([stamp, bytes]));
    renameSync(draft, file);
  } catch (error) {
    console.warn("What was learned can't be kept:", error);
  }
}
