const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Run modules when they are first used, so that the first screen doesn't wait for others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// These variables are compiled into the code, so the cache depends on them.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
config.cacheVersion = JSON.stringify([config.cacheVersion, ...settings.sort()]);

/** Unused parts of libraries, excluded from web builds. */
const ANIMATIONS = /(Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?\.js$/;
const GESTURES =
  /web_hammer|hammerjs|components\/(DrawerLayout|GestureButtons|Pressable|Swipeable|touchables)$/;
const DEVELOPMENT_ONLY = /validate-worklets-version/;
const LIBRARIES = /node_modules\/react-native-(reanimated|gesture-handler)\//;

config.resolver.resolveRequest = (context, name, platform) => {
  const isExcluded =
    ANIMATIONS.test(name) || GESTURES.test(name) || (!context.dev && DEVELOPMENT_ONLY.test(name));
  return platform === "web" && isExcluded && LIBRARIES.test(context.originModulePath)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
