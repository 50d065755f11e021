/** Browsers draw their own parts after the page's colours. */
export function setSystemTheme(_theme: "system" | "light" | "dark") {}
