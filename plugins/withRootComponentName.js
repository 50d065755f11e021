const { withAppDelegate, withMainActivity } = require("expo/config-plugins");

/** Sets the name of the root component in the native projects. */
module.exports = (config, name) => {
  const rename = (mod) => {
    const renamed = mod.modResults.contents.replace('"main"', `"${name}"`);
    if (renamed === mod.modResults.contents) throw new Error("No root component's name found to replace");
    mod.modResults.contents = renamed;
    return mod;
  };
  return withAppDelegate(withMainActivity(config, rename), rename);
};
