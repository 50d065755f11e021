import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { SCRIPTS_PATH } from "./addBuildHash";

/**
 * Script that starts the app. If the app's scripts failed to load, it shows a message and retries. If they no longer
 * exist after a release, it reloads the page.
 */
const createStartScript = (start: string) => `<script type="module">
const start = () => { ${start} };
const load = (src) => new Promise((onload, onerror) => {
  document.head.append(Object.assign(document.createElement("script"), { src, onload, onerror }));
});
const waitForConnection = (ms) => new Promise((end) => {
  setTimeout(end, ms);
  addEventListener("online", end, { once: true });
});
async function retryStart() {
  const scripts = Array.from(document.querySelectorAll("script[defer]"), (script) => script.getAttribute("src"));
  const messageTimer = setTimeout(() => { document.querySelector("#splash p").hidden = false; }, 1000);
  for (let pause = 1000; ;) {
    try {
      for (const src of scripts) await load(src);
      clearTimeout(messageTimer);
      return start();
    } catch {}
    const page = await fetch(location, { cache: "no-cache" }).then((answer) => answer.ok && answer.text(), () => "");
    if (page && !page.includes(scripts[0])) return location.reload();
    const isOnline = await waitForConnection(pause);
    pause = isOnline ? 1000 : Math.min(pause * 2, 16000);
  }
}
window.hasLoadError ? retryStart() : start();
</script>`;

const START = /\n__r\(\d+\);/g;
const MODULE = /^__d\((function\(.*\}),(\d+,[[{][^()]*)\);?$/gm;
/** Loads a screen's chunk; with high priority, it isn't delayed by the previous screen's images. */
const SCREEN_REQUEST = "document.createElement('script')";
const PRIORITY_REQUEST = `Object.assign(${SCREEN_REQUEST},{fetchPriority:"high"})`;
/** Set in the app's storage while a user is signed in. */
const REFRESH_TOKEN_KEY = "device\\refresh-token";

/** Preloads the first screen's chunk in parallel to the main bundle. */
function preloadScreen(names: string[]) {
  const find = (screen: string) => SCRIPTS_PATH + names.find((name) => name.startsWith(`${screen}-`));
  return `<script>
if (location.pathname === "/") document.head.append(Object.assign(document.createElement("link"), {
  rel: "preload", as: "script",
  href: localStorage.getItem(${JSON.stringify(REFRESH_TOKEN_KEY)}) ? "${find("HomeScreen")}" : "${find("LoginScreen")}",
}));
</script>`;
}

/**
 * Reduces the startup time in browsers. Functions in parentheses are compiled while the file loads. The app is started
 * by a small separate script: for the stack trace of an error, the browser parses the script again that started the
 * app. The splash image is inlined.
 */
export function optimizeStartup(root: string) {
  const folder = join(root, SCRIPTS_PATH);
  const names = readdirSync(folder).filter((name) => name.endsWith(".js"));
  let start = "";
  let hasScreenRequest = false;
  for (const name of names) {
    const path = join(folder, name);
    const code = readFileSync(path, "utf8");
    if (name.startsWith("index-")) {
      start = (code.match(START) ?? []).join("");
      hasScreenRequest = code.includes(SCREEN_REQUEST);
    }
    const optimized = code.replace(START, "").replace(MODULE, "__d(($1),$2);");
    writeFileSync(path, optimized.replace(SCREEN_REQUEST, PRIORITY_REQUEST));
  }
  if (!hasScreenRequest) throw new Error("Metro's code for loading chunks has changed");
  if (!start) throw new Error("Metro's code for starting the app has changed");

  const page = join(root, "index.html");
  const picture = readFileSync(join(root, "icon.svg"), "utf8")
    .trim()
    .replaceAll('"', "'")
    .replaceAll("#", "%23");
  const html = readFileSync(page, "utf8")
    .replace("</head>", () => `${preloadScreen(names)}\n</head>`)
    .replace('src="/icon.svg"', `src="data:image/svg+xml,${picture}"`)
    .replaceAll(" defer>", ' defer onerror="hasLoadError = true">')
    // Module scripts run after deferred scripts.
    .replace("</body>", () => `${createStartScript(start.replaceAll("\n", ""))}\n</body>`);
  writeFileSync(page, html);
}
