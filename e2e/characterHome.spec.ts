/*
 * Covers the character tab of the home screen and the lists reached from it: paging, remembered
 * filters, links to full lists, failures and access without an account. openCharacters switches to
 * the tab and waits for a chip of the ranking, so later steps find the tab rendered. Long lists
 * are scrolled with the mouse wheel in repeated steps, because more content loads along the way.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

/**
 * Exact matching matters for short labels: without it "전체" would also match "전체보기".
 */
const chip = (name: string) => ({ name, exact: true });

async function openCharacters(page: Page) {
  await page.getByRole("tab", { name: "캐릭터" }).click();
  await expect(page.getByRole("button", chip("신작 랭킹"))).toBeVisible();
}

/**
 * One turn of the wheel may end where the next page has not loaded yet, so scrolling and looking
 * alternate until the text is in view. The pointer must already be over the list.
 */
const scrollTo = (page: Page, text: string) =>
  expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(page.getByText(text, { exact: true }).last()).toBeInViewport({ timeout: 300 });
  }).toPass();

test("the character home loads all pages and restores the selected genre and ranking filters", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  await openCharacters(page);
  await expect(page.getByText("1 / 4")).toBeVisible();
  // The wheel scrolls whatever is under the pointer, so the pointer is moved onto the content
  // first.
  await page.getByText("최근 대화한 캐릭터").hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    // This also guards against duplicates: if the page at cursor 40 were requested twice, the
    // length would stay above 1 and the loop could never pass.
    expect(await backend.getRequests("cursor=40")).toHaveLength(1);
  }).toPass();

  await page.getByRole("button", chip("신작 랭킹")).click();
  await page.getByRole("button", chip("일간")).click();
  await page.getByText("월간", { exact: true }).click();
  await page.getByRole("button", chip("전체")).click();
  await page.getByText("남성향", { exact: true }).click();
  // Choosing the month sends a request before the audience is chosen, so it is enough that one of
  // the monthly requests carries both filters.
  await expect
    .poll(async () =>
      (await backend.getRequests("period=monthly")).some((each) => each.includes("target=male")),
    )
    .toBe(true);
  await page.reload();
  await openCharacters(page);
  await expect(page.getByRole("button", chip("월간"))).toBeVisible();
  await expect(page.getByRole("button", chip("남성향"))).toBeVisible();
});

test('"more" opens the full list of a section, and back returns', async ({ openSignedIn }) => {
  const page = await openSignedIn();
  // The heading is passed separately for lists whose title differs from that of their section.
  const follow = async (title: string, heading = title) => {
    const more = page.getByRole("link", { name: `${title} 더 보기` });
    await more.click();
    await expect(page.getByRole("heading", { name: heading }).first()).toBeVisible();
    // The home screen has links as well. Its "more" link must be gone before a visible link can
    // count as part of the opened list.
    await expect(more).toBeHidden();
    await expect(page.getByRole("link").first()).toBeVisible();
    await page.goBack();
    await expect(more).toBeVisible();
  };
  await follow("맞춤 추천");
  await follow("떠오르는 신예 창작자들");
  await follow("팔로우한 제작자의 새 스토리");
  await follow("공식 크리에이터들의 신작");
  await follow("타비오 오리지널", "압도적인 재미! 타비오 오리지널");
  await openCharacters(page);
  await follow("팔로우한 제작자의 새 캐릭터");
  await follow("공식 크리에이터들의 뜨거운 신작");
  await page.getByRole("link", { name: "오늘 가장 많이 말 건 캐릭터 더 보기" }).click();
  await expect(page.getByRole("heading", { name: "전체 랭킹" })).toBeVisible();
  await expect(page.getByRole("button", chip("일간"))).toBeVisible();
});

test("a failed character list shows an error, keeps the loaded cards and can be retried", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  // Set after the home screen has opened, so that the failure hits the character lists.
  await backend.operate({ faults: [{ path: "/home/characters", status: 500 }] });
  await openCharacters(page);
  await page.getByRole("button", chip("신작 랭킹")).click();
  await expect(page.getByText("목록을 불러오지 못했어요")).toBeVisible();
  await expect(page.getByRole("button", chip("일간"))).toBeVisible();

  // This replaces the earlier fault: the first page now loads on retry, while requests with a
  // cursor, those for further pages, fail.
  await backend.operate({ faults: [{ path: "cursor=", status: 503 }] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await page.getByText("한소희").hover();
  await scrollTo(page, "더 불러오지 못했어요");
  await backend.operate({ faults: [] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByText("더 불러오지 못했어요")).toHaveCount(0);
});

test("the adult ranking screen starts with the selected period and can change it", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn();
  await page.getByRole("button", chip("성인")).click();
  await page.getByRole("button", { name: "전체보기" }).click();
  await expect(page.getByRole("heading", { name: "성인 인기 랭킹" })).toBeVisible();
  await page.getByRole("button", chip("일간")).last().click();
  await page.getByText("월간", { exact: true }).click();
  await expect(page.getByRole("button", chip("월간"))).toBeVisible();
  await expect(page.getByText("벨벳 계약").last()).toBeVisible();
});

test("guests can open the character home and its lists from links", async ({ page }) => {
  // The last part of the path is arbitrary, and the list must open all the same, without signing
  // in.
  await page.goto("/character-trending/whatever");
  await expect(page.getByRole("heading", { name: "공식 크리에이터들의 뜨거운 신작" })).toBeVisible();
  await expect(page.getByText("만수")).toBeVisible();
});
