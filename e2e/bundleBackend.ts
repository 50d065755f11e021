import { build } from "esbuild";

/** One file starts in less than half the processor time that its sources take: each journey starts one. */
export default async function bundleBackend() {
  const outfile = "dist/backend.cjs";
  // sharp brings native code, which stays where it is.
  await build({
    entryPoints: ["backend/main.ts"],
    outfile,
    bundle: true,
    platform: "node",
    external: ["sharp"],
  });
  process.env.BACKEND_BUNDLE = outfile;
}
