/*
 * Checks what moves or is measured on the visuals catalogue page: tabs, images, reports of seen
 * items, pull to refresh and zoom. `drag` sends touches through the browser's debugging protocol
 * and leaves the fingers down, so a test can look at the page in the middle of a gesture before
 * calling `lift`. `getMiddle` supplies the starting points. Where a gesture ends in an animation,
 * the final position is polled.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./test";

type Point = { x: number; y: number };

async function getMiddle(target: Locator): Promise<Point> {
  const box = await target.boundingBox();
  // An element without a box has no point to touch, so this fails here and not later with a
  // gesture in the wrong place.
  if (!box) throw new Error("Not drawn");
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/**
 * `dx` and `dy` are the whole way of the finger, not the length of one step.
 */
type Move = Point & { dx?: number; dy?: number };

/** Fingers that move and stay down until `lift` is called. */
async function drag(page: Page, ...fingers: Move[]) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", touchPoints: Point[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  // The share runs from 0 to 1: with x 350 and dx -270, the finger is at 215 after half the way
  // and at 80 in the end. The index as `id` lets the browser follow each finger from one event to
  // the next.
  const at = (share: number) =>
    fingers.map(({ x, y, dx = 0, dy = 0 }, id) => ({ x: x + dx * share, y: y + dy * share, id }));
  await touch("touchStart", at(0));
  for (let step = 1; step <= 10; step++) await touch("touchMove", at(step / 10));
  // An empty list of points lifts all fingers together.
  return { lift: () => touch("touchEnd", []) };
}

test("a swipe changes the tab; a horizontal list in the page scrolls by itself", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/visuals");
  const tabs = page.getByRole("tablist").first();
  // Goes up to the parent of the tab list, to the element just before it, and to that one's child.
  // A change in this markup breaks the test even if the page looks the same.
  const line = tabs.locator("xpath=../preceding-sibling::*[1]/*");
  const getLeft = async () => (await line.boundingBox())?.x ?? 0;
  const tab = (name: string) => tabs.getByRole("tab", { name });
  const start = await getLeft();

  const story = await getMiddle(page.getByText("로맨스 속의 로맨스").first());
  const finger = await drag(page, { x: 350, y: story.y, dx: -270 });
  // Read while the finger is still down: the line has to follow it part of the way and not wait
  // for the release.
  const halfWay = await getLeft();
  expect(halfWay).toBeGreaterThan(start + 40);
  expect(halfWay).toBeLessThan(start + 80);
  await finger.lift();
  await expect(tab("판타지")).toHaveAttribute("aria-selected", "true");
  await expect.poll(getLeft).toBeCloseTo((await tab("판타지").boundingBox())?.x ?? 0, 0);

  const shelf = page.getByTestId("판타지-shelf").first();
  // The same movement as before, but begun on the shelf, must scroll the shelf and leave the
  // selected tab alone.
  const onShelf = await drag(page, { x: 350, y: (await getMiddle(shelf)).y, dx: -270 });
  await onShelf.lift();
  await expect.poll(() => shelf.evaluate((element) => element.scrollLeft)).toBeGreaterThan(200);
  await expect(tab("판타지")).toHaveAttribute("aria-selected", "true");

  await tab("일상").click();
  await expect(page.getByText("일상 이야기").first()).toBeInViewport();
  await page.getByRole("button", { name: "탭 줄이기" }).click();
  // 일상 was selected before the press. The selection and the visible page both have to move on to
  // 무협.
  await expect(tab("무협")).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("무협 이야기").first()).toBeInViewport();
});

test("an image seen before has its final height in the first frame", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/visuals");
  const add = page.getByRole("button", { name: "그림 하나 더" });
  await add.click();
  const getHeight = async (name: string) => (await page.getByRole("button", { name }).boundingBox())?.height;
  // The first picture must have reached its height before the second is added, since the second is
  // expected to start with it.
  await expect.poll(() => getHeight("성 1")).toBeCloseTo(240, 0);

  await page.evaluate(() => {
    const heights: number[] = [];
    Object.assign(window, { heights });
    // The observer runs after a change to the document but before the browser paints it, so it
    // also catches a wrong height that would be corrected a moment later.
    new MutationObserver(() => {
      const picture = document.querySelector('[aria-label="성 2"]');
      if (picture) heights.push(picture.getBoundingClientRect().height);
    }).observe(document.body, { childList: true, subtree: true });
  });
  await add.click();
  await expect(page.getByRole("button", { name: "성 2" })).toBeVisible();
  const heights = await page.evaluate(() => (window as unknown as { heights: number[] }).heights);
  // The set fails on any other height, and also when none was recorded.
  expect(new Set(heights.map(Math.round))).toEqual(new Set([240]));
});

test("items are reported after a second in view, not during a fast scroll", async ({
  page,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn("/catalogue/visuals");
  const rows = page.getByTestId("rows");
  await rows.scrollIntoViewIfNeeded();
  await expect(page.getByText("본 줄: 1 2 3")).toBeVisible();
  await expect(page.getByText("본 카드: 1 2 3 4")).toBeVisible();

  // From here the page's time moves only through `runFor`. The moment has to lie ahead of the
  // page's clock, hence the extra minute.
  await page.clock.pauseAt(Date.now() + 60_000);
  const scrollTo = async (top: number, milliseconds: number) => {
    await rows.evaluate((list, top) => {
      list.scrollTop = top;
      // Each call has to change the position: without a scroll there is no `scrollend`, and the
      // promise would stay open.
      return new Promise((resolve) => list.addEventListener("scrollend", resolve, { once: true }));
    }, top);
    await page.clock.runFor(milliseconds);
  };
  // Nine stops from 300 to 2700, each of 900 milliseconds and so just short of the second that
  // counts as seen.
  for (let top = 300; top < 3000; top += 300) await scrollTo(top, 900);
  await scrollTo(0, 900);
  await expect(page.getByText(/^본 줄/)).toHaveText("본 줄: 1 2 3");
  // Together with the 900 milliseconds since the return to the top, this makes 1100, enough to
  // report the first three rows again.
  await page.clock.runFor(200);
  await expect(page.getByText(/^본 줄/)).toHaveText("본 줄: 1 2 3 1 2 3");
});

test("covered screens report no impressions; visible items are reported again afterwards", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/visuals");
  const rows = page.getByText(/^본 줄/);
  const cells = page.getByText(/^본 칸/);
  await page.getByRole("button", { name: "그림 하나 더" }).click();
  await expect(rows).toHaveText("본 줄: 1 2 3");
  await expect(cells).toHaveText("본 칸: 1 2 3 4 5 6");
  await page.getByRole("button", { name: "성 1" }).click();
  const close = page.getByRole("button", { name: "닫기" });
  await close.waitFor();
  // Longer than the second after which a visible row is reported, so rows that still counted as
  // visible under the image would show up.
  await page.waitForTimeout(1200);
  await expect(rows).toHaveText("본 줄: 1 2 3");
  await close.click();
  await expect(rows).toHaveText("본 줄: 1 2 3 1 2 3");
  await expect(cells).toHaveText("본 칸: 1 2 3 4 5 6 1 2 3 4 5 6");
});

test("pulling a list far enough refreshes it", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/visuals");
  const first = page.getByText("1번째 소식", { exact: true });
  await first.scrollIntoViewIfNeeded();
  const start = await getMiddle(first);
  // A pull of 40 is too short. The count of 1 below shows that only the longer pull refreshed the
  // list.
  await (await drag(page, { ...start, dy: 40 })).lift();
  const finger = await drag(page, { ...start, dy: 90 });
  expect((await getMiddle(first)).y).toBeGreaterThan(start.y + 60);
  await finger.lift();
  await expect(page.getByText("1번 새로 고쳤어요")).toBeVisible();
  await expect.poll(async () => (await getMiddle(first)).y).toBeCloseTo(start.y, 0);
});

test("pinching zooms an image until release", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/visuals");
  await page.getByRole("button", { name: "그림 하나 더" }).click();
  await page.getByRole("button", { name: "성 1" }).click();
  const picture = page.getByRole("img", { name: "이미지" });
  const getBox = async () => (await picture.boundingBox()) ?? { x: 0, width: 0 };
  // The picture is 390 pixels wide when it is not zoomed, so that width is scale 1.
  const getScale = async () => (await getBox()).width / 390;
  await expect.poll(async () => (await getBox()).x).toBe(0);

  // The fingers start 40 pixels apart and end 200 apart, at 320 and 520. The check asks only for
  // more than double, not for the exact factor.
  const pinch = await drag(page, { x: 195, y: 400, dy: -80 }, { x: 195, y: 440, dy: 80 });
  await expect.poll(getScale).toBeGreaterThan(2);
  await pinch.lift();
  await expect.poll(getScale).toBe(1);
  // A sideways drag with one finger must not leave the picture out of place either.
  await (await drag(page, { x: 195, y: 400, dx: 100 })).lift();
  await expect.poll(async () => (await getBox()).x).toBeCloseTo(0, 0);

  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("button", { name: "성 1" })).toBeVisible();
});
