/*
 * Walks through a chat's image library, once to view and delete pictures and once to recover from
 * failed loading. The counts in the chat's settings serve as the check that the library and the
 * settings agree.
 */
import { expect, test } from "./test";

test("the library shows collected, locked and generated images, and deletes an image of another chat", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/episode-chat/class-3-7/chat-class-3-7");
  const images = page.getByTestId("library-image");
  const viewer = page.getByRole("dialog", { name: "이미지 크게 보기" });
  await page.getByRole("button", { name: "채팅방 설정" }).click();
  await page.getByText("이미지 보관함(4/7)").click();

  // The second image is locked: it shows a tip and offers no saving. The arrow key then leads to
  // the first, a collected one, which can be saved but not deleted.
  await images.nth(1).click();
  await expect(viewer.getByText("[Tip] 먼저 이름을 불러 주면 표정이 달라져요")).toBeVisible();
  await expect(viewer.getByRole("button", { name: "저장" })).toHaveCount(0);
  await page.keyboard.press("ArrowLeft");
  await expect(viewer.getByRole("button", { name: "저장" })).toBeVisible();
  await expect(viewer.getByRole("button", { name: "삭제" })).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(viewer).toHaveCount(0);

  await page.getByRole("button", { name: "생성된 이미지", exact: true }).click();
  await expect(images).toHaveCount(3);
  // The last image was generated in a branch of this chat.
  await images.last().click();
  await viewer.getByRole("button", { name: "삭제" }).click();
  // The viewer's own delete button has the same name; the confirmation's comes last.
  await page.getByRole("button", { name: "삭제", exact: true }).last().click();
  await expect(images).toHaveCount(2);
  // Screens beneath stay in the page with back buttons of their own, so only the visible one may
  // match.
  await page.getByRole("button", { name: "뒤로 가기" }).filter({ visible: true }).click();
  // Deleting lowers both numbers, from 4/7 to 3/6, as the image also leaves the total.
  await expect(page.getByText("이미지 보관함(3/6)")).toBeVisible();
});

test("collections that fail to load in a chat's settings can be retried", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/class-3-7/chat-class-3-7");
  // Set after the chat has opened, so that only the two collections fail.
  await backend.operate({
    faults: [
      { path: "/collected-endings/story-snapshots", status: 500 },
      { path: "/collected-images", status: 500 },
    ],
  });
  await page.getByRole("button", { name: "채팅방 설정" }).click();
  await expect(page.getByText("엔딩 컬렉션을 불러오지 못했어요")).toBeVisible();
  await expect(page.getByText("이미지 보관함을 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  const retry = page.getByRole("button", { name: "다시 시도" });
  await retry.last().click();
  await expect(page.getByText("이미지 보관함(4/7)")).toBeVisible();
  // Only one retry button is left once the images have loaded; with two, this click would be
  // refused as ambiguous.
  await retry.click();
  await expect(page.getByText(/^엔딩 컬렉션\(/)).toBeVisible();
});
