import { expect, test } from "./test";

test("hashtags are blocked together, and let back one by one", async ({ openSignedIn }) => {
  const page = await openSignedIn("/me");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  await press("차단 관리");
  await expect(page.getByText("아직 차단한 스토리가 없어요")).toBeVisible();
  await page.getByRole("tab", { name: "해시태그" }).click();
  await press("차단할 해시태그 등록");

  const field = page.getByRole("textbox", { name: "해시태그" });
  for (const tag of ["좀비", " 좀비", "공포"]) {
    await field.fill(tag);
    await field.press("Enter");
    await expect(field).toBeFocused();
  }
  await expect(page.getByText("이미 등록된 해시태그입니다")).toBeVisible();
  await expect(page.getByText("#공포")).toBeVisible();
  await press("등록");
  await expect(page.getByText("해시태그를 차단했어요")).toBeVisible();
  await expect(page.getByText("좀비", { exact: true })).toBeVisible();

  await page.getByRole("button", { name: "차단 해제" }).first().click();
  await page.getByRole("dialog").getByRole("button", { name: "차단 해제" }).click();
  await expect(page.getByText("해시태그 차단을 해제했어요")).toBeVisible();
  await expect(page.getByText("공포", { exact: true })).toHaveCount(0);
  await expect(page.getByText("좀비", { exact: true })).toBeVisible();
});

test("a blocked hashtag's works leave the home at once", async ({ openSignedIn }) => {
  const page = await openSignedIn("/home");
  const work = page.getByText("다른 건 몰라도");
  await expect(work.first()).toBeVisible();
  await page.getByRole("tab", { name: "MY" }).click();
  await page.getByRole("button", { name: "차단 관리" }).click();
  await page.getByRole("tab", { name: "해시태그" }).click();
  await page.getByRole("button", { name: "차단할 해시태그 등록" }).click();
  const field = page.getByRole("textbox", { name: "해시태그" });
  await field.fill("괴담");
  await field.press("Enter");
  await page.getByRole("button", { name: "등록", exact: true }).click();
  await expect(page.getByText("해시태그를 차단했어요")).toBeVisible();
  await page.getByRole("button", { name: "뒤로 가기" }).click();
  await page.getByRole("tab", { name: "홈" }).click();
  await expect(page.getByText("전남친이 팀장으로 왔다").first()).toBeVisible();
  await expect(work).toHaveCount(0);
});

test("a blocked author's page says so, and lets them back", async ({ openSignedIn }) => {
  const page = await openSignedIn("/user/nari");
  await page.getByRole("button", { name: "더보기" }).first().click();
  await page.getByRole("menuitem", { name: "제작자 차단" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "차단", exact: true }).click();
  await expect(page.getByText("제작자가 차단되었어요")).toBeVisible();
  await page.goto("/feed/post-nari-1");
  await expect(page.getByText(/^내가 차단한 제작자의 피드예요/)).toBeVisible();
  await expect(page.getByLabel("댓글 쓰기")).toHaveCount(0);
  await page.goto("/user/nari");
  await expect(page.getByText(/^차단한 제작자예요/)).toBeVisible();
  await expect(page.getByRole("button", { name: "팔로우", exact: true })).toHaveCount(0);
  await page.getByRole("button", { name: "차단 해제" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "차단 해제" }).click();
  await expect(page.getByRole("button", { name: "팔로우", exact: true })).toBeVisible();
  await expect(page.getByRole("link").first()).toBeVisible();
});
