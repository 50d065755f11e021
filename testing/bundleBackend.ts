import { renameSync } from "node:fs";
import { build } from "esbuild";

const BUNDLE = "dist/backend.cjs";

/** Bundles the backend, which then starts in less than half the time; each journey starts one. */
export default async function bundleBackend() {
  const outfile = `${BUNDLE}.${process.pid}`;
  // sharp contains native code.
  await build({
    entryPoints: ["backend/main.ts"],
    outfile,
    bundle: true,
    platform: "node",
    external: ["sharp"],
    charset: "utf8",
  });
  // Rename atomically, since another run may use the old bundle.
  renameSync(outfile, BUNDLE);
  process.env.BACKEND_BUNDLE = BUNDLE;
}
