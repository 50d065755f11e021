/*
 * Exports the Android and iOS bundles to dist/phones, but first has Expo generate the native
 * projects in a temporary folder as a trial. If that trial fails, it throws and the export never
 * starts.
 */
import { cpSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { expoEnv, run } from "./run";

const CONFIG_FILES = ["app.json", "package.json", "plugins", "index.ts", "src/assets"];

/** Generates the native projects in a temporary folder to validate the configuration. */
async function validateNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), "projects-"));
  for (const path of CONFIG_FILES) cpSync(path, join(folder, path), { recursive: true });
  // Linked instead of copied, which is quick, and the removal below deletes only the link, not the
  // packages behind it.
  symlinkSync(resolve("node_modules"), join(folder, "node_modules"));
  const env = { ...expoEnv, CI: "1" };
  const code = await run("expo", ["prebuild", "--no-install", "--platform", "all", folder], env);
  // Comes before the check of the exit code, so that a prebuild that ends with an error leaves no
  // folder behind either.
  rmSync(folder, { recursive: true });
  if (code !== 0) throw new Error("The native projects could not be made");
}

async function bundlePhones() {
  await validateNativeProjects();
  const args = ["export", "--platform", "android", "--platform", "ios", "--output-dir", "dist/phones"];
  process.exitCode = await run("expo", args, expoEnv);
}

void bundlePhones();
