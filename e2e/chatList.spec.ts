/*
 * Drives the chat list in a real browser: context menu actions, swiping, party chats, the stored
 * cache and bulk deletion. Rows are found by their accessible name, so a state such as pinned is
 * checked as an addition to the label instead of by looks. Failures and delays are set with
 * `backend.operate`, while the rename race holds one request in the browser itself. Faults and
 * listeners have to be in place before the action that sends the request.
 */
import type { Page } from "@playwright/test";
import { drags, dragUntil, getMiddle } from "./drag";
import { expect, test } from "./test";

/** Finds a row by the start of its accessibility label. */
const getRow = (page: Page, title: string) =>
  page.getByRole("button", { name: new RegExp(`^${title}(,|$)`) });

/**
 * Opens the row's context menu with a right click and picks an entry. `entry` matches part of the
 * item's name, as `exact` isn't set.
 */
async function choose(page: Page, title: string, entry: string) {
  await getRow(page, title).click({ button: "right" });
  await page.getByRole("menuitem", { name: entry }).click();
  // A menu that is still closing could take the click of the next call, so wait until it is gone.
  await expect(page.getByRole("menu")).toHaveCount(0);
}

/**
 * `getRow` puts the title into a pattern that has to end or be followed by a comma. This title
 * therefore finds the row both as it is and with ", 고정됨" added.
 */
const CHAT = "숲의 야간 진료소";

test("pinning and renaming a chat update the list and persist", async ({ openSignedIn }) => {
  const page = await openSignedIn("/chat-list");
  await choose(page, CHAT, "고정하기");
  await expect(getRow(page, `${CHAT}, 고정됨`)).toBeVisible();
  await choose(page, CHAT, "이름 변경하기");
  await page.getByRole("textbox", { name: "채팅방 이름" }).fill("올빼미 선생님");
  await page.keyboard.press("Enter");
  await expect(getRow(page, "올빼미 선생님, 고정됨")).toBeVisible();
  // Reloading drops what the page holds in memory, so pin and title have to come from storage or
  // the server.
  await page.reload();
  await getRow(page, "올빼미 선생님, 고정됨").waitFor();
});

test("a new chat title survives a list request in flight", async ({ openSignedIn }) => {
  const page = await openSignedIn("/chat-list");
  const character = page.getByRole("tab", { name: "캐릭터" });
  // A first visit loads the tab, so that on the second one its rows can be used while the next
  // list request is still held back.
  await character.click();
  await getRow(page, "카시안").waitFor();
  await page.getByRole("tab", { name: "스토리" }).click();

  // The promise below replaces this function at once, because its executor runs synchronously.
  // Calling `answer` later lets the held response go.
  let answer = () => {};
  const isRenamed = new Promise<void>((resolve) => (answer = resolve));
  const list = /character-chats\?/;
  await page.route(
    list,
    async (route) => {
      // Fetched before the wait, so this response still carries the old title however late it is
      // delivered.
      const response = await route.fetch();
      await isRenamed;
      // The app may have aborted the request.
      await route.fulfill({ response }).catch(() => {});
    },
    { times: 1 },
  );
  // Start listening before the click, or the request could be sent unnoticed.
  const isLoading = page.waitForRequest(list);
  await character.click();
  const old = await isLoading;
  await choose(page, "카시안", "이름 변경하기");
  const field = page.getByRole("textbox", { name: "채팅방 이름" });
  await field.fill("북부의 곰");
  // This waits for the list request that follows the rename. The held one matches the same
  // pattern, so it is excluded by its identity.
  const isLoadedAnew = page.waitForResponse(
    (response) => list.test(response.url()) && response.request() !== old,
  );
  await field.press("Enter");
  await getRow(page, "북부의 곰").waitFor();
  await isLoadedAnew;
  // The outdated response is released last, after the newer list has arrived. If the app applied
  // it, the row "카시안" would come back.
  answer();
  await expect(getRow(page, "카시안")).toHaveCount(0);
  await expect(getRow(page, "북부의 곰")).toBeVisible();
});

test("a deleted chat leaves the list, unless the request fails", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/chat-list");
  const row = getRow(page, "S급 게이트 청소부");
  await row.waitFor();
  // Measured once for both swipes, which works because the row has to stay in its place after the
  // failed deletion.
  const middle = await getMiddle(row);
  const swipeAway = async () => {
    // Without `exact`, "삭제" would also match the dialog's "삭제하기".
    const remove = page.getByRole("button", { name: "삭제", exact: true });
    await dragUntil(page, () => drags.finger(page, middle, { x: middle.x - 140, y: middle.y }), remove);
    await remove.click();
    await page.getByRole("button", { name: "삭제하기" }).click();
  };
  await backend.operate({ faults: [{ path: "/v3/chats/chat-", method: "DELETE", status: 500 }] });
  await swipeAway();
  await expect(page.getByText("채팅방 삭제 실패", { exact: true })).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(row).toBeVisible();

  // With the fault removed, the same gesture has to succeed.
  await backend.operate({ faults: [] });
  await swipeAway();
  await expect(row).toHaveCount(0);
  await expect(page.getByText("채팅방이 삭제되었어요")).toBeVisible();
});

test("a party can be pinned, and ended by its host after a warning", async ({ openSignedIn }) => {
  const page = await openSignedIn("/chat-list");
  await page.getByRole("tab", { name: "파티챗" }).first().click();
  const rules = "규칙 하나씩 맡아서 지키기. 어기는 사람이 음료수";
  await choose(page, rules, "고정하기");
  await getRow(page, `${rules}, 고정됨`).waitFor();
  // Unlike pinning, this entry leads to a warning that has to be confirmed before the row goes
  // away.
  await choose(page, "미래에서 온 편지 같이 뜯어요", "삭제하기");
  await expect(page.getByText("방장이 파티챗을 삭제하면 모든 참여자가 내보내지고")).toBeVisible();
  await page.getByRole("button", { name: "삭제하기" }).click();
  await expect(getRow(page, "미래에서 온 편지 같이 뜯어요")).toHaveCount(0);
  await expect(page.getByText("파티챗이 삭제되었어요")).toBeVisible();
});

test("the tab shows cached chats first, then the server's", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/chat-list");
  await getRow(page, "궤도 우체국").waitFor();
  // The cache is saved after one second.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage).includes("getChatRoomListV2")))
    .toBe(true);
  // Holding the list back for three seconds leaves time to see the cached title. Without the delay
  // the new title could replace it before the check.
  await backend.operate({ faults: [{ path: "/v3/chats?", delayMs: 3000, times: 1 }] });
  const { accessToken } = await backend.signIn();
  // Renames the chat past the page, so that the page's cache keeps the old title while the server
  // has the new one.
  await fetch(`${backend.url}/api/gen/v3/chats/chat-orbit-letters`, {
    method: "PATCH",
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify({ title: "미래의 나에게" }),
  });
  await page.reload();
  // The order matters: the old title can come from the cache alone, and the new one from the
  // delayed answer alone.
  await getRow(page, "궤도 우체국").waitFor();
  await getRow(page, "미래의 나에게").waitFor();
});

test.describe("with several pages", () => {
  test.use({ scenario: "manyChats" });

  test("character chats of several pages can be selected and deleted together", async ({ openSignedIn }) => {
    const page = await openSignedIn("/chat-list");
    await page.getByRole("tab", { name: "캐릭터" }).click();
    await page.getByRole("button", { name: "편집" }).click();
    const boxes = page.getByRole("checkbox");
    await boxes.first().waitFor();
    await page.getByRole("button", { name: "전체 선택" }).click();
    // Reaching the last row makes the list load its next page.
    await boxes.last().scrollIntoViewIfNeeded();
    // Rows of the next page aren't selected.
    await page.getByRole("button", { name: "전체 선택" }).click();
    // Clears one box after everything was selected, so that this chat has to survive the deletion.
    await page.getByRole("checkbox", { name: /^두부/ }).click();
    await page.getByRole("button", { name: "삭제하기" }).click();
    // While the dialog is open two buttons have this name, and the dialog's comes last.
    await page.getByRole("button", { name: "삭제하기" }).last().click();
    await expect(page.getByText("채팅방이 삭제되었어요")).toBeVisible();
    await expect(page.getByRole("checkbox", { name: /^두부/ })).toBeVisible();
    await expect(page.getByRole("checkbox", { name: /^카시안/ })).toHaveCount(0);
  });
});
