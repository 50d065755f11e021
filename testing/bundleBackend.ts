import { renameSync } from "node:fs";
import { build } from "esbuild";

const BUNDLE = "dist/backend.cjs";

/** One file starts in less than half the processor time that its sources take: each journey starts one. */
export default async function bundleBackend() {
  const outfile = `${BUNDLE}.${process.pid}`;
  // sharp brings native code, which stays where it is.
  await build({
    entryPoints: ["backend/main.ts"],
    outfile,
    bundle: true,
    platform: "node",
    external: ["sharp"],
    charset: "utf8",
  });
  // At once, for another run that is starting backends.
  renameSync(outfile, BUNDLE);
  process.env.BACKEND_BUNDLE = BUNDLE;
}
