const { withMainActivity } = require("expo/config-plugins");

const OVERRIDES = `
  /** React Native colours the navigation bar once, at the start: it must follow the theme chosen in the app. */
  override fun onConfigurationChanged(newConfig: android.content.res.Configuration) {
    super.onConfigurationChanged(newConfig)
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.Q) return
    val mode = newConfig.uiMode and android.content.res.Configuration.UI_MODE_NIGHT_MASK
    androidx.core.view.WindowCompat.getInsetsController(window, window.decorView)
      .isAppearanceLightNavigationBars = mode != android.content.res.Configuration.UI_MODE_NIGHT_YES
  }

  /** After a restart by the system the link arrives here, before the app's code can listen. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
}
`;

/** The system restores the intent of the first launch, whose link has been opened already. */
const CREATE = `if (savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    super.onCreate(null)`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = mod.modResults.contents
      .replace("super.onCreate(null)", CREATE)
      .replace(/\}\s*$/, OVERRIDES);
    return mod;
  });
