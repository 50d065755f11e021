/*
 * Opens named examples of the markdown catalogue page and checks what a reader gets: computed
 * styles, scrolling, links, a streamed text and the time that rendering takes. The tests start
 * through one helper that signs in and picks the example. The last test measures: it draws a short
 * text and ordinary prose for comparison and holds a list of difficult texts against them.
 */
import type { Page } from "@playwright/test";
import { hostileTexts } from "../testing/hostileTexts";
import { expect, test } from "./test";

const openView = async (openSignedIn: (path: string) => Promise<Page>, name: string) => {
  const page = await openSignedIn("/catalogue/markdown");
  await page.getByRole("button", { name, exact: true }).first().click();
  return page;
};

test("a story renders emphasis, the chosen font, a scrollable table and an image to open", async ({
  openSignedIn,
}) => {
  const page = await openView(openSignedIn, "소설");
  // Text decoration isn't inherited in computed style, so the text must match the very element
  // that carries the line.
  const getLine = (text: string) =>
    page.getByText(text, { exact: true }).evaluate((element) => getComputedStyle(element).textDecorationLine);
  expect(await getLine("사랑하는")).toBe("line-through");
  expect(await getLine("봄이 오기 전에")).toBe("underline");
  await expect(page.getByText("길이 얼어서요~ **정말이에요**")).toHaveCSS("text-decoration-line", "none");
  await expect
    .poll(() => page.evaluate(() => document.fonts.check('16px "MaruBuri-Regular"', "가")))
    .toBe(true);

  const lastHeader = page.getByText("지금의 마음");
  await expect(lastHeader).not.toBeInViewport({ ratio: 1 });
  await page.getByText("계약자").hover();
  await page.mouse.wheel(300, 0);
  await expect(lastHeader).toBeInViewport({ ratio: 1 });

  await page.getByRole("button", { name: "북부의 성" }).click();
  await expect(lastHeader).toBeHidden();
});

test("links open outside the app and have a preview; unsafe ones are blocked", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openView(openSignedIn, "링크");
  await expect(page.getByRole("link", { name: "북부 대공은 겨울잠을 잔다" })).toBeVisible();
  expect(await backend.getRequests("link-previews")).toHaveLength(1);

  // Listening starts before the key press; a popup that opened sooner would be missed.
  const opened = page.waitForEvent("popup");
  await page.getByRole("link", { name: "이곳" }).first().press("Enter");
  expect((await opened).url()).toBe(`${backend.url}/web/stories/winter-duke`);

  await page.getByRole("link", { name: "위험한 곳" }).first().click();
  await expect(page.getByText("타비오 앱에서 열 수 없는 링크예요.")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  const getClicks = async () =>
    (await backend.getReceived("mixpanel")).filter(({ event }) => event === "click_track_url");
  // Two links were activated by now, the opened and the blocked one, yet a single click event is
  // expected.
  await expect.poll(getClicks).toHaveLength(1);
});

test("a streamed answer ends up like the whole text", async ({ openSignedIn }) => {
  const page = await openView(openSignedIn, "이어 쓰기");
  // Waits for a length from 5000 to 9999, so the checks below meet a long text.
  await expect(page.getByTestId("streamed-length")).toHaveText(/^[5-9]\d{3}자$/, { timeout: 30_000 });
  await expect(page.getByText("두 사람의 발자국만이").last()).toBeVisible();
  await expect(page.getByRole("table")).toHaveCount(1);
});

test("no user's text blocks rendering", async ({ openSignedIn }) => {
  test.slow();
  const page = await openView(openSignedIn, "내 글");
  const field = page.getByPlaceholder("여기에 써보세요");
  const session = await page.context().newCDPSession(page);
  // The page's own work: another program's doesn't count.
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  const getWork = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return 1000 * (metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0);
  };
  const press = (name: string) =>
    page.getByRole("button", { name, exact: true }).evaluate((button: HTMLElement) => {
      // The click runs in the page, and the promise resolves after the next frame, so the drawing
      // it causes falls within the measurement.
      button.click();
      return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    });
  const draw = async (text: string) => {
    await field.fill(text);
    const before = await getWork();
    await press("읽어 보기");
    const work = (await getWork()) - before;
    await press("고쳐 쓰기");
    return work;
  };

  // The first drawing is thrown away, as it may include work done once.
  await draw("**첫** 글");
  const plain = await draw("한 줄");
  // On a busy machine all takes longer, a page of prose too.
  const prose = await draw("그는 **천천히** 고개를 들었다. *바람이 분다.*\n\n".repeat(64));
  // Prose that takes 20 ms leaves the limit at 50; prose that takes 40 raises it to 80.
  const limit = Math.max(50, 2 * prose);
  for (const [name, text] of Object.entries(hostileTexts)) {
    // A text is drawn again until one drawing stays below the limit, so a single disturbed
    // measurement doesn't fail the test.
    await expect
      .poll(async () => (await draw(text)) - plain, { message: name, timeout: 20_000 })
      .toBeLessThan(limit);
  }
});
