/*
 * Follows one profile form through a refused picture, a refused name, a cancelled exit and a
 * failed save, and checks that the input survives. The steps share one page and build on each
 * other, with backend.operate switching the failures on in between. After the save has succeeded,
 * the edit page is loaded again to read the stored values.
 */
import { expect, test } from "./test";

test("errors in the profile form keep its image and texts", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/user/haneul/edit");
  const nickname = page.getByRole("textbox", { name: "닉네임" });
  const introduction = page.getByRole("textbox", { name: "자기소개" });
  const save = page.getByRole("button", { name: "등록하기" });
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const picture = page.getByRole("img", { name: "프로필 이미지" });
  await expect(nickname).toHaveValue("지우개가루");
  await expect(save).toBeDisabled();

  await backend.operate({ refusesPictures: true });
  const before = await picture.getAttribute("src");
  // The wait starts before the click and is awaited after it, or the event could pass unnoticed.
  const chooser = page.waitForEvent("filechooser");
  await button("수정").click();
  // A screenshot serves as a valid PNG, so no image file is needed.
  const photo = { name: "photo.png", mimeType: "image/png", buffer: await page.screenshot() };
  await (await chooser).setFiles(photo);
  await button("확인").click();
  await expect(page.getByText("등록할 수 없는 이미지예요")).toBeVisible();
  await expect(picture).toHaveAttribute("src", before ?? "");

  await nickname.fill("새 이름");
  await introduction.fill("");
  await save.click();
  await expect(page.getByText("이름에는 특수문자, 이모지, 자음, 모음을 사용할 수 없습니다")).toBeVisible();
  await nickname.fill("새이름");
  await button("뒤로 가기").click();
  await button("돌아가기").click();
  await expect(page.getByText("프로필 설정에서 나가시겠어요?")).toHaveCount(0);

  // Only one PATCH fails, so pressing save again can succeed.
  await backend.operate({
    faults: [{ path: "/profiles/profile-jiu", method: "PATCH", status: 500, times: 1 }],
  });
  await save.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(nickname).toHaveValue("새이름");
  await expect(async () => {
    if (await save.isVisible()) await save.click({ timeout: 500 });
    await expect(save).toHaveCount(0, { timeout: 2000 });
  }).toPass();

  await page.goto("/user/jiu/edit");
  await expect(nickname).toHaveValue("새이름");
  await expect(introduction).toHaveValue("");
  await button("삭제").click();
  await expect(picture).toHaveAttribute("src", /avatars/);
  await expect(save).toBeEnabled();
});
