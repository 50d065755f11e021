/*
 * Tests how an author manages works in a list of their own: changing visibility, publishing,
 * deleting, and what is shown when the server fails. The author's tests run with the creator
 * scenario and first close a sheet that opens over the list; then they open a work's menu and
 * choose from it. The backend can be told to delay or fail requests, which shows the order of
 * changes and the way back after an error. The last test goes without that scenario and ends at
 * the invitation to create a first work.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

/** The sheet about the originals programme opens once for certified creators. */
async function closeOriginalsInfo(page: Page) {
  await expect(page.getByText("타비오 오리지널 안내")).toBeVisible();
  await page.getByRole("button", { name: "확인", exact: true }).click();
  // Waits until the sheet is gone, so it can't catch the clicks that follow.
  await expect(page.getByText("타비오 오리지널 안내")).toHaveCount(0);
}
/**
 * The exact name matters: "공개로 변경" is also part of "비공개로 변경", and a loose match would find both
 * rows.
 */
const choose = (page: Page, name: string) => page.getByRole("menuitem", { name, exact: true }).click();
const filter = (page: Page, name: string) => page.getByRole("menuitemradio", { name, exact: true }).click();

test.describe("an author", () => {
  test.use({ scenario: "creator" });

  test("makes a work private, filters by visibility and deletes the work", async ({ openSignedIn }) => {
    const page = await openSignedIn("/my-character");
    await closeOriginalsInfo(page);
    // Exact as well, because the name of the work's menu button begins with the same title.
    const work = page.getByRole("button", { name: "만조에만 만나는 사이", exact: true });
    await expect(work).toContainText("링크공개");
    const more = page.getByRole("button", { name: "만조에만 만나는 사이 더보기" });
    await more.click();
    // The rows are compared in number and order; a work shared by link can become either public or
    // private.
    await expect(page.getByRole("menuitem")).toHaveText([
      "수정",
      "삭제",
      "공개로 변경",
      "비공개로 변경",
      "취소",
    ]);
    await choose(page, "비공개로 변경");
    await expect(page.getByText("비공개로 변경되었어요")).toBeVisible();

    await page.getByRole("button", { name: "공개 여부" }).click();
    await filter(page, "비공개");
    await expect(work).toContainText("비공개");
    await more.click();
    await choose(page, "삭제");
    const remove = page.getByRole("button", { name: "삭제하기" });
    const name = page.getByRole("textbox", { name: "작품 이름" });
    // With two spaces it isn't the work's name, so deleting stays disabled.
    await name.fill("만조에만 만나는  사이");
    await expect(remove).toBeDisabled();
    await name.fill("만조에만 만나는 사이");
    await remove.click();
    await expect(page.getByText("작품이 삭제되었어요")).toBeVisible();
    await expect(work).toHaveCount(0);
  });

  test("changes the visibility twice, and the last change counts", async ({ openSignedIn, backend }) => {
    const page = await openSignedIn("/my-character");
    await closeOriginalsInfo(page);
    const answered: string[] = [];
    page.on("response", (answer) => {
      const request = answer.request();
      if (request.method() === "PATCH" && request.url().endsWith("/v2"))
        answered.push(request.postDataJSON().visibility);
    });
    // The first change is answered 3 seconds late. Were both requests sent at once, the answers
    // would come as public, private.
    await backend.operate({ faults: [{ path: "/tidal-mermaid/v2", delayMs: 3000, times: 1 }] });
    for (const change of ["비공개로 변경", "공개로 변경"]) {
      await page.getByRole("button", { name: "만조에만 만나는 사이 더보기" }).click();
      await choose(page, change);
    }
    await expect.poll(() => answered).toEqual(["private", "public"]);
  });

  test("publishes a fan fiction only after the consent", async ({ openSignedIn }) => {
    const page = await openSignedIn("/my-character");
    await closeOriginalsInfo(page);
    await page.getByRole("button", { name: "공개 여부" }).click();
    await filter(page, "비공개");
    const more = page.getByRole("button", { name: "북부 대공의 봄맞이 대청소 더보기" });
    const publish = page.getByRole("button", { name: "발행", exact: true });
    const agree = page.getByRole("checkbox", { name: /모두 확인하였으며/ });
    await more.click();
    await choose(page, "공개로 변경");
    // Consent is given and then cancelled, to see below that it isn't kept.
    await agree.click();
    await expect(publish).toBeEnabled();
    await page.getByRole("button", { name: "취소", exact: true }).click();
    await expect(agree).toHaveCount(0);

    // The checkbox is unchecked each time.
    await more.click();
    await choose(page, "공개로 변경");
    await expect(publish).toBeDisabled();
    await agree.click();
    await publish.click();
    await expect(page.getByText("공개로 변경되었어요")).toBeVisible();
  });

  test("deletes an unnamed draft, which stays after a failed request", async ({ openSignedIn, backend }) => {
    const page = await openSignedIn("/my-character");
    await closeOriginalsInfo(page);
    await page.getByRole("button", { name: "미등록" }).click();
    await expect(page.getByRole("button", { name: /더보기$/ })).toHaveCount(3);
    await page.getByRole("button", { name: "빈 스토리 더보기" }).click();
    await choose(page, "삭제");
    await page.getByRole("textbox", { name: "작품 이름" }).fill("빈 스토리");
    const remove = page.getByRole("button", { name: "삭제하기" });
    // One request fails; the dialog keeps the typed name, so the same button succeeds on the
    // second press.
    await backend.operate({ faults: [{ path: "/temp-stories", status: 500, times: 1 }] });
    await remove.click();
    await expect(page.getByText("오류가 발생했어요")).toBeVisible();
    await remove.click();
    await expect(page.getByText("작품이 삭제되었어요")).toBeVisible();
    await expect(page.getByRole("button", { name: /더보기$/ })).toHaveCount(2);
  });
});

test("a user without works can create one, and a failed list shows an error", async ({
  openSignedIn,
  backend,
}) => {
  // Without a count the fault stays until it is cleared below, so repeated requests fail too.
  await backend.operate({ faults: [{ path: "/content/me", status: 500 }] });
  const page = await openSignedIn();
  // The navigation entry may be a tab or a link, so either is accepted.
  await page
    .getByRole("tab", { name: "내 작품" })
    .or(page.getByRole("link", { name: "내 작품" }))
    .first()
    .click();
  await expect(page.getByText("목록을 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByText("나만의 작품을 만들어 보세요")).toBeVisible();
});
