/*
 * Checks the page of a character, and in one test also that of a story: liking, blocking, the chat
 * button, comments, following and the creator's menu. The tests look closely at moments when two
 * things overlap, such as a double tap, a refused request, a screen that renders late or leaving
 * with unsent text. Faults are switched on just before the step they should hit and cleared before
 * the retry.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });

test("a double tap likes once; blocking waits for the response and closes the character's page", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/single-character/dohyun");
  // The label contains the count, which changes with the like, so the locator accepts any number.
  const like = page.getByRole("button", { name: /^좋아요 \d+$/ });
  const count = async () => Number((await like.innerText()).trim());
  const before = await count();
  await like.dblclick();
  await expect(like).toHaveAttribute("aria-pressed", "true");
  // If the second tap counted too, it would take the like back and the count would return to its
  // old value.
  await expect.poll(count).toBe(before + 1);

  await backend.operate({ faults: [{ path: "/character-user-actions", status: 500 }] });
  await button(page, "더보기").click();
  await page.getByRole("menuitem", { name: "차단하기" }).click();
  const refusal = page.waitForResponse(/character-user-actions/);
  await button(page, "차단").click();
  expect((await refusal).status()).toBe(500);
  // A refused block leaves the question open, so it can be confirmed again without going through
  // the menu.
  await expect(page.getByText("캐릭터를 차단하시겠어요?")).toBeVisible();
  await backend.operate({ faults: [] });
  // Buttons ignore a second press within 300 ms.
  await page.waitForTimeout(300);
  await button(page, "차단").click();
  await expect(page.getByText("캐릭터가 차단되었어요")).toBeVisible();
  // Opened directly by its address, a blocked character still has a page, but without chatting or
  // comments.
  await page.goto("/single-character/dohyun");
  await expect(button(page, "대화 나누기")).toBeDisabled();
  await expect(tab(page, "댓글")).toBeHidden();
});

for (const { kind, known, fresh, lookup } of [
  {
    kind: "character",
    known: "/single-character/cassian",
    fresh: "/single-character/dohwa",
    lookup: "/character-chats/characters/",
  },
  { kind: "story", known: "/info/winter-duke", fresh: "/info/snow-train", lookup: "/v3/chats/stories/" },
])
  test(`the page of a ${kind} without recent chats offers a new one`, async ({ openSignedIn, backend }) => {
    // The home screen below also renders, after the page.
    let showHome = () => {};
    // The promise's resolver is handed out so that the test decides when the held script may load.
    // The empty function gives showHome a value before that.
    const isHomeDue = new Promise<void>((resolve) => {
      showHome = resolve;
    });
    // Signing in on an image loads none of the app's scripts, so the route below is in place
    // before the home screen's script is first requested.
    const page = await openSignedIn("/icon.svg");
    await page.route(/HomeScreen-.*\.js/, async (route) => {
      await isHomeDue;
      await route.continue();
    });
    await page.goto(fresh);
    await expect(button(page, "대화 나누기")).toBeEnabled();
    // Up to here the page rendered alone. Now the home screen joins it, and neither that nor a
    // like may disable the chat button.
    const home = page.waitForResponse(/HomeScreen-.*\.js/);
    showHome();
    await home;
    await page.getByRole("button", { name: /^좋아요/ }).click();
    await expect(page.getByRole("button", { name: /^좋아요/ })).toHaveAttribute("aria-pressed", "true");
    await expect(button(page, "대화 나누기")).toBeEnabled();

    await backend.operate({ faults: [{ path: lookup, status: 503 }] });
    const failure = page.waitForResponse((answer) => answer.status() === 503);
    await page.goto(known);
    // Without this wait the next check could pass on the state before the failure. After a failed
    // lookup the page offers a new chat; once the lookup works, the known one offers to continue.
    await failure;
    await expect(button(page, "대화 나누기")).toBeEnabled();
    await backend.operate({ faults: [] });
    await page.reload();
    await expect(button(page, "이어서 대화하기")).toBeVisible();
  });

test("the page links to the character's stories and keeps an unsent comment", async ({ openSignedIn }) => {
  const page = await openSignedIn("/single-character/cassian");
  await page.getByRole("link", { name: "북부 대공은 겨울잠을 잔다", exact: true }).click();
  await page.getByRole("link", { name: /^카시안/ }).click();
  await expect(heading(page, "카시안")).toBeVisible();

  await tab(page, "댓글").click();
  const field = page.getByLabel("댓글 쓰기");
  await field.fill("이불은 제가 덮어 드릴게요");
  // The page's own back button and the browser's must both ask before the comment is lost. The
  // dialog has to be gone before the next round starts.
  for (const leave of [() => button(page, "뒤로 가기").click(), () => page.goBack()]) {
    await leave();
    await button(page, "계속 작성").click();
    await expect(page.getByRole("dialog")).toHaveCount(0);
    await expect(field).toHaveValue("이불은 제가 덮어 드릴게요");
  }
  await page.goBack();
  // The way here led from the character to the story and back to the character, so leaving returns
  // to the story's page.
  await button(page, "나가기").click();
  await expect(heading(page, "북부 대공은 겨울잠을 잔다")).toBeVisible();
});

test("a guest who follows a creator returns to the page after signing in", async ({ page }) => {
  await page.goto("/single-character/dohwa");
  await button(page, "팔로우").click();
  await button(page, "카카오 계정으로 시작하기").click();
  await expect(page).toHaveURL(/\/single-character\/dohwa/);
  // The press made as a guest is not carried out after signing in, so it has to be repeated.
  await button(page, "팔로우").click();
  await expect(button(page, "팔로잉")).toBeVisible();
});

test("creators see their own menu and can disable comments", async ({ openSignedIn }) => {
  const page = await openSignedIn("/single-character/cassian", "user-haneul");
  await expect(button(page, "대화 나누기")).toBeEnabled();
  // The pattern covers both "팔로우" and "팔로잉": creators see neither on their own character.
  await expect(button(page, /^팔로/)).toBeHidden();
  await button(page, "더보기").click();
  await expect(page.getByRole("menuitem", { name: "신고하기" })).toBeHidden();
  await page.getByRole("menuitem", { name: "댓글 기능 닫기" }).click();
  await button(page, "확인").click();
  await tab(page, "댓글").click();
  await expect(page.getByText("댓글 기능이 닫혀있어요")).toBeVisible();
});
