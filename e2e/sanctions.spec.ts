/*
 * Checks in a real browser what an author can do on the page of their own works: ask for a
 * restriction to be lifted, read its reason, apply for the originals programme and reach the
 * settings after an expired age check. Each test starts with openWorks, which signs in and
 * dismisses the notice that would otherwise cover the page. From there the tests act through
 * visible labels, while backend.operate makes chosen requests fail. What was really sent is read
 * from the browser's own requests, so a form that sends twice is noticed even when the screen
 * looks right.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

test.use({ scenario: "creator" });

/**
 * Takes the last match in document order, because a label such as "확인" or "닫기" can be on the page
 * and again in a sheet that comes later in the document.
 */
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last().click();

/** The sheet about the originals programme opens once for certified creators. */
async function openWorks(openSignedIn: (path: string, userId?: string) => Promise<Page>, userId?: string) {
  const page = await openSignedIn("/my-character", userId);
  await expect(page.getByText("타비오 오리지널 안내")).toBeVisible();
  await press(page, "확인");
  // The notice has to be gone before a test continues, or the next press of "확인" could hit it
  // instead of the intended sheet.
  await expect(page.getByText("타비오 오리지널 안내")).toHaveCount(0);
  return page;
}

test("a release request is sent once, and keeps its text and photos after a failure", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openWorks(openSignedIn);
  const requestButton = page.getByRole("button", { name: "해제 요청", exact: true }).first();
  await requestButton.click();
  const description = page.getByRole("textbox", { name: "상세 내용" });
  const send = page.getByRole("button", { name: "제출", exact: true });
  await expect(send).toBeDisabled();
  await description.fill("등장인물의 전화번호를 지웠어요.");
  const photo = (name: string) => ({ name, mimeType: "image/png", buffer: Buffer.from(PIXEL, "base64") });
  // The wait starts before the press, since a file chooser that opens earlier than the wait would
  // be missed.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "이미지 추가");
  await (await chooser).setFiles([photo("a.png"), photo("b.png")]);
  await expect(page.getByRole("img", { name: /첨부한 이미지/ })).toHaveCount(2);

  // Closing a form that has been filled in asks first. "계속 작성" must lead back to the same form,
  // whose text is compared again after the failure below.
  await press(page, "닫기");
  await expect(page.getByText("작성을 그만두시겠어요?")).toBeVisible();
  await press(page, "계속 작성");
  await expect(page.getByText("작성을 그만두시겠어요?")).toHaveCount(0);

  // With times: 1 the fault is used up by the first submission, so the second one reaches the
  // backend normally.
  await backend.operate({ faults: [{ path: "/appear", status: 500, times: 1 }] });
  await send.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(description).toHaveValue("등장인물의 전화번호를 지웠어요.");
  // Recording starts after the failed attempt, so the list holds just what the double click
  // causes. Exactly one entry with both images shows that the second click was ignored and that
  // the photos survived the failure.
  const sent: object[] = [];
  page.on("request", (request) => {
    if (request.method() === "POST" && request.url().endsWith("/appear")) sent.push(request.postDataJSON());
  });
  await expect(send).toBeEnabled();
  await send.dblclick();
  await expect(page.getByText("정상적으로 제출되었습니다.")).toBeVisible();
  await expect(description).toHaveCount(0);
  expect(sent).toEqual([
    { description: "등장인물의 전화번호를 지웠어요.", images: [expect.any(String), expect.any(String)] },
  ]);

  // The button is marked with aria-disabled and still reacts to clicks. An ordinary Playwright
  // click would wait for it to become enabled, so the event is dispatched directly.
  await expect(requestButton).toHaveAttribute("aria-disabled", "true");
  // The disabled button still explains why.
  await requestButton.dispatchEvent("click");
  await expect(page.getByText("해제 요청은 한 번만 가능해요")).toBeVisible();
  await expect(description).toHaveCount(0);
});

test("the reason of a restriction opens the release request, even if its status failed to load", async ({
  openSignedIn,
  backend,
}) => {
  // Without times this fault stays until the list is replaced by an empty one, so the reason has
  // to appear while the status keeps failing.
  await backend.operate({ faults: [{ path: "/audits/story/targets/ghost-greenhouse", status: 500 }] });
  const page = await openWorks(openSignedIn);
  await page.getByRole("button", { name: "유령과 함께 쓰는 온실", exact: true }).click();
  await expect(page.getByText("운영정책에 따라 수정이 필요해요")).toBeVisible();
  await press(page, "확인");
  await expect(page.getByText("운영정책에 따라 수정이 필요해요")).toHaveCount(0);
  await page.getByRole("button", { name: "사유 안내" }).last().click();
  await expect(page.getByText("'유령과 함께 쓰는 온실'작품을")).toBeVisible();
  await expect(page.getByText("저작권 침해")).toBeVisible();
  // Lifted before the form is opened, so the test only demands that the earlier failure doesn't
  // block the way to it.
  await backend.operate({ faults: [] });
  await press(page, "수정 제출");
  await expect(page.getByRole("textbox", { name: "상세 내용" })).toBeVisible();
});

test("an originals application is sent once, with digits only, and the work shows its status", async ({
  openSignedIn,
}) => {
  const page = await openWorks(openSignedIn);
  await page.getByText("오리지널 신청").first().click();
  const apply = page.getByRole("button", { name: "신청하기" });
  await page.getByRole("textbox", { name: "이메일" }).fill("jiu@reader.example");
  // An email alone isn't enough; the phone number is required too.
  await expect(apply).toBeDisabled();
  await page.getByRole("textbox", { name: "연락처" }).fill("010-1234-5678");
  // The typed "010-1234-5678" has 13 characters, but the counter leaves out the two hyphens and
  // shows 11 of 11. The request below carries the same 11 digits.
  await expect(page.getByText("11/11")).toBeVisible();
  await press(page, "닫기");
  await press(page, "계속 작성");
  await expect(page.getByText("작성을 그만두시겠어요?")).toHaveCount(0);
  await apply.click();
  // Waiting begins after "신청하기" was clicked, so it is the confirmation that has to send the
  // application.
  const request = page.waitForRequest((each) => each.url().endsWith("/originals/submissions"));
  await press(page, "확인");
  expect((await request).postDataJSON()).toEqual({
    contentId: "story-mars-farm",
    email: "jiu@reader.example",
    phoneNumber: "01012345678",
  });
  await expect(page.getByText("타비오 오리지널 신청을 완료했어요")).toBeVisible();
  await expect(page.getByText("심사중...")).toHaveCount(2);
});

test("an author whose age verification has expired is sent to the settings", async ({ openSignedIn }) => {
  const page = await openWorks(openSignedIn, "user-haneul");
  await page.getByRole("button", { name: "저주를 새기는 타투숍", exact: true }).click();
  await expect(page.getByText("민감한 콘텐츠예요")).toBeVisible();
  await press(page, "설정 변경");
  await expect(page.getByRole("heading", { name: "MY" })).toBeVisible();
});

/**
 * Read by photo() while a test runs. By then the whole module has been evaluated, so the constant
 * may stand below the tests that use it.
 */
const PIXEL =
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==";
