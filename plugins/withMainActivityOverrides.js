/**
 * Edits the generated Android main activity as text: it inserts a check before the `onCreate` call
 * and adds two overrides at the end of the class.
 */
const { withMainActivity } = require("expo/config-plugins");

/**
 * The last brace closes the class, since this text takes the place of the class's own closing
 * brace.
 */
const OVERRIDES = `
  /** React Native only sets the navigation bar's colour at startup. Update it when the theme changes. */
  override fun onConfigurationChanged(newConfig: android.content.res.Configuration) {
    super.onConfigurationChanged(newConfig)
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.Q) return
    val mode = newConfig.uiMode and android.content.res.Configuration.UI_MODE_NIGHT_MASK
    androidx.core.view.WindowCompat.getInsetsController(window, window.decorView)
      .isAppearanceLightNavigationBars = mode != android.content.res.Configuration.UI_MODE_NIGHT_YES
  }

  /** Keeps a link that arrives before the app's code listens. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
}
`;

/** Drops the restored intent of the first launch, since its link was already opened. */
const CREATE = `if (savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    super.onCreate(null)`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    // The second pattern only matches a brace at the very end of the file, so inner blocks stay as
    // they are.
    mod.modResults.contents = mod.modResults.contents
      .replace("super.onCreate(null)", CREATE)
      .replace(/\}\s*$/, OVERRIDES);
    return mod;
  });
