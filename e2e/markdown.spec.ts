import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const openView = async (openSignedIn: (path: string) => Promise<Page>, name: string) => {
  const page = await openSignedIn("/catalogue/markdown");
  await page.getByRole("button", { name, exact: true }).first().click();
  return page;
};

test("a story is read: marks, the chosen face, a table to pull aside, a picture to open", async ({
  openSignedIn,
}) => {
  const page = await openView(openSignedIn, "소설");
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

test("links open in the system and show their page; unsafe ones are refused", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openView(openSignedIn, "링크");
  await expect(page.getByRole("link", { name: "북부 대공은 겨울잠을 잔다" })).toBeVisible();
  expect(await backend.getRequests("link-previews")).toHaveLength(1);

  const opened = page.waitForEvent("popup");
  await page.getByRole("link", { name: "이곳" }).first().press("Enter");
  expect((await opened).url()).toBe(`${backend.url}/web/stories/winter-duke`);

  await page.getByRole("link", { name: "위험한 곳" }).first().click();
  await expect(page.getByText("타비오 앱에서 열 수 없는 링크예요.")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  const getClicks = async () =>
    (await backend.getReceived("mixpanel")).filter(({ event }) => event === "click_track_url");
  await expect.poll(getClicks).toHaveLength(1);
});

test("an answer that streams in ends as the whole text looks", async ({ openSignedIn }) => {
  const page = await openView(openSignedIn, "이어 쓰기");
  await expect(page.getByTestId("streamed-length")).toHaveText(/^[5-9]\d{3}자$/, { timeout: 30_000 });
  await expect(page.getByText("두 사람의 발자국만이").last()).toBeVisible();
  await expect(page.getByRole("table")).toHaveCount(1);
});
