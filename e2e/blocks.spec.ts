/*
 * Blocks two hashtags in one go from the profile's block settings, then unblocks one and checks
 * that the other stays.
 */
import { expect, test } from "./test";

test("several hashtags are blocked together and unblocked one by one", async ({ openSignedIn }) => {
  const page = await openSignedIn("/me");
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
  await press("차단 관리");
  await expect(page.getByText("아직 차단한 스토리가 없어요")).toBeVisible();
  await page.getByRole("tab", { name: "해시태그" }).click();
  await press("차단할 해시태그 등록");

  const field = page.getByRole("textbox", { name: "해시태그" });
  // The second entry differs from the first only by a leading space and must be refused as a
  // duplicate, which leaves two tags.
  for (const tag of ["좀비", " 좀비", "공포"]) {
    await field.fill(tag);
    await field.press("Enter");
    // Focus stays in the field, so the next tag can be typed at once.
    await expect(field).toBeFocused();
  }
  await expect(page.getByText("이미 등록된 해시태그입니다")).toBeVisible();
  await expect(page.getByText("#공포")).toBeVisible();
  await press("등록");
  await expect(page.getByText("해시태그를 차단했어요")).toBeVisible();
  await expect(page.getByText("좀비", { exact: true })).toBeVisible();

  // The first button belongs to 공포, the tag entered last, as the checks below show.
  await page.getByRole("button", { name: "차단 해제" }).first().click();
  await page.getByRole("dialog").getByRole("button", { name: "차단 해제" }).click();
  await expect(page.getByText("해시태그 차단을 해제했어요")).toBeVisible();
  await expect(page.getByText("공포", { exact: true })).toHaveCount(0);
  await expect(page.getByText("좀비", { exact: true })).toBeVisible();
});
