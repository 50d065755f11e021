/*
 * Builds the app and an empty app, serves both, and prints tables of how the app performs. The
 * empty app is the yardstick: its first screen time, measured first, later divides the times for
 * reopening rooms and the home. The measurements share one browser and run one after another, so
 * they don't compete for the processor.
 */
import { resolve } from "node:path";
import { chromium } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import { buildWeb, compress, WEB_ROOT } from "../scripts/buildWeb";
import { ensureBrowser } from "../scripts/findBrowser";
import { expoEnv, run } from "../scripts/run";
import { measureFirstScreen } from "./measureFirstScreen";
import { measureGame } from "./measureGame";
import { measureCharacters, measureHome } from "./measureHome";
import { characterRoom, measureRoom, storyRoom } from "./measureRoom";
import { measureStreaming } from "./measureStreaming";

const EMPTY_ROOT = "dist/empty";

async function buildEmptyApp() {
  // An absolute path names the same folder whichever directory the export resolves it against.
  const args = ["export", "--platform", "web", "--output-dir", resolve(EMPTY_ROOT), "bench/empty"];
  // Any exit code but 0 stops the bench, since the comparisons below need the empty app.
  if ((await run("expo", args, expoEnv)) !== 0) throw new Error("The empty app could not be built");
  compress(EMPTY_ROOT);
}

async function bench() {
  await buildWeb();
  await buildEmptyApp();
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  // Each backend serves one build, and both stay up until the end.
  const [app, empty] = await Promise.all([
    createBackend({ webRoot: WEB_ROOT }),
    createBackend({ webRoot: EMPTY_ROOT }),
  ]);

  // Each app is measured with a text of its own first screen.
  const { ourApp, emptyApp, ratio } = await measureFirstScreen(
    browser,
    { url: app.url, text: "카카오 계정으로 시작하기" },
    { url: empty.url, text: "첫 화면" },
  );
  // The ratio is value / other unless the caller passes one: 300 kB against 200 kB gives 1.50. The
  // first screen passes the ratio that measureFirstScreen worked out itself.
  const row = (name: string, value: number, other: number, unit: string, ratio = value / other) => ({
    measure: name,
    app: `${value.toFixed(0)} ${unit}`,
    "empty app": `${other.toFixed(0)} ${unit}`,
    ratio: ratio.toFixed(2),
  });
  console.table([
    row("first screen", ourApp.milliseconds, emptyApp.milliseconds, "ms", ratio),
    row("first load", ourApp.kilobytes, emptyApp.kilobytes, "kB"),
  ]);

  const { longFrames, frames, firstTenth, lastTenth } = await measureStreaming(browser, app.url);
  // A last to first ratio near 1 means that text costs the same however much precedes it. With 40
  // ms for the first tenth and 120 ms for the last, it is 3.00.
  console.table([
    { "an answer of 5,000 characters": "frames over 50 ms", value: `${longFrames} of ${frames}` },
    { "an answer of 5,000 characters": "work, first tenth", value: `${firstTenth.toFixed(0)} ms` },
    { "an answer of 5,000 characters": "work, last tenth", value: `${lastTenth.toFixed(0)} ms` },
    { "an answer of 5,000 characters": "last to first", value: (lastTenth / firstTenth).toFixed(2) },
  ]);

  // Without as const, name and kind would both get the union of the two types, and name could not
  // serve as a key.
  for (const [name, kind] of [
    ["a story of 1,000 messages", storyRoom],
    ["a character chat of 1,000 messages", characterRoom],
  ] as const) {
    // The remaining measurements take the folder of the build instead of the address of the
    // running backend.
    const room = await measureRoom(browser, WEB_ROOT, kind);
    console.table([
      { [name]: "frames over 50 ms", value: `${room.longFrames} of ${room.frames}` },
      { [name]: "other rows rendered again", value: String(room.otherRowsDrawn) },
      {
        [name]: "reopened, relative to the empty app",
        value: (room.reopened / emptyApp.milliseconds).toFixed(2),
      },
    ]);
  }

  const game = await measureGame(browser, WEB_ROOT);
  console.table([
    { "a game of 1,000 entries": "frames over 50 ms", value: `${game.longFrames} of ${game.frames}` },
  ]);

  const home = await measureHome(browser, WEB_ROOT);
  console.table([
    { "the home of a returning user": "frames dropped", value: `${home.dropped} of ${home.frames}` },
    {
      "the home of a returning user": "reopened, relative to the empty app",
      value: (home.reopened / emptyApp.milliseconds).toFixed(2),
    },
    {
      "the home of a returning user": "opening a chat, relative to the empty app",
      value: (home.roomOpened / emptyApp.milliseconds).toFixed(2),
    },
  ]);

  const characters = await measureCharacters(browser, WEB_ROOT);
  console.table([
    { "400 characters": "frames dropped", value: `${characters.dropped} of ${characters.frames}` },
  ]);

  // The browser goes first, so no page is left open when its backend closes.
  await browser.close();
  await Promise.all([app.close(), empty.close()]);
}

void bench();
