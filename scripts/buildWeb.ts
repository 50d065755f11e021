import { readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { brotliCompressSync, constants, gzipSync } from "node:zlib";
import { makeFonts } from "./makeFonts";
import { nameBuild } from "./nameBuild";
import { expoEnv, run } from "./run";
import { spreadSharedCode } from "./spreadSharedCode";
import { startSooner } from "./startSooner";

export const WEB_ROOT = "dist/web";
const STAMP = "dist/web.built";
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
/** The next level saves 6 % more and takes five times as long: for what every start loads. */
const getBrotliLevel = (file: string) => (file.includes("/index-") ? 10 : 9);
const COMPRESSIBLE = /\.(js|css|html|svg|json|ttf)$/;

function listFiles(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap((name) => listFiles(join(path, name)));
}

/** What the environment says to the app is part of it. */
const tellSettings = () =>
  JSON.stringify(
    Object.entries(process.env)
      .filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
      .sort(),
  );

function isUpToDate(): boolean {
  try {
    const builtAt = statSync(STAMP).mtimeMs;
    if (readFileSync(STAMP, "utf8") !== tellSettings()) return false;
    return SOURCES.flatMap(listFiles).every((file) => statSync(file).mtimeMs < builtAt);
  } catch {
    return false;
  }
}

/** Leaves compressed copies beside each file, for the server to send. */
export function compress(folder: string) {
  for (const file of listFiles(folder).filter((file) => COMPRESSIBLE.test(file))) {
    const content = readFileSync(file);
    writeFileSync(`${file}.gz`, gzipSync(content, { level: 9 }));
    const params = { [constants.BROTLI_PARAM_QUALITY]: getBrotliLevel(file) };
    writeFileSync(`${file}.br`, brotliCompressSync(content, { params }));
  }
}

/** Builds the app for browsers, unless nothing has changed since the last time. */
export async function buildWeb() {
  if (isUpToDate()) return;
  rmSync(WEB_ROOT, { recursive: true, force: true });
  makeFonts();
  const args = ["export", "--platform", "web", "--output-dir", WEB_ROOT];
  const code = await run("expo", args, expoEnv);
  if (code !== 0) throw new Error("The app could not be built");
  spreadSharedCode(WEB_ROOT);
  startSooner(WEB_ROOT);
  nameBuild(WEB_ROOT);
  compress(WEB_ROOT);
  writeFileSync(STAMP, tellSettings());
}
