const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/** Android's release builds refuse plain http; a build whose own backend speaks it must be let through. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    if (process.env.EXPO_PUBLIC_BACKEND_URL?.startsWith("http:")) {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
      application.$["android:usesCleartextTraffic"] = "true";
    }
    return result;
  });
