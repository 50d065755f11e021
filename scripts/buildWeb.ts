/*
 * Builds the web app into `dist/web`, unless the stamp file shows that nothing has changed. After
 * the export, the steps work on the same folder in turn: they move shared modules, optimize the
 * startup, put a hash into the scripts' path and add compressed copies. The stamp written at the
 * end lets the next run decide whether to build.
 */
import { readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { brotliCompressSync, constants, gzipSync } from "node:zlib";
import { addBuildHash } from "./addBuildHash";
import { makeFonts } from "./makeFonts";
import { moveSharedModules } from "./moveSharedModules";
import { optimizeStartup } from "./optimizeStartup";
import { expoEnv, run } from "./run";

export const WEB_ROOT = "dist/web";
const STAMP_FILE = "dist/web.built";
const SOURCES = [
  "src",
  "public/index.html",
  "index.ts",
  "app.json",
  "babel.config.js",
  "metro.config.js",
  "package-lock.json",
  "scripts",
];
/** Level 10 compresses 6 % better but takes five times as long, so it is only used for the main bundle. */
const getBrotliLevel = (file: string) => (file.includes("/index-") ? 10 : 9);
const COMPRESSIBLE = /\.(js|css|html|svg|json|ttf)$/;

function listFiles(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap((name) => listFiles(join(path, name)));
}

/** `EXPO_PUBLIC_` variables are compiled into the app. */
const getPublicSettings = () =>
  JSON.stringify(
    Object.entries(process.env)
      .filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
      .sort(),
  );

function isUpToDate(): boolean {
  try {
    const builtAt = statSync(STAMP_FILE).mtimeMs;
    // Changed settings leave no newer file behind, so they are compared by content.
    if (readFileSync(STAMP_FILE, "utf8") !== getPublicSettings()) return false;
    return SOURCES.flatMap(listFiles).every((file) => statSync(file).mtimeMs < builtAt);
  } catch {
    // A missing stamp, as before the first build, also leads here and causes a build.
    return false;
  }
}

/** Adds compressed copies of all text files. */
export function compress(folder: string) {
  for (const file of listFiles(folder).filter((file) => COMPRESSIBLE.test(file))) {
    const content = readFileSync(file);
    writeFileSync(`${file}.gz`, gzipSync(content, { level: 9 }));
    const params = { [constants.BROTLI_PARAM_QUALITY]: getBrotliLevel(file) };
    writeFileSync(`${file}.br`, brotliCompressSync(content, { params }));
  }
}

/** Builds the web app unless its sources are unchanged. */
export async function buildWeb() {
  if (isUpToDate()) return;
  rmSync(WEB_ROOT, { recursive: true, force: true });
  makeFonts();
  const args = ["export", "--platform", "web", "--output-dir", WEB_ROOT];
  const code = await run("expo", args, expoEnv);
  if (code !== 0) throw new Error("The app could not be built");
  moveSharedModules(WEB_ROOT);
  optimizeStartup(WEB_ROOT);
  addBuildHash(WEB_ROOT);
  // Must follow `addBuildHash`, which rewrites the scripts and `index.html`: earlier copies would
  // still contain the old path.
  compress(WEB_ROOT);
  writeFileSync(STAMP_FILE, getPublicSettings());
}
