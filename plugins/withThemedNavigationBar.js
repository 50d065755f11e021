/**
 * Adds an override to the generated Android main activity that updates the navigation bar's icons
 * when the night mode changes.
 */
const { withMainActivity } = require("expo/config-plugins");

const FOLLOW = `
  /** React Native colours the navigation bar once, at the start: it must follow the theme chosen in the app. */
  override fun onConfigurationChanged(newConfig: android.content.res.Configuration) {
    super.onConfigurationChanged(newConfig)
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.Q) return
    val mode = newConfig.uiMode and android.content.res.Configuration.UI_MODE_NIGHT_MASK
    androidx.core.view.WindowCompat.getInsetsController(window, window.decorView)
      .isAppearanceLightNavigationBars = mode != android.content.res.Configuration.UI_MODE_NIGHT_YES
  }
}
`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    // Replaces the brace that ends the file; `FOLLOW` brings its own, so the class stays closed.
    mod.modResults.contents = mod.modResults.contents.replace(/\}\s*$/, FOLLOW);
    return mod;
  });
