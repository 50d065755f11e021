/*
 * Takes an author through the life of a series: creating it from stories, ordering them, giving it
 * a cover, saving, publishing, unpublishing and deleting. Most tests define a small press helper
 * that clicks the last button of a name, as a dialog can repeat the labels of the form below it.
 * Requests are watched in the browser to verify the data and to prove that a double click saves
 * once. Waits for requests, responses and file choosers are created before the action that causes
 * them, otherwise they could miss it.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

test.use({ scenario: "creator" });

/**
 * A new series starts with a dialog about the cover policy. The confirmation is searched inside
 * that dialog, since the story selection after it has a "확인" too.
 */
async function beginSeries(page: Page) {
  await page.getByRole("button", { name: "새 시리즈", exact: true }).last().click();
  await page
    .getByRole("dialog", { name: "썸네일 정책을 확인해주세요" })
    .getByText("확인", { exact: true })
    .click();
}

test("a series can be created from ordered stories; cancelling and errors keep the form", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/user/jiu/series");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  await beginSeries(page);
  await page.getByRole("checkbox", { name: "벨벳 계약" }).click();
  await page.getByRole("checkbox", { name: "화성 감자 농장 관찰 일지" }).click();
  // The second tap hits the position of "발행".
  await page.getByRole("button", { name: "확인", exact: true }).dblclick();
  // Finding the title field shows that the form is still open and the second tap didn't publish.
  const title = page.getByRole("textbox", { name: "시리즈 제목" });
  await title.fill("먼 곳의 계약");

  // The first "취소" belongs to the form and raises the question. The second one is the last in the
  // document, so it answers the question and keeps the form.
  await press("취소");
  await expect(page.getByText("저장하지 않고 나가시겠어요?")).toBeVisible();
  await press("취소");
  await expect(page.getByText("저장하지 않고 나가시겠어요?")).toHaveCount(0);
  await expect(title).toHaveValue("먼 곳의 계약");

  await press("순서 변경");
  // "벨벳 계약" was ticked first; one ArrowDown moves it behind the other story. The request below
  // therefore lists mars-farm before velvet-contract.
  await page.getByRole("slider", { name: "벨벳 계약 순서" }).press("ArrowDown");
  await press("저장");
  // Answers the first attempt in the browser, before it reaches the backend. After that single use
  // the route no longer applies, and the second attempt goes through.
  await page.route(/story-series$/, (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await press("발행");
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(title).toHaveValue("먼 곳의 계약");
  // Buttons ignore a second press within 300 ms.
  await page.waitForTimeout(300);
  const sent = page.waitForRequest(
    (request) => request.method() === "POST" && /story-series$/.test(request.url()),
  );
  await press("발행");
  expect((await sent).postDataJSON()).toMatchObject({
    name: "먼 곳의 계약",
    initialStoryIds: ["mars-farm", "velvet-contract"],
    isPublishing: true,
  });
  await expect(page.getByText("시리즈를 발행했어요")).toBeVisible();
  await expect(page.getByRole("link", { name: /발행 먼 곳의 계약/ })).toBeVisible();
});

test("a draft uses a story's cover, is published and unpublished", async ({ openSignedIn }) => {
  const page = await openSignedIn("/story-series/back-row");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  // Returns the locator and leaves the click to the caller, because the entry's disabled state is
  // checked as well.
  const choose = (name: string) => page.getByRole("menuitemradio", { name, exact: true });
  await press("더보기");
  // Before the draft has a cover, the menu doesn't allow publishing it. Further down it is
  // published from the form, after a cover was taken from a story.
  await expect(choose("발행")).toBeDisabled();
  await choose("수정").click();
  await press("작품에서 선택");
  await page.getByRole("radio", { name: "3학년 7반에는" }).click();
  await press("확인");
  await expect(page.getByText("커버 이미지를 변경했어요")).toBeVisible();
  await press("확인");
  const title = page.getByRole("textbox", { name: "시리즈 제목" });
  await expect(title).toHaveValue(/^3학년/);
  // The padding on the right keeps a long title from running under the character count. The text
  // given to expect is shown if the check fails.
  await expect(title, "its letters end before their count").toHaveCSS("padding-right", "80px");
  await press("발행");
  await expect(page.getByRole("heading", { name: /^3학년/ })).toBeVisible();

  await press("더보기");
  // The exact match keeps "발행" and "발행 취소" apart.
  await choose("발행 취소").click();
  await expect(page.getByText("시리즈가 미발행 상태로 변경됐어요")).toBeVisible();
});

test("a published series is saved once and can be deleted", async ({ openSignedIn }) => {
  const page = await openSignedIn("/story-series/slow-lines");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  const choose = (name: string) => page.getByRole("menuitemradio", { name, exact: true }).click();
  // Collects the body of every change to a series from here on. Comparing with a list of one entry
  // fails both if the double click saves twice and if it saves nothing.
  const changes: object[] = [];
  page.on("request", (request) => {
    if (request.method() === "PATCH" && /story-series/.test(request.url()))
      changes.push(request.postDataJSON());
  });
  await press("더보기");
  await choose("수정");
  await page.getByRole("textbox", { name: "시리즈 제목" }).fill("느린 노선");
  await page.getByRole("button", { name: "발행" }).dblclick();
  await expect(page.getByRole("heading", { name: "느린 노선", exact: true })).toBeVisible();
  expect(changes).toEqual([expect.objectContaining({ name: "느린 노선" })]);

  await press("더보기");
  await choose("삭제");
  await press("확인");
  await expect(page.getByText("시리즈를 삭제했어요")).toBeVisible();
  // After the deletion the page must not ask for the series again and present it as missing.
  await expect(page.getByText("시리즈를 찾을 수 없어요")).toHaveCount(0);
});

test("a saved series can be reopened; publishing waits for the cover upload", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/user/jiu/series");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  await expect(page.getByRole("link", { name: /미발행 맨 뒷줄/ })).toBeVisible();
  await page.getByRole("link", { name: /느린 노선 안내/ }).click();
  await press("더보기");
  await page.getByRole("menuitemradio", { name: "수정" }).click();

  // Holds the upload back for a second, so that "발행" is pressed while it is still running. The
  // image address comes from the upload's answer, so a change that contains it can't have been
  // sent too early.
  await backend.operate({ faults: [{ path: "/common/image-upload", delayMs: 1000, times: 1 }] });
  const chooser = page.waitForEvent("filechooser");
  await press("업로드");
  await press("기기에서 가져오기");
  // A screenshot serves as a real PNG, so no image file has to be kept for the test.
  const photo = await page.screenshot();
  await (await chooser).setFiles({ name: "photo.png", mimeType: "image/png", buffer: photo });
  await press("확인");
  const sent = page.waitForRequest((request) => request.method() === "PATCH");
  await press("발행");
  expect((await sent).postDataJSON()).toMatchObject({ portraitImageUrl: expect.any(String) });
  await expect(page.getByText("시리즈를 저장했어요")).toBeVisible();
});

test("a cover can be selected from the library of generated images", async ({ openSignedIn }) => {
  const page = await openSignedIn("/story-series/back-row");
  await page.getByRole("button", { name: "더보기" }).click();
  await page.getByRole("menuitemradio", { name: "수정", exact: true }).click();
  await page.getByRole("button", { name: "업로드", exact: true }).click();
  await page.getByRole("button", { name: "라이브러리에서 가져오기" }).click();
  // Choosing a generated image uploads it as a cover too, and the answer tells its final address.
  const sent = page.waitForResponse((response) => response.url().endsWith("/common/image-upload"));
  await page.getByRole("button", { name: "이미지 2장" }).first().click();
  const { url } = (await (await sent).json()).data;
  // Compares only the last part of the path: an address ending in "/covers/a.png" is found by
  // "a.png". The image may thus be shown through another address that still contains the name.
  await expect(page.locator(`img[src*="${new URL(url).pathname.split("/").at(-1)}"]`)).toBeVisible();
});

test("publishing a new original asks for a confirmation; publishing a draft from the menu doesn't", async ({
  openSignedIn,
}) => {
  // Signs in as another author, for whose series the confirmation about originals appears.
  const page = await openSignedIn("/user/eunjae/series", "user-eunjae");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  const warning = page.getByText("타비오 오리지널 시리즈는 발행 후 취소·삭제가 제한됩니다. 계속하시겠어요?");
  await beginSeries(page);
  await page.getByRole("checkbox", { name: "천마의 과외 선생" }).click();
  await press("확인");
  await page.getByRole("textbox", { name: "시리즈 제목" }).fill("차와 검");
  await press("발행");
  await expect(warning).toBeVisible();
  // Declining the warning returns to the form, where the series can still be saved as a draft. The
  // last "취소" leaves the form without a question because everything has been saved.
  await press("취소");
  await press("저장");
  await expect(page.getByText("저장됐어요")).toBeVisible();
  await press("취소");

  await page.getByRole("link", { name: /미발행 차와 검/ }).click();
  await press("더보기");
  await page.getByRole("menuitemradio", { name: "발행", exact: true }).click();
  // The success message follows the menu entry directly; no confirmation is answered in between.
  await expect(page.getByText("시리즈를 발행했어요")).toBeVisible();
});
