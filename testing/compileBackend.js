const { transformSync } = require("esbuild");

/** Compiles the backend with esbuild, which is much faster than Babel. */
module.exports = {
  process: (code, sourcefile) =>
    transformSync(code, {
      sourcefile,
      loader: "ts",
      format: "cjs",
      target: "node20",
      // Jest doesn't support dynamic imports.
      supported: { "dynamic-import": false },
      sourcemap: "inline",
      charset: "utf8",
    }),
};
