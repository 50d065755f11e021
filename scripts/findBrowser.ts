/*
 * Locates a Chromium executable for scripts that drive a browser, and can install one with apt-get
 * when the search fails. The search runs again after that attempt, so the caller gets either a
 * path or an error.
 */
import { execFileSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

// The headless shell starts pages much faster.
const NAMES = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Finds Chromium by CHROMIUM_PATH or on PATH. */
export function findBrowser(): string | undefined {
  // The variable wins over PATH and is returned as it is, without a check of the file.
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders: string[] = (process.env.PATH ?? "").split(delimiter);
  // The order of names counts more than that of folders: with a PATH of /a:/b,
  // /b/chromium-headless-shell is found before /a/chromium.
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

/** Finds Chromium, or installs it on Debian as root. */
export function ensureBrowser(): string {
  const found = findBrowser();
  if (found) return found;
  // Windows has no getuid, hence the optional call.
  if (process.getuid?.() === 0 && isProgram("/usr/bin/apt-get")) {
    execFileSync("apt-get", ["update"], { stdio: "inherit" });
    execFileSync("apt-get", ["install", "-y", "chromium-headless-shell"], { stdio: "inherit" });
  }
  const installed = findBrowser();
  if (!installed) throw new Error("The journeys need Chromium: install it, or name it in CHROMIUM_PATH");
  return installed;
}
