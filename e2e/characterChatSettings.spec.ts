/*
 * Checks in one room that a generated image is requested once and can be deleted, and that changed
 * settings outlast a reload. Both tests reload the page on purpose, because what is shown
 * afterwards has to come from stored data and not from the page's memory.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const ROOM = "/single-character-chat/dubu/character-chat-dubu";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

test("an image of an answer is charged, and can be deleted", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 9000, failedPictures: 0 } });
  const page = await openSignedIn(ROOM);
  await button(page, "상황별 이미지 생성").click();
  await expect(page.getByText("90개 차감")).toBeVisible();
  await button(page, "생성").click();
  await expect(button(page, "이미지 저장")).toBeVisible();
  // An answer that has an image does not offer another answer; the button returns once the image
  // is deleted.
  await expect(button(page, "다른 답변 받기")).toBeHidden();

  await page.reload();
  await button(page, "이미지 삭제").click();
  await button(page, "삭제").click();
  await expect(button(page, "이미지 저장")).toBeHidden();
  await expect(button(page, "다른 답변 받기")).toBeVisible();
  // Counted at the end, so the reload and the deletion are covered too: neither may generate, and
  // charge for, a second image.
  expect(await backend.getRequests("POST /api/gen/situation-images/generate")).toHaveLength(1);
});

test("settings of a room are saved; a refused name stays in the field", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn(ROOM);
  await button(page, "채팅방 설정").click();
  const contact = page.getByRole("switch", { name: "먼저 보내는 메시지" });
  await contact.click();
  await expect(contact).not.toBeChecked();

  await button(page, "두부").click();
  const name = page.getByLabel("채팅방 이름", { exact: true });
  // Saving is disabled as long as the name is unchanged.
  await expect(button(page, "저장하기")).toBeDisabled();
  await name.fill("우리 집 두부");
  // Set after the room has loaded and limited to one use, so the first save is refused and a
  // repeated one succeeds.
  await backend.operate({
    faults: [{ path: "/character-chats/character-chat-dubu", status: 500, times: 1 }],
  });
  await button(page, "저장하기").click();
  await expect(page.getByRole("status")).toBeVisible();
  await expect(name).toHaveValue("우리 집 두부");
  // An early press counts as a double tap and is ignored, so press until it works.
  await expect(async () => {
    await button(page, "저장하기").click({ timeout: 1000 });
    await expect(name).toBeHidden({ timeout: 1000 });
  }).toPass();

  await page.reload();
  await expect(button(page, "우리 집 두부")).toBeVisible();
  await expect(contact).not.toBeChecked();
  await page.goto(ROOM);
  await expect(page.getByRole("heading", { name: "우리 집 두부" })).toBeVisible();
});
