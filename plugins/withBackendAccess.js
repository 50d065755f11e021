const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/** Allows plain HTTP in Android release builds if the backend's URL uses it. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    if (process.env.EXPO_PUBLIC_BACKEND_URL?.startsWith("http:")) {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
      application.$["android:usesCleartextTraffic"] = "true";
    }
    return result;
  });
