import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { SCRIPTS } from "./nameBuild";
import { writeStart } from "./writeStart";

const START = /\n__r\(\d+\);/g;
const MODULE = /^__d\((function\(.*\}),(\d+,[[{][^()]*)\);?$/gm;
/** How the app asks for a screen's code: the browser would let the pictures of the screen before go first. */
const SCREEN_REQUEST = "document.createElement('script')";
const URGENT_REQUEST = `Object.assign(${SCREEN_REQUEST},{fetchPriority:"high"})`;
/** Where the app keeps the login of a returning reader, who sees the home first. */
const LOGIN_KEY = "device\\refresh-token";

/** Asks for the first screen's code beside the app's own, not after it. */
function preloadScreen(names: string[]) {
  const find = (screen: string) => SCRIPTS + names.find((name) => name.startsWith(`${screen}-`));
  return `<script>
if (location.pathname === "/") document.head.append(Object.assign(document.createElement("link"), {
  rel: "preload", as: "script",
  href: localStorage.getItem(${JSON.stringify(LOGIN_KEY)}) ? "${find("HomeScreen")}" : "${find("LoginScreen")}",
}));
</script>`;
}

/**
 * Lets the browser begin sooner. Parentheses around a module tell it to compile the module while its file arrives,
 * not when it first runs. And the app starts from a script of its own: for the trace of an error, even of a caught
 * one, the browser reads the script anew that all else runs inside. The splash's picture comes within the page.
 */
export function startSooner(root: string) {
  const folder = join(root, SCRIPTS);
  const names = readdirSync(folder).filter((name) => name.endsWith(".js"));
  let start = "";
  let isUrgent = false;
  for (const name of names) {
    const path = join(folder, name);
    const code = readFileSync(path, "utf8");
    if (name.startsWith("index-")) {
      start = (code.match(START) ?? []).join("");
      isUrgent = code.includes(SCREEN_REQUEST);
    }
    const sooner = code.replace(START, "").replace(MODULE, "__d(($1),$2);");
    writeFileSync(path, sooner.replace(SCREEN_REQUEST, URGENT_REQUEST));
  }
  if (!isUrgent) throw new Error("The bundler asks for a screen's code in another way now");
  if (!start) throw new Error("The bundler starts the app in another way now");

  const page = join(root, "index.html");
  const picture = readFileSync(join(root, "icon.svg"), "utf8")
    .trim()
    .replaceAll('"', "'")
    .replaceAll("#", "%23");
  const html = readFileSync(page, "utf8")
    .replace("</head>", () => `${preloadScreen(names)}\n</head>`)
    .replace('src="/icon.svg"', `src="data:image/svg+xml,${picture}"`)
    .replaceAll(" defer>", ' defer onerror="isCut = true">')
    // A module script waits for the page's deferred scripts.
    .replace("</body>", () => `${writeStart(start.replaceAll("\n", ""))}\n</body>`);
  writeFileSync(page, html);
}
