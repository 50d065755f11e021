/*
 * Drives the image studio from prompt to finished picture against a backend whose speed, failures
 * and lost responses each test sets. The tests open the studio through the same helper, which also
 * confirms its notice, and then order, leave, retry, vary or delete pictures. Backend settings
 * have to be in place before the press they are meant to affect. Besides the screen, some tests
 * check the requests sent or the balance left.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

async function openStudio(page: Page) {
  await page.getByRole("button", { name: "이미지 만들기" }).click();
  await page.getByRole("button", { name: "내용을 확인했습니다." }).click();
  await expect(page.getByRole("radio", { name: "유화" })).toBeVisible();
}
/**
 * The variation tab brings a second field of this name, so tests that work there add `last()`; a
 * single match is required otherwise.
 */
const getField = (page: Page) => page.getByRole("textbox", { name: "이미지 설명" });
/**
 * The comma tells the order button, whose name goes on with the price, from the options button.
 * Only an enabled button matches, so a click waits until ordering is possible.
 */
const getOrderButton = (page: Page) =>
  page.getByRole("button", { name: /^이미지 생성, / }).and(page.locator(":enabled"));

test("a running job can be left and opened from the library", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 100 } });
  const page = await openSignedIn();
  await openStudio(page);
  await getField(page).fill("노을 지는 바다의 등대");
  await page.getByRole("button", { name: "프롬프트 헬퍼" }).click();
  // The helper must extend the prompt, not replace it: the typed text stays in front, followed by
  // a comma and at least one more character.
  await expect(getField(page)).toHaveValue(/^노을 지는 바다의 등대, ./);
  await page.getByRole("button", { name: "이미지 생성 옵션" }).click();
  await page.getByRole("radio", { name: "3개" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  // 285 for three pictures is 95 each; the 190 charged in the retry test equals two at that price.
  await expect(getOrderButton(page)).toHaveAccessibleName("이미지 생성, 페빗 285개");

  // Slowed down only now, after the helper has answered, so that the job is still running when the
  // library is opened.
  await backend.operate({ answers: { speed: 0.05 } });
  await getOrderButton(page).click();
  await expect(page.getByText("1분 가량 소요돼요")).toBeVisible();
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  await page.getByRole("button", { name: "이미지 만들기" }).click();
  await page.getByRole("button", { name: "이미지 라이브러리" }).click();
  await page.getByRole("button", { name: "만들고 있는 이미지" }).click();
  await expect(page.getByText("1분 가량 소요돼요")).toBeVisible();
});

test("a double press starts one job; after a failure the prompt is kept", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 9000, failedPictures: 1 } });
  const page = await openSignedIn();
  const orders: string[] = [];
  // Counts orders as they are sent, whatever their outcome. Listing requests carry a query after
  // this path and so don't match.
  page.on("request", (request) => {
    if (request.method() === "POST" && request.url().endsWith("/image-generations"))
      orders.push(request.url());
  });
  await openStudio(page);
  await getField(page).fill("안경을 쓴 드래곤");
  // The second press of a double click follows without another check that the button is enabled,
  // so the app itself has to ignore it.
  await getOrderButton(page).dblclick();
  await expect(page.getByText("이미지 생성에 실패했어요")).toBeVisible();
  await expect(getField(page)).toHaveValue("안경을 쓴 드래곤");
  expect(orders).toHaveLength(1);

  await getField(page).fill("안경을 쓴 드래곤과 고양이");
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  // Doesn't use `openStudio`, which would wait for the notice to confirm; this second visit goes
  // straight to the field.
  await page.getByRole("button", { name: "이미지 만들기" }).click();
  await expect(getField(page)).toHaveValue("안경을 쓴 드래곤과 고양이");

  // With the keyboard only.
  await getField(page).focus();
  for (const name of ["프롬프트 헬퍼", "이미지 생성 옵션", /^이미지 생성/]) {
    await page.keyboard.press("Tab");
    await expect(page.getByRole("button", { name }).and(page.locator(":focus"))).toBeVisible();
  }
  await expect(getOrderButton(page)).toBeEnabled();
  await page.keyboard.press("Enter");
  // The list still holds the first order, so 2 means exactly one new request. Polled, as the
  // request follows the key press with a delay.
  await expect.poll(() => orders.length).toBe(2);
});

test("a retry after a lost response is charged once", async ({ openSignedIn, backend }) => {
  const { accessToken } = await backend.signIn();
  // Asks the backend directly, so that the check doesn't depend on what the page displays.
  async function getBalance(): Promise<number> {
    const headers = { Authorization: `Bearer ${accessToken}` };
    return (await (await fetch(`${backend.url}/api/cash/cash`, { headers })).json()).data.quantity;
  }
  const balance = await getBalance();
  // The first order reaches the backend, but its response never gets to the page, which therefore
  // can't know that it was accepted.
  await backend.operate({
    answers: { speed: 9000, failedPictures: 0 },
    faults: [{ path: "/gen/image-generations", method: "POST", drop: "after" }],
  });
  const page = await openSignedIn();
  await openStudio(page);
  await getField(page).fill("등대와 갈매기");
  await getOrderButton(page).click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible({ timeout: 15_000 });
  await expect(getField(page)).toHaveValue("등대와 갈매기");
  // Without the fault the retry can succeed. The prompt isn't typed again, so the same order is
  // repeated.
  await backend.operate({ faults: [] });
  await getField(page).click();
  await getOrderButton(page).click();
  await expect(page.getByRole("toolbar", { name: "이미지 메뉴" })).toBeVisible();
  // Compared with the balance before both presses: charging twice would take 380.
  expect(await getBalance()).toBe(balance - 190);
});

test("an image can be liked, varied and deleted", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 9000, failedPictures: 0 } });
  const page = await openSignedIn();
  await openStudio(page);
  await page.getByRole("button", { name: "이미지 라이브러리" }).click();
  const liked = page.getByRole("tab", { name: "좋아요" });
  // Retry, as the sheet may still be opening.
  await expect(async () => {
    await liked.click();
    // The short timeout ends a failed attempt early, so that the tab is clicked again.
    await expect(liked).toHaveAttribute("aria-selected", "true", { timeout: 1000 });
  }).toPass();
  await page.getByRole("button", { name: "좋아요한 이미지" }).first().click();
  const like = page.getByRole("button", { name: "좋아요", exact: true });
  await expect(like).toHaveAttribute("aria-pressed", "true");
  await like.click();
  await expect(like).toHaveAttribute("aria-pressed", "false");

  await page.getByRole("button", { name: "변형하기" }).click();
  await expect(page.getByRole("tab", { name: "이미지 변형" })).toHaveAttribute("aria-selected", "true");
  await getField(page).last().fill("눈 내리는 밤으로");
  await getOrderButton(page).click();
  const menus = page.getByRole("toolbar", { name: "이미지 메뉴" });
  // One menu belongs to the original and one to its variation, which comes last.
  await expect(menus).toHaveCount(2);
  const confirm = page.getByRole("button", { name: "삭제", exact: true });
  async function removeVaried() {
    // Retry, as presses are ignored right after the dialog has closed.
    await expect(async () => {
      // An earlier attempt may have opened the dialog late. Pressing the menu again would then
      // fail, as the dialog covers it.
      if (!(await confirm.isVisible()))
        await menus.last().getByRole("button", { name: "삭제하기" }).click({ timeout: 2000 });
      await expect(confirm).toBeVisible({ timeout: 2000 });
    }).toPass();
    await confirm.click();
    await expect(confirm).toHaveCount(0);
  }
  await removeVaried();
  await expect(page.getByRole("tab", { name: "2번째 이미지" })).toHaveCount(1);
  await menus.last().getByRole("button", { name: "원본 이미지 빼기" }).click();
  await expect(page.getByText("업로드하거나 라이브러리에서 선택하세요")).toBeVisible();
});

test("a job selected while it was running can be varied", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  await page.route(/\/image-generations\?/, async (route) => {
    const response = await route.fetch();
    // Empties the thumbnail addresses but keeps the rest of the answer, as for a job that had no
    // thumbnails yet. The route is set before the studio opens, so the first list is changed too.
    const body = (await response.text()).replace(/("thumbnailImageUrl":)"[^"]*"/g, '$1""');
    await route.fulfill({ response, body });
  });
  await openStudio(page);
  await page.getByRole("tab", { name: "이미지 변형" }).click();
  await page.getByRole("button", { name: "라이브러리", exact: true }).click();
  await page.getByRole("button", { name: "이미지 2장" }).first().click();
  await expect(page.getByRole("toolbar", { name: "이미지 메뉴" })).toBeVisible();
  await getField(page).last().fill("더 어둡게");
  const order = page.waitForRequest((request) => /\/gen\/image-generations$/.test(request.url()));
  await getOrderButton(page).click();
  // The order has to carry the address of the full picture, as the thumbnail's is empty here.
  expect((await order).postDataJSON().originImageUrl).toMatch(/\/cdn\/generations\//);
});

test.describe("with many jobs", () => {
  test.use({ scenario: "manyPictures" });

  test("the library loads its last page", async ({ openSignedIn }) => {
    const page = await openSignedIn();
    await openStudio(page);
    await page.getByRole("button", { name: "이미지 라이브러리" }).click();
    // The wheel scrolls what is under the pointer, so the pointer has to be over the list first.
    await page
      .getByRole("button", { name: /^이미지 \d장/ })
      .first()
      .hover();
    // Scrolling to the end loads further jobs and makes the list longer, so this repeats until the
    // expected job shows up.
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      await expect(page.getByRole("button", { name: "이미지 3장" })).toBeVisible({ timeout: 500 });
    }).toPass();
  });
});
