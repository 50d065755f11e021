/*
 * Builds the web app, serves it from a backend in this process and photographs some of its screens
 * in Chromium as a signed-in user. Each screen gets its own page, which has time to settle before
 * guides are closed and the picture is saved as WebP. Browser and backend are closed at the end.
 */
import { mkdirSync } from "node:fs";
import { chromium, type Page } from "@playwright/test";
import sharp from "sharp";
import { createBackend } from "../backend/createBackend";
import { openSignedIn } from "../bench/page";
import { buildWeb, WEB_ROOT } from "./buildWeb";
import { ensureBrowser } from "./findBrowser";

const FOLDER = "docs/screenshots";

/**
 * The keys become file names, such as story.webp, and "home" and "party" also select special steps
 * in the loop.
 */
const SCREENS = {
  home: "/",
  story: "/episode-chat/winter-duke/chat-winter-duke",
  character: "/single-character-chat/cassian/character-chat-cassian",
  party: "/party-chat-room/member-jiu-party-wireless",
};

/** Closes what explains a room at the first visit. */
async function closeGuides(page: Page) {
  // This doesn't wait for buttons to appear, so the caller must pause first. The locators go by
  // position, so closing the last one first leaves the positions of the others unchanged.
  const buttons = await page.getByRole("button", { name: /^(닫기|확인했어요)$/ }).all();
  // Some tooltips close by themselves.
  for (const close of buttons.reverse()) await close.click({ timeout: 2000 }).catch(() => {});
}

/** Writes the README's screenshots. */
async function takeScreenshots() {
  await buildWeb();
  mkdirSync(FOLDER, { recursive: true });
  const backend = await createBackend({ webRoot: WEB_ROOT });
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  for (const [name, path] of Object.entries(SCREENS)) {
    const page = await openSignedIn(browser, backend.url, path);
    await page.waitForTimeout(3000);
    if (name !== "home") await closeGuides(page);
    if (name === "party") {
      // The seeded party waits for an answer that failed.
      await page.getByRole("button", { name: "답변 다시 받기" }).click();
      // Gives the requested answer time to arrive before the picture is taken.
      await page.waitForTimeout(8000);
    }
    await page.waitForTimeout(1000);
    const picture = await page.screenshot();
    await sharp(picture).webp({ quality: 80 }).toFile(`${FOLDER}/${name}.webp`);
    await page.close();
  }
  await browser.close();
  await backend.close();
}

void takeScreenshots();
