/*
 * Checks that the app can be used by keyboard and screen reader: where the focus goes after
 * navigation, dialogs and requests, what is announced and which page title is set. The helpers
 * reach a target by real Tab presses, so a test fails if the target can't be reached that way.
 * Where a test calls `press` on a locator instead, the element is focused directly and only the
 * effect of the key matters. Several tests also tell keyboard from pointer use by the focus
 * outline.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./test";

/**
 * Tab is pressed before the first check, so a target that already has the focus counts only when
 * the focus comes round to it again. Gives up after `most` presses, which also makes a small
 * number a test of closeness.
 */
async function tabTo(page: Page, target: Locator, most = 60) {
  await target.waitFor();
  // A long list lets go of it while its other end has the focus.
  const hasFocus = () => target.evaluateAll((found) => found.some((each) => each === document.activeElement));
  for (let step = 0; step < most; step += 1) {
    await page.keyboard.press("Tab");
    if (await hasFocus()) return expect(target).toBeEnabled();
  }
  throw new Error(`the focus never came to ${target}`);
}

async function pressByKey(page: Page, target: Locator) {
  await tabTo(page, target);
  await page.keyboard.press("Enter");
}

/** What the browser gives screen readers to say, beside what stands on the page. */
async function getReadOut(page: Page) {
  // Speaks the DevTools protocol, so it needs a Chromium browser. The session is closed after each
  // reading, as polling calls this repeatedly.
  const client = await page.context().newCDPSession(page);
  const { nodes } = await client.send("Accessibility.getFullAXTree");
  await client.detach();
  // Collects the text leaves below a node, one per line. It stops at a text node, so the text
  // isn't repeated from the line boxes below; an unknown id gives no text.
  const getText = (id: string): string => {
    const node = nodes.find(({ nodeId }) => nodeId === id);
    if (node?.role?.value === "StaticText") return `${node.name?.value}\n`;
    return (node?.childIds ?? []).map(getText).join("");
  };
  // Only live regions with the role "status" count, so text that merely stands in the conversation
  // isn't taken for an announcement.
  const regions = nodes.filter(({ role }) => role?.value === "status");
  return regions.map(({ nodeId }) => getText(nodeId)).join("");
}

test("from the home to a chat's answer with the keyboard and a screen reader", async ({ openSignedIn }) => {
  const page = await openSignedIn();
  await pressByKey(page, page.getByRole("link", { name: /악마의 국선변호인/ }).first());
  await pressByKey(page, page.getByRole("button", { name: "대화 나누기" }));
  await tabTo(page, page.getByLabel("메시지", { exact: true }));
  await page.keyboard.type("문을 연다");
  await pressByKey(page, page.getByRole("button", { name: "보내기" }));
  await expect(page.getByLabel("메시지", { exact: true })).toBeFocused();
  await expect(page.getByText("문을 연다")).toBeVisible();
  const talk = page.getByRole("region", { name: "대화" });
  // Other news may be read out before it.
  const hearsAnswer = async () => {
    const [text, readOut] = [await talk.innerText(), await getReadOut(page)];
    // The Hangul check also drops empty lines: "네\n" splits into "네" and "", and every text
    // includes the empty one.
    return readOut.split("\n").some((line) => /[가-힣]/.test(line) && text.includes(line));
  };
  // Read again and again, as the answer arrives bit by bit and an announcement may be gone at the
  // next look.
  await expect.poll(hearsAnswer, { timeout: 20_000 }).toBe(true);

  await page.getByRole("button", { name: "더 보기, 문을 연다" }).press("Enter");
  await expect(page.getByRole("menuitem", { name: "수정", exact: true })).toBeFocused();
});

test("a new screen focuses its heading and names the page; a previous screen restores its focus", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn();
  const story = page.getByRole("link", { name: /악마의 국선변호인/ }).first();
  const back = page.getByRole("button", { name: "뒤로 가기" });
  // Tells whether the focus is drawn: the style is "none" without an outline.
  const getFrame = () => story.evaluate((element) => getComputedStyle(element).outlineStyle);

  await pressByKey(page, story);
  const heading = page.getByRole("heading", { name: "스토리 정보" });
  await expect(heading).toBeFocused();
  // A focused heading would be of little use to a screen reader inside a part of the page marked
  // as disabled.
  await expect(heading.locator("xpath=ancestor::*[@aria-disabled]")).toHaveCount(0);
  await expect(page).toHaveTitle("스토리 정보 - 타비오");
  await back.press("Enter");
  await expect(story).toBeFocused();
  await expect(page).toHaveTitle("홈 - 타비오");
  // Left and returned by keyboard, so the restored focus has to be visible. At the end the same
  // trip by mouse restores it without an outline.
  expect(await getFrame()).not.toBe("none");

  // The tabs that aren't in front are out of reach.
  await page.getByRole("tab", { name: "MY", exact: true }).press("Enter");
  // Five presses suffice only if the home's many links, still in the page behind this tab, are
  // skipped.
  await tabTo(page, page.getByRole("button", { name: "설정" }).first(), 5);
  await page.getByRole("tab", { name: "홈", exact: true }).press("Enter");

  await story.click();
  await back.click();
  await expect(story).toBeFocused();
  expect(await getFrame()).toBe("none");
});

test("focus after a request: on the button that asked for the next turn, and in the comment's field", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const next = page.getByRole("button", { name: "이어서 진행" });
  await pressByKey(page, next);
  await pressByKey(page, page.getByRole("button", { name: "확인", exact: true }));
  // Waiting for it to disappear comes first; otherwise the next check could pass on the button as
  // it was before the turn began.
  await expect(next).toBeHidden();
  await expect(next).toBeEnabled({ timeout: 20_000 });
  await expect(next).toBeFocused();

  await page.goto("/info/winter-duke/comment");
  const field = page.getByLabel("댓글 쓰기");
  const submit = page.getByRole("button", { name: "등록" });
  // The delay keeps the request open long enough to see the disabled button and where the focus
  // went meanwhile.
  await backend.operate({ faults: [{ path: "/comments", method: "POST", delayMs: 1000 }] });
  await field.fill("순무는 무사한가요");
  await pressByKey(page, submit);
  await expect(submit).toBeDisabled();
  await expect(field).toBeFocused();
});

test("focus after a dialog that opened with its screen; no focus outline after a touch", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn();
  await page.getByRole("button", { name: "이미지 만들기" }).press("Enter");
  // The dialog opened together with the screen, so no earlier element on that screen can take the
  // focus back; the heading gets it.
  await pressByKey(page, page.getByRole("dialog", { name: "이미지 생성 유의사항" }).getByRole("button"));
  await expect(page.getByRole("heading", { name: "이미지", exact: true })).toBeFocused();

  await page.goto("/chat-list");
  const row = await page.getByRole("button", { name: /^불 켜고 보기/ }).boundingBox();
  // Aims 20 pixels below the row's upper edge: a row at y 300 is touched at 320.
  const touchPoints = [{ x: 100, y: (row?.y ?? 0) + 20 }];
  const client = await page.context().newCDPSession(page);
  // The touch is never ended, so the menu has to open while the finger is still down.
  await client.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
  const choice = page.getByRole("menuitem").first();
  await expect(choice).toBeFocused();
  expect(await choice.evaluate((element) => getComputedStyle(element).outlineStyle)).toBe("none");
});

// Defines one test for each of the two buttons.
for (const name of ["이어서 생성", "다른 답변 받기"])
  test(`"${name}" by keyboard moves the focus to the message field`, async ({ openSignedIn }) => {
    const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
    const asked = page.getByRole("button", { name, exact: true });
    // Until the room is connected, its buttons take no keys.
    await expect(page.getByRole("button", { name: "이어서 진행", exact: true })).toBeEnabled();
    await asked.press("Enter");
    const question = page.getByRole("dialog").getByRole("button", { name: "확인" });
    // Holds only when neither the pressed button nor a confirmation is showing. No question is
    // answered here, so one that stayed open would fail the test.
    await expect(asked.or(question)).toBeHidden();
    await expect(page.getByLabel("메시지", { exact: true })).toBeFocused();
  });

test("sending a suggestion by keyboard focuses the field; messages to delete are labelled by their text", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const suggestion = page.getByRole("button", { name: "앞발과 악수한다", exact: true });
  await expect(suggestion).toBeEnabled();
  // Leaves an unsent draft in the field; the suggestion is then sent through a dialog that has to
  // be confirmed.
  await page.getByLabel("메시지", { exact: true }).fill("쓰다 만 말");
  await suggestion.press("Enter");
  await pressByKey(page, page.getByRole("dialog").getByRole("button", { name: "확인" }));
  await expect(suggestion).toBeHidden();
  await expect(page.getByLabel("메시지", { exact: true })).toBeFocused();

  await page.goto("/chat-list");
  await pressByKey(page, page.getByRole("tab", { name: "캐릭터" }));
  await pressByKey(page, page.getByRole("button", { name: /^카시안/ }).first());
  await pressByKey(page, page.getByRole("button", { name: "답변 삭제" }));
  const earlier = page.getByRole("radio", { name: "내일도 같은 시간에 올게요." });
  await tabTo(page, earlier);
  await expect(earlier).toBeEnabled();
  // Space selects a radio button; Enter wouldn't.
  await page.keyboard.press("Space");
  await expect(earlier).toBeChecked();
});

test("signing in focuses the top of the home; screens without a heading have a page title", async ({
  page,
}) => {
  await page.goto("/login");
  await pressByKey(page, page.getByRole("button", { name: "카카오 계정으로 시작하기" }));
  await expect(page).toHaveTitle("홈 - 타비오");
  const first = page.getByRole("tab", { name: "스토리", exact: true });
  await expect(first).toBeVisible();
  // The focus is on the layer itself, not on a control in it, so a single Tab leads to the first
  // tab of the home.
  await expect(page.locator('[data-layer="0"]')).toBeFocused();
  await page.keyboard.press("Tab");
  await expect(first).toBeFocused();
  await page.goto("/search/대공");
  // Waits for content, so that the title is checked on the loaded screen.
  await expect(page.getByRole("heading").first()).toBeVisible();
  await expect(page).toHaveTitle("검색 - 타비오");
  await page.goto("/feed/post-nari-4");
  await expect(page).toHaveTitle("피드 - 타비오");
});

test("selected and primary buttons are recognisable in high-contrast mode", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await page.emulateMedia({ forcedColors: "active" });
  const getBackground = (name: string) =>
    page
      .getByRole("button", { name, exact: true })
      .evaluate((element) => getComputedStyle(element).backgroundColor);
  // Text in the field makes the send button ready, the state whose colour is checked.
  await page.getByLabel("메시지", { exact: true }).fill("안녕");
  // With forced colours the browser replaces a page's backgrounds unless an element opts out, so
  // this exact colour shows that the button keeps its own.
  await expect.poll(() => getBackground("보내기")).toBe("rgb(26, 25, 24)");
  await page.goto("/");
  // The selected button is compared with an unselected one, as the forced colours themselves may
  // vary. The emulation outlasts the navigation.
  expect(await getBackground("추천")).not.toBe(await getBackground("전체 랭킹"));
});
