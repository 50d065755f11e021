const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// A module runs when it is first used: the first screen doesn't wait for the code of the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// They are written into the code, which is else taken from the last build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
config.cacheVersion = JSON.stringify([config.cacheVersion, ...settings.sort()]);

/** Of the animations for entering and leaving the app uses `Fade…` and `Bounce…` alone, of the gestures the new ones. */
const ANIMATIONS = /(Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?\.js$/;
const GESTURES =
  /web_hammer|hammerjs|components\/(DrawerLayout|GestureButtons|Pressable|Swipeable|touchables)$/;
const FOR_DEVELOPMENT = /validate-worklets-version/;
const LIBRARIES = /node_modules\/react-native-(reanimated|gesture-handler)\//;

config.resolver.resolveRequest = (context, name, platform) => {
  const isLeftOut =
    ANIMATIONS.test(name) || GESTURES.test(name) || (!context.dev && FOR_DEVELOPMENT.test(name));
  return platform === "web" && isLeftOut && LIBRARIES.test(context.originModulePath)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);
};

module.exports = config;
