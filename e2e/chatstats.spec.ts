/*
 * Drives the stat strip of one chat room in a browser through changed stats, a late stats response
 * and a branched room. Each test opens the same room and compares the strip's whole joined text,
 * so a label, its number and the next label run together without spaces.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const JANITOR = "/episode-chat/gate-janitor/chat-gate-janitor";
const getStrip = (page: Page) => page.getByRole("button", { name: /긴장감/ });

async function write(page: Page, text: string) {
  await page.getByPlaceholder("메시지 보내기").fill(text);
  await page.getByRole("button", { name: "보내기" }).click();
}

test("changed stats are announced one after the other, and the sheet shows their ranges", async ({
  backend,
  openSignedIn,
}) => {
  await backend.operate({ answers: { speed: 30 } });
  const page = await openSignedIn(JANITOR);
  const strip = getStrip(page);
  await expect(strip).toHaveText("남남19긴장감28");

  await write(page, "계란말이를 건넨다");
  await expect(page.getByText("아는 사이", { exact: true })).toBeVisible();
  // The new label is already announced while the strip still shows the old numbers. This check has
  // to precede the next one, which waits for 19 to become 25 and 28 to become 22.
  await expect(strip).toHaveText("남남19긴장감28");
  await expect(strip).toHaveText("아는 사이25긴장감22");

  await write(page, '"됐어요."');
  // The first stat falls from 25 to 21, so its change of 4 shows for a while before the strip
  // settles on both new numbers.
  await expect(strip).toContainText("- 4");
  await expect(strip).toHaveText("아는 사이21긴장감32");

  // A tooltip of the header may cover the middle.
  await strip.click({ position: { x: 40, y: 20 } });
  const sheet = page.getByRole("dialog", { name: "스탯 목록" });
  await expect(sheet.getByText("21 / 100", { exact: true })).toBeVisible();
  await expect(sheet.getByText("32 / 100 %")).toBeVisible();
  await sheet.getByRole("button", { name: "아는 사이", expanded: false }).click();
  await expect(sheet.getByText("운명")).toBeInViewport();
  await page.keyboard.press("Escape");

  // Reopening the room shows the stats without announcements.
  await page.reload();
  await expect(strip).toHaveText("아는 사이21긴장감32");
});

test("the list stays at its end when the stats load late", async ({ page, openSignedIn }) => {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The route must be in place before the room opens. Stats requests then hang until release()
  // resolves the promise, so the list is first laid out without the strip.
  await page.route("**/stats", (route) => isReleased.then(() => route.continue()));
  await openSignedIn(JANITOR);
  const lastSuggestion = page.getByText("문 사용법 아세요?");
  await expect(lastSuggestion).toBeInViewport({ ratio: 1 });
  release();
  await expect(getStrip(page)).toBeVisible();
  await expect(lastSuggestion).toBeInViewport({ ratio: 1 });
});

test("a branched room has its own stats and images at once", async ({ backend, openSignedIn }) => {
  await backend.operate({ answers: { speed: 9000, failedPictures: 0 } });
  const page = await openSignedIn(JANITOR);
  const order = page.getByRole("button", { name: "상황별 이미지 생성" }).last();
  // Playwright would scroll the list before clicking.
  await expect(order).toBeEnabled();
  await order.click();
  await page.getByRole("button", { name: "생성", exact: true }).click();
  const picture = page.getByRole("button", { name: "AI로 생성된 이미지" });
  // The list follows a new image when it is at its end.
  await expect(picture).toBeInViewport({ ratio: 0.6 });
  await expect(getStrip(page)).toHaveText("남남19긴장감28");

  await page.getByText("맨 끝에 작은 글씨가 더 있었다.").click({ button: "right" });
  await page.getByRole("menuitem", { name: "분기" }).click();
  const seen: string[] = [];
  await page.exposeFunction("note", (text: string) => seen.push(text));
  await page.evaluate(() => {
    const { note } = window as unknown as { note: (text: string) => void };
    // The observer lives in the current document, so it records the move only because the new room
    // opens without a page load. A missing strip is noted as an empty text.
    new MutationObserver(() => {
      const strip = [...document.querySelectorAll("[role=button]")].find((button) =>
        button.textContent?.includes("긴장감"),
      );
      note(strip?.textContent ?? "");
    }).observe(document.body, { childList: true, subtree: true, characterData: true });
  });
  await page.getByRole("button", { name: "생성", exact: true }).click();
  await expect(page.getByText("새 채팅방으로 이동했어요")).toBeVisible();
  await expect(getStrip(page)).toHaveText("남남14긴장감31");
  await expect(picture).toHaveCount(0);
  // Keeps what was shown after the strip was last missing. From "남남19긴장감28", "", "남남14긴장감31" only
  // the last remains, so a glimpse of the old room's numbers in the new strip would fail. Without
  // a gap, lastIndexOf gives -1 and the whole record is checked.
  expect(new Set(seen.slice(seen.lastIndexOf("") + 1))).toEqual(new Set(["남남14긴장감31"]));
});
