const FADE_MS = 300;

/** The page contains the splash screen, so that it is visible before the scripts have loaded. */
export function holdSplashScreen() {}

export function hideSplashScreen() {
  const splash = document.getElementById("splash");
  if (!splash) return;
  splash.style.opacity = "0";
  setTimeout(() => splash.remove(), FADE_MS);
}

/** Browsers follow the page's colours. */
export function setSystemTheme(_theme: "system" | "light" | "dark") {}

/** Visible when the page is scrolled beyond its end. */
export function setWindowColor(color: string) {
  document.body.style.backgroundColor = color;
}

export function systemAlert(title: string, message: string, onConfirm?: () => void) {
  const text = `${title}\n\n${message}`;
  if (!onConfirm) window.alert(text);
  else if (window.confirm(text)) onConfirm();
}
