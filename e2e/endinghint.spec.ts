/*
 * Opens the hint for a missing ending twice, closing it the first time and dismissing it the
 * second, and compares what the backend was told with what the page still shows.
 */
import { expect, test } from "./test";

test("a hint stays after its sheet was closed, and disappears when dismissed", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const button = page.getByRole("button", { name: /힌트/ });
  const sheet = page.getByRole("dialog", { name: "엔딩 힌트" });
  const getCalls = () => backend.getRequests("POST /api/gen/v3/chats/chat-winter-duke/endings/hints");

  await button.click();
  await expect(sheet).toContainText("신부, 하루");
  // Opening reports one check, and closing the sheet must not count as a dismissal.
  await expect.poll(getCalls).toEqual([expect.stringMatching(/ending-3\/check$/)]);
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();

  await button.click();
  await expect(sheet).toContainText("신부, 하루");
  await sheet.getByRole("button", { name: "이 힌트 다시 보지 않기" }).click();
  await expect(sheet).toBeHidden();
  // The second opening may have reported another check, so the dismissal only has to be among the
  // calls.
  await expect.poll(getCalls).toContainEqual(expect.stringMatching(/ending-3\/dismiss$/));

  // The user has collected the other endings.
  await expect(button).toBeHidden();
});
