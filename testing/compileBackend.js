const { transformSync } = require("esbuild");

/** The backend is plain TypeScript, which this reads many times as fast as the app's own compiler. */
module.exports = {
  process: (code, sourcefile) =>
    transformSync(code, {
      sourcefile,
      loader: "ts",
      format: "cjs",
      target: "node20",
      // Jest can't load modules on demand by itself.
      supported: { "dynamic-import": false },
      sourcemap: "inline",
      charset: "utf8",
    }),
};
