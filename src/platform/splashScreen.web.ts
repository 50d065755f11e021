const FADE_MS = 300;

/** The page draws the splash itself, so that it stands before the first script has loaded. */
export function holdSplashScreen() {}

export function hideSplashScreen() {
  const splash = document.getElementById("splash");
  if (!splash) return;
  splash.style.opacity = "0";
  setTimeout(() => splash.remove(), FADE_MS);
}
