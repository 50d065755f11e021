/*
 * Tests folders in the chat list: creating, renaming, filling, pinning, deleting and organizing
 * them automatically. Several tests make a request fail once, check that the selection or typed
 * text is still there, and repeat the same step. Such repeats need waitForDoubleTap in between, or
 * the second press could be ignored. The helpers find rows by their full label, so a match for a
 * folder also proves its number of chats.
 */
import type { Page } from "@playwright/test";
import { drags, dragUntil, getMiddle } from "./drag";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const sheet = (page: Page, name: string) => page.getByRole("dialog", { name });
/**
 * With the name "별과 로봇" and 2 chats this matches "별과 로봇, 채팅 2개" as well as "별과 로봇, 고정됨, 채팅 2개", so
 * the same locator still works after pinning.
 */
const folder = (page: Page, name: string, chatCount: number) =>
  button(page, new RegExp(`^${name}(, 고정됨)?, 채팅 ${chatCount}개$`));
/**
 * A label in which "메" follows the name, as in "메뉴", is not matched, which keeps other buttons
 * with the same beginning out.
 */
const chat = (page: Page, name: string) => button(page, new RegExp(`^${name}[^메]*$`));
/**
 * A confirmation opens on top of a sheet, and the last dialog is taken to be the topmost. This
 * matters where both have a button with the same label.
 */
const answer = (page: Page, name: string) => page.getByRole("dialog").last().getByRole("button", { name });
/** Buttons ignore a second press within 300 ms. */
const waitForDoubleTap = (page: Page) => page.waitForTimeout(300);

test("a folder can be created with chats, renamed, emptied and deleted, also after errors", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/chat-list");
  await button(page, "새 보관함 만들기").click();
  const name = page.getByPlaceholder("이름을 입력하세요");
  await name.fill("여행 중에");
  await name.press("Enter");
  const creating = sheet(page, "새 보관함 만들기");
  await creating.getByRole("checkbox", { name: /^S급 게이트 청소부/ }).click();
  await creating.getByRole("checkbox", { name: /^궤도 우체국/ }).click();
  // Limited to POST and one use: loading the folders is unaffected, and the second save goes
  // through.
  await backend.operate({ faults: [{ path: "/chat-folders", method: "POST", status: 500, times: 1 }] });
  await answer(page, "저장").click();
  await expect(page.getByText("보관함 생성에 실패했어요")).toBeVisible();
  await expect(creating.getByRole("checkbox", { checked: true })).toHaveCount(2);
  await waitForDoubleTap(page);
  await answer(page, "저장").click();
  await folder(page, "여행 중에", 2).click();

  await button(page, "더보기").click();
  await answer(page, "보관함 이름 수정").click();
  await name.fill("기차 안에서");
  await name.press("Enter");
  await expect(page.getByRole("heading", { name: "기차 안에서" })).toBeVisible();

  await button(page, "더보기").click();
  await answer(page, "채팅방 목록 편집").click();
  await button(page, "전체 선택").click();
  await backend.operate({ faults: [{ path: "/chats/move", status: 400, times: 1 }] });
  // The same steps run twice, first with the refused move and then with the accepted one. Two
  // checked boxes at the start of the second round show that the error kept the selection.
  for (const message of ["잠시 후 다시 시도해주세요", "선택된 목록이 이동되었어요"]) {
    await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(2);
    await button(page, "이동").click();
    await page.getByRole("radio", { name: "채팅 목록으로 이동" }).click();
    await answer(page, "확인").click();
    await expect(page.getByText(message)).toBeVisible();
    await waitForDoubleTap(page);
  }
  await expect(page.getByText("채팅 목록이 없어요")).toBeVisible();
  await button(page, "편집 닫기").click();
  await button(page, "더보기").click();
  await answer(page, "보관함 삭제").click();
  await answer(page, "확인").click();
  await expect(page.getByText("보관함이 삭제되었어요")).toBeVisible();

  // After a reload the list comes from the backend: the chats are back in it, and the folder is
  // gone.
  await page.reload();
  await expect(chat(page, "S급 게이트 청소부")).toBeVisible();
  await expect(folder(page, "기차 안에서", 0)).toBeHidden();
});

test("another folder can be created while one is being saved", async ({ openSignedIn }) => {
  const page = await openSignedIn("/chat-list");
  // Calling finish releases the first save, which the route below holds back until then.
  let finish = () => {};
  const finished = new Promise<void>((resolve) => {
    finish = resolve;
  });
  // One request is held, so the second folder is saved at once while the first is still waiting.
  await page.route(
    /\/chat-folders$/,
    async (route) => {
      await finished;
      await route.continue();
    },
    { times: 1 },
  );
  const name = page.getByPlaceholder("이름을 입력하세요");
  const skipTo = async (text: string) => {
    await button(page, "새 보관함 만들기").click();
    // The pending save of the first folder must not lock the field for the next one.
    await expect(name).toBeEditable({ timeout: 5000 });
    await name.fill(text);
    await name.press("Enter");
    await answer(page, "건너뛰기").click();
  };
  await skipTo("여행");
  await page.keyboard.press("Escape");
  await expect(sheet(page, "새 보관함 만들기")).toBeHidden();
  await skipTo("겨울");
  await expect(folder(page, "겨울", 0)).toBeVisible();

  // The third sheet is open with text in it when the first save finishes. That late result may add
  // its folder to the list but must not touch this sheet.
  await button(page, "새 보관함 만들기").click();
  await name.fill("바다");
  finish();
  // The open sheet hides the list behind it from role queries, so hidden elements are included and
  // being attached is enough.
  await expect(page.getByRole("button", { name: "여행, 채팅 0개", includeHidden: true })).toBeAttached();
  await expect(name, "the sheet is another folder's by now").toHaveValue("바다");
});

test("auto-organize applies its preview after a confirmation and can be retried", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/chat-list");
  await button(page, "채팅 목록 메뉴").click();
  await page.getByText("자동 정리", { exact: true }).click();
  const preview = sheet(page, "자동 정리 미리보기");
  await preview.getByRole("button", { name: /^3학년 7반에는 아무도 졸업하지 않는다/ }).click();
  await expect(preview.getByText("그때 옥상에 올라갔다면")).toBeVisible();

  // No times limit here: applying fails until the faults are cleared.
  await backend.operate({ faults: [{ path: "/auto-organize/apply", status: 500 }] });
  await preview.getByRole("button", { name: "적용" }).click();
  // The preview and its confirmation both have an "적용" button. The first is looked up in the
  // preview, the second in the last dialog.
  await answer(page, "적용").click();
  await expect(page.getByText("자동 정리에 실패했어요. 잠시 후 다시 시도해주세요.")).toBeVisible();
  await expect(preview.getByText("그때 옥상에 올라갔다면")).toBeVisible();

  await backend.operate({ faults: [] });
  await waitForDoubleTap(page);
  await preview.getByRole("button", { name: "적용" }).click();
  await answer(page, "적용").click();
  await expect(preview).toBeHidden();
  // The chats are now in folders, so the list of loose chats is empty.
  await expect(folder(page, "북부 대공은 겨울잠을 잔다", 1)).toBeVisible();
  await expect(page.getByText("대화 목록이 비어있어요.")).toBeVisible();
});

test("folder rows support swipes, the keyboard and right clicks", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/chat-list");
  const row = folder(page, "별과 로봇", 2);
  // Measured before pinning, so that the row's new position can be compared with the old one.
  const { x, y } = await getMiddle(row);
  const pin = button(page, "고정");
  // The finger moves 140 pixels to the right, from 60 left of the row's middle to 80 right of it,
  // at the same height so that the list does not scroll.
  await dragUntil(page, () => drags.finger(page, { x: x - 60, y }, { x: x + 80, y }), pin);
  await pin.click();
  await expect(button(page, /^별과 로봇, 고정됨, 채팅 2개$/)).toBeVisible();
  // Sorted by the time of pinning.
  await expect.poll(async () => (await getMiddle(row)).y).toBeLessThan(y);

  await button(page, /^더 보기, 별과 로봇/).press("Enter");
  await page.getByRole("menuitem", { name: "이름 변경하기" }).press("Enter");
  const name = page.getByPlaceholder("이름을 입력하세요");
  await name.fill("우주");
  // The delay keeps the rename under way for half a second, long enough to see the field locked.
  // After the error it is editable again and holds the typed name.
  await backend.operate({
    faults: [{ path: "/chat-folders/", method: "PATCH", status: 500, delayMs: 500, times: 1 }],
  });
  await page.keyboard.press("Enter");
  await expect(name, "what is typed now would be lost").not.toBeEditable();
  await expect(name).toBeEditable();
  await expect(name).toHaveValue("우주");
  await name.press("Enter");
  const renamed = folder(page, "우주", 2);
  await expect(renamed).toBeVisible();

  await renamed.click({ button: "right" });
  await page.getByRole("menuitem", { name: "삭제하기" }).click();
  await answer(page, "확인").click();
  await expect(renamed).toBeHidden();
  await expect(page.getByText("보관함이 삭제되었어요")).toBeVisible();
});

test.describe("with several pages", () => {
  // The larger set of data applies to this group, whose tests need folders that are not on the
  // first page.
  test.use({ scenario: "manyChats" });

  test("all loaded folders can be selected and deleted; an error keeps the selection", async ({
    openSignedIn,
    backend,
  }) => {
    const page = await openSignedIn("/chat-list");
    await button(page, "보관함 모두 보기").click();
    await button(page, "편집").click();
    const last = page.getByRole("checkbox", { name: /^45번째 보관함/ });
    // Scrolling to the last box makes the next page load, after which another box is last. This
    // repeats until the 45th folder appears.
    await expect(async () => {
      await page.getByRole("checkbox").last().scrollIntoViewIfNeeded();
      await expect(last).toBeVisible({ timeout: 500 });
    }).toPass();
    // Selecting covers what is loaded, so the scrolling has to come first; otherwise folders would
    // remain and the empty notice at the end would not show.
    await button(page, "전체 선택").click();
    await expect(last).toBeChecked();

    await backend.operate({ faults: [{ path: "/chat-folders", status: 400, times: 1 }] });
    await button(page, "삭제").click();
    await answer(page, "확인").click();
    await expect(page.getByText("보관함 삭제에 실패했어요")).toBeVisible();
    // The 45th folder stands for the whole selection, which must outlast the refused deletion.
    await expect(last).toBeChecked();
    await waitForDoubleTap(page);
    await button(page, "삭제").click();
    await answer(page, "확인").click();
    await expect(page.getByText("보관함이 없어요").last()).toBeVisible();
  });

  test("chats can be moved to a folder of a later page", async ({ openSignedIn }) => {
    const page = await openSignedIn("/chat-list");
    await chat(page, "S급 게이트 청소부").click({ button: "right" });
    await page.getByRole("menuitem", { name: "보관함으로 이동" }).click();
    const targets = sheet(page, "보관함 이동");
    const last = targets.getByRole("radio", { name: /^45번째 보관함/ });
    // The sheet pages through its folders like the list above, so it is scrolled by its own last
    // entry until the target is there.
    await expect(async () => {
      await targets.getByRole("radio").last().scrollIntoViewIfNeeded();
      await expect(last).toBeVisible({ timeout: 500 });
    }).toPass();
    await last.click();
    await answer(page, "확인").click();
    await expect(page.getByText("선택된 목록이 이동되었어요")).toBeVisible();
    // A moved chat leaves the main list, where it was found at the start.
    await expect(chat(page, "S급 게이트 청소부")).toBeHidden();
  });
});
