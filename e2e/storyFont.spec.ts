/*
 * Picks another font in a chat room's settings and checks that the story text takes it while the
 * font screen is still open, and that the settings row names it afterwards.
 */
import { expect, test } from "./test";

test("the selected font of stories is kept", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/gate-janitor/chat-gate-janitor");
  await page.getByRole("button", { name: "채팅방 설정" }).click();
  await page.getByRole("button", { name: /^글꼴/ }).click();
  await expect(page.getByRole("radio", { name: "마루부리" })).toBeChecked();
  await page.getByRole("radio", { name: "나눔명조" }).click();
  await expect(page.getByText("북쪽 성의 서재에는")).toHaveCSS("font-family", /NanumMyeongjo/);
  await page.getByRole("button", { name: "뒤로 가기" }).last().click();
  await expect(page.getByRole("button", { name: /^글꼴.*나눔명조/ })).toBeVisible();
});
