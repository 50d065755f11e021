/*
 * Follows one chat profile from its form to its use in a room and its deletion. Cards are found by
 * the name they contain, and the text "현재" shows which profile the room uses. The steps build on
 * each other: the rejected name has to survive a cancelled exit before it is corrected and saved.
 */
import { expect, test } from "./test";

test("a chat profile is created, used in one room and kept when leaving the form is cancelled", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await page.getByRole("button", { name: "채팅방 설정" }).click();
  await page.getByRole("button", { name: /^대화 프로필/ }).click();
  const card = (name: string) => page.getByTestId("chat-profile").filter({ hasText: name });
  await expect(card("지우")).toContainText("현재");

  await page.getByRole("button", { name: "프로필 추가" }).click();
  const name = page.getByLabel("이름", { exact: true });
  const add = page.getByRole("button", { name: "추가", exact: true });
  await name.fill("은하수!");
  await add.click();
  await expect(page.getByText("이름에는 특수문자를 사용할 수 없습니다")).toBeVisible();
  // Going back with unsaved input asks first; choosing to continue has to leave the field as it
  // was.
  await page.goBack();
  await page.getByRole("button", { name: "계속 작성" }).click();
  await expect(name).toHaveValue("은하수!");
  await name.fill("은하수");
  // Otherwise both presses count as a double tap.
  await page.waitForTimeout(600);
  // A double click must add one profile. With two, the card locator below would match twice and
  // its click would fail.
  await add.dblclick();
  await expect(page.getByText("대화 프로필이 추가되었어요")).toBeVisible();

  await card("은하수").getByRole("radio").click();
  await page.getByRole("button", { name: "변경하기" }).click();
  await expect(card("은하수")).toContainText("현재");
  // A room whose profile was deleted uses the representative one.
  await card("은하수").getByRole("button", { name: "은하수 더보기" }).click();
  await page.getByRole("menuitem", { name: "삭제" }).click();
  await page.getByRole("button", { name: "삭제하기" }).click();
  await expect(card("은하수")).toHaveCount(0);
  await expect(card("지우")).toContainText("현재");
  // Screens further down the stack can keep their own back button in the document, so take the
  // visible one.
  await page.getByRole("button", { name: "뒤로 가기" }).filter({ visible: true }).click();
  await expect(page.getByRole("button", { name: /^대화 프로필.*지우/ })).toBeVisible();
});
