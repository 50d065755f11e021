/*
 * Exercises the search from typing to results: Korean input, recent and popular keywords, paging,
 * caching, tabs, tags and unusual addresses. The helpers look for visible elements because several
 * pages can be in the document at once. Tests reach a search either through the field or directly
 * by an address with the words in its path and the tab in initialTabKey. The backend fixture
 * serves both ways: operate sets failures or delays, and getRequests and getReceived tell what
 * arrived, which reveals repeated requests that the screen would hide.
 */
import type { Page } from "@playwright/test";
import { createKoreanKeyboard } from "./korean";
import { expect, test } from "./test";

/**
 * The visible filter is needed as a page that is kept in the document but hidden may have the same
 * field.
 */
const getField = (page: Page) => page.getByPlaceholder("검색어를 입력해 주세요.").filter({ visible: true });
const getTab = (page: Page, name: string) => page.getByRole("tab", { name });
/** Result cards. The home screen below has the same cards. */
const getCard = (page: Page, name: string | RegExp) =>
  page.getByRole("link", { name }).filter({ visible: true }).first();

/** Pages of the other tabs are rendered beside the current one. */
const countInFront = (elements: Element[]) => elements.filter((each) => !each.closest("[inert]")).length;

/**
 * fill replaces the former words at once, without composition. Tests about Korean composition use
 * the keyboard helper instead.
 */
async function search(page: Page, words: string) {
  await getField(page).fill(words);
  await getField(page).press("Enter");
}

test("Enter during Korean composition searches the whole word once", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/search");
  await expect(getField(page)).toBeFocused();
  const keyboard = await createKoreanKeyboard(page);
  await keyboard.type("북부 대공", { isOpen: true });
  await keyboard.pressEnter("공", { isSentTwice: true });
  await expect(getCard(page, /북부 대공은 겨울잠을 잔다/)).toBeVisible();
  await expect(getField(page)).toHaveValue("북부 대공");

  await page.getByRole("button", { name: "입력한 내용 지우기", exact: true }).click();
  await expect(getField(page)).toBeFocused();
  await keyboard.type("구미호", { isOpen: true });
  await keyboard.pressEnter("호");
  await expect(getCard(page, /구미호 바리스타/)).toBeVisible();
  // decodeURIComponent leaves "+" alone, so the space in "북부 대공" is still a plus sign in the
  // expected list. Splitting at "=" and taking the second piece works while the words are the
  // request's only parameter; another one would end up in the same piece.
  const asked = (await backend.getRequests("/page/search")).map(decodeURIComponent);
  // Two entries for two words: neither the unfinished syllables nor the repeated Enter may cause a
  // request of their own.
  expect(asked.map((request) => request.split("=")[1])).toEqual(["북부+대공", "구미호"]);

  // The searched words must outlive a reload, so they can't be kept in memory alone.
  await page.reload();
  await expect(getCard(page, /구미호 바리스타/)).toBeVisible();
  await expect(getField(page)).toHaveValue("구미호");
});

test("recent and popular keywords start a search, and recent ones can be deleted while the field is focused", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/search");
  await page.getByRole("button", { name: "2위 천마" }).click();
  await expect(getCard(page, /천마의 과외 선생/)).toBeVisible();
  await expect(getField(page)).toHaveValue("천마");

  await getField(page).click();
  // Tab has to reach these buttons in this order while the keyword list stays open, although the
  // field itself loses the focus.
  for (const name of ["입력한 내용 지우기", "최근 검색어 전체 삭제"]) {
    await page.keyboard.press("Tab");
    await expect(page.getByRole("button", { name, exact: true })).toBeFocused();
  }
  // Tab moved the focus to a button, so the field is clicked again before a single keyword is
  // deleted.
  await getField(page).click();
  await page.getByRole("button", { name: "천마 지우기" }).click();
  // The exact name matters: "천마" is also part of "천마 지우기" and "2위 천마".
  await expect(page.getByRole("button", { name: "천마", exact: true })).toHaveCount(0);
  await getField(page).blur();
  // Deleting the keyword of the current search removes it from the list only; its results are
  // still there once the field is left.
  await expect(getCard(page, /천마의 과외 선생/)).toBeVisible();
  await getField(page).click();
  await page.getByRole("button", { name: "카시안 지우기" }).click();
  await expect(page.getByRole("button", { name: "카시안", exact: true })).toHaveCount(0);
  // Deleting must not take the focus from the field, as the list would close before the next
  // keyword could be pressed.
  await expect(getField(page)).toBeFocused();
  await page.getByRole("button", { name: "궁중", exact: true }).click();
  await expect(getCard(page, /수라간 귀신이 간을 본다/)).toBeVisible();

  await page.getByRole("button", { name: "입력한 내용 지우기", exact: true }).click();
  await page.getByRole("button", { name: "최근 검색어 전체 삭제" }).click();
  await expect(page.getByText("최근 검색어가 없어요.")).toBeVisible();
});

test("results load page by page in the selected order and are cached", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/search/이?initialTabKey=story");
  await page.getByRole("button", { name: "정확도 순" }).click();
  await page.getByText("최신순").click();
  // With a limit of 20, cursor 20 stands for the second page. The order is part of the text, so a
  // page requested in the former order wouldn't count.
  const next = "sort=createdAt.desc&type=story&limit=20&cursor=20";
  // Wheel events go to whatever is under the mouse, so it is first placed over the results.
  await getCard(page, /#/).hover();
  // Scrolls on until the second page has been requested. Exactly one request is demanded: if it
  // were sent twice, the block would never pass.
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    expect(await backend.getRequests(next)).toHaveLength(1);
  }).toPass();

  // Without responses, the results must come from the cache.
  await backend.operate({ faults: [{ path: "search", delayMs: 60_000 }] });
  await getField(page).click();
  await expect(page.getByText("최근 검색어", { exact: true })).toBeVisible();
  await getField(page).blur();
  await expect(getCard(page, /#/)).toBeVisible();
  await expect(page.getByRole("button", { name: "최신순" })).toBeVisible();
});

test("rejected, failed, loading and empty searches have their own states", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/search/병신");
  const refused = page.getByText("검색어를 확인해주세요");
  const failed = page.getByText("검색 결과를 불러오지 못했어요");
  const nothing = page.getByText("검색 결과가 없어요");
  // Each tab must show the refusal itself. Tabs visited earlier stay in the document, so the
  // message can exist several times, and countInFront leaves out those in inert pages. The poll is
  // needed because evaluateAll reads the page once and doesn't retry.
  for (const name of ["스토리", "시리즈", "캐릭터", "계정", "해시태그", "전체"]) {
    await getTab(page, name).click();
    await expect.poll(() => refused.evaluateAll(countInFront)).toBe(1);
  }
  await search(page, "뷁뷁");
  await expect(nothing).toBeVisible();
  await expect(page.getByRole("button", { name: "1위 북부 대공" })).toBeVisible();

  await backend.operate({ faults: [{ path: "search", status: 500 }] });
  await search(page, "천마");
  await expect(failed).toBeVisible();
  // Replaces the failure with a delay of three seconds, long enough to see the progress bar and to
  // check that a pending search isn't taken for an empty one.
  await backend.operate({ faults: [{ path: "search", delayMs: 3000 }] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByRole("progressbar", { name: "불러오는 중" })).toBeVisible();
  await expect(nothing).toHaveCount(0);
  await expect(getCard(page, /천마의 과외 선생/)).toBeVisible();
});

test("the overview keeps its position while other tabs and sheets are open", async ({
  openSignedIn,
  backend,
}) => {
  // Only the character section fails, so the overview has to show its error beside the stories
  // that did load.
  await backend.operate({ faults: [{ path: "type=character", status: 500 }] });
  const page = await openSignedIn("/search/천마");
  const failure = page.getByText("캐릭터를 불러오지 못했어요");
  const story = getCard(page, /천마의 과외 선생/);
  await expect(failure).toBeVisible();
  await backend.operate({ faults: [] });
  // The promise runs its callback at once, so answer is already the real resolver when the route
  // below is set up. The empty function is just a starting value.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Holds the repeated character request until answer() is called. The disabled button and the
  // stories can then be checked during loading without depending on time.
  await page.route(/type=character/, async (route) => {
    await isAnswered;
    await route.continue();
  });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByRole("button", { name: "다시 시도" })).toBeDisabled();
  await expect(story).toBeVisible();
  answer();
  await expect(failure).toBeHidden();

  // Focusing the field puts the keywords in front of the results. The sheet then opens over the
  // keywords, which must remain visible behind it while the story stays hidden.
  await getField(page).click();
  await page.getByRole("button", { name: "추천 기준 안내" }).click();
  await expect(page.getByText("사용자별 맞춤 추천 기준")).toBeVisible();
  await expect(page.getByText("실시간 인기 검색어")).toBeVisible();
  await expect(story).toBeHidden();
});

test("a link with special characters opens a search safely", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn();
  // Markup with slashes and a percent sign, a lone "#" that would start a fragment if it weren't
  // encoded, and a text of 300 characters.
  const texts = ["../<img src=x onerror=alert(1)>100%", "#", "가".repeat(300)];
  for (const text of texts) {
    // Plain objects inherit a property named "constructor", so a tab looked up by this key without
    // an own-property check would seem to exist.
    const params = "initialTabKey=constructor&entryPoint=x";
    await page.goto(`${backend.url}/search/${encodeURIComponent(text)}?${params}`);
    await expect(getField(page)).toHaveValue(text);
    await expect(page.getByText("검색 결과가 없어요")).toBeVisible();
  }
  // Here the percent sign is left unencoded on purpose. "%" without two hex digits makes
  // decodeURIComponent throw, yet the field must show "100%".
  await page.goto(`${backend.url}/search/100%`);
  await expect(getField(page)).toHaveValue("100%");
});

test("a tag searches its works, also from a page opened by the search", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/search/유령?initialTabKey=tags");
  await getCard(page, /^유령/).click();
  await expect(getField(page)).toHaveValue("#유령");
  await getCard(page, /유령과 함께 쓰는 온실/).click();
  // Reads the received events anew at each call and keeps the properties of those with the given
  // name, in order of arrival.
  const getSent = async (name: string) => {
    const sent = (await backend.getReceived("pomaro")) as { eventName: string; eventProperties: object }[];
    return sent.filter(({ eventName }) => eventName === name).map(({ eventProperties }) => eventProperties);
  };
  // Events may arrive some time after the click, hence the poll. Once the click is there, the last
  // finished search can be read without waiting.
  await expect.poll(() => getSent("click_character_card")).toHaveLength(1);
  const found = (await getSent("search_character_home_done")).at(-1);
  // The field shows "#유령", but the event carries the word without its sign and tells the origin by
  // entry_point.
  expect(found).toMatchObject({ entry_point: "hashtag", search_keyword: "유령", tab_name: "전체" });

  await page.getByRole("link", { name: "#힐링", exact: true }).click();
  await expect(getField(page)).toHaveValue("#힐링");
  await expect(getCard(page, /#힐링/)).toBeVisible();
  // The first step back returns to the work, the second to the tag search it was opened from, so
  // following a tag must add to the history and not replace an entry.
  await page.goBack();
  await expect(page.getByRole("link", { name: "#힐링", exact: true })).toBeVisible();
  await page.goBack();
  await expect(getField(page)).toHaveValue("#유령");
});

// The group has no title; it only limits the other scenario to this test.
test.describe(() => {
  test.use({ scenario: "manyMatches" });

  test("profiles load page by page and can be retried", async ({ openSignedIn, backend }) => {
    // The first page loads, and the one after 20 profiles fails until the faults are cleared.
    await backend.operate({ faults: [{ path: "cursor=20", status: 500 }] });
    const page = await openSignedIn("/search/책갈피?initialTabKey=profiles");
    // Each round scrolls and looks for 200 ms, then repeats after 100 ms. The match is exact
    // because "책갈피 1" is also the beginning of "책갈피 10".
    const scrollTo = async (name: string) => {
      const wanted = page.getByText(name, { exact: true });
      await expect(async () => {
        await page.mouse.wheel(0, 3000);
        await expect(wanted).toBeInViewport({ timeout: 200 });
      }).toPass({ intervals: [100] });
    };
    await getCard(page, "책갈피 45").hover();
    await scrollTo("더 불러오지 못했어요");
    await backend.operate({ faults: [] });
    await page.getByRole("button", { name: "다시 시도" }).click();
    await scrollTo("책갈피 1");
  });
});
