module.exports = (api) => ({
  presets: ["babel-preset-expo"],
  // Jest can't load modules on demand by itself.
  plugins: api.env("test") ? ["@babel/plugin-transform-dynamic-import"] : [],
});
