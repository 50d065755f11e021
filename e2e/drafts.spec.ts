/*
 * Checks that words written in the builder survive lost connections, closed pages and competing
 * devices, and that deleted works stay deleted. The builder runs in an iframe, and its status line
 * tells whether the last words reached the backend or are kept on this device only. Most tests
 * save a named character first, look up its id through the API, and then write, publish or delete
 * as the other device before returning to the builder. The order matters: the draft must be saved
 * before it can be found elsewhere, and the builder must be closed before the connection returns
 * if its words are to stay unsent.
 */
import type { Page } from "@playwright/test";
import type { TestBackend } from "../testing/startBackend";
import { callElsewhere } from "./callElsewhere";
import { openBuilder } from "./openBuilder";
import { expect, test } from "./test";

const NOTHING = "/search/없는이야기";

/** The draft of a character that has a name so far. */
async function beginCharacter(page: Page) {
  const builder = await openBuilder(page);
  await builder.getByRole("link", { name: "캐릭터" }).click();
  await builder.getByLabel("이름", { exact: true }).fill("윤슬");
  // Only a saved draft can be listed by the backend, and findElsewhere relies on that.
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  return builder;
}

/** The same reader's other device, and the id of the character that is being written. */
async function findElsewhere(backend: TestBackend) {
  const call = await callElsewhere(backend);
  // Takes the first draft in the list, so a saved character draft must exist; with an empty list
  // the destructuring throws.
  const [{ characterId }] = (await call("GET", "/characters/drafts")).characterDrafts;
  return { call, characterId };
}

/** Leaves words in the open builder that only this device knows. */
async function greetOffline(page: Page, text: string) {
  const builder = page.frameLocator("iframe");
  // The connection goes before the words are typed, so they can't be sent. The status then
  // confirms that the attempt to save has failed.
  await page.context().setOffline(true);
  await builder.getByLabel("첫마디").fill(text);
  await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
  await page.goBack();
  // The builder has to be gone before the connection returns, because an open one could still send
  // the words and they would no longer be known to this device only.
  await expect(page.locator("iframe")).toHaveCount(0);
  await page.context().setOffline(false);
}

test("works begun without a connection stand among their author's, and don't come back once deleted", async ({
  openSignedIn,
  context,
}) => {
  const page = await openSignedIn("/my-character");
  // A frame locator is looked up anew at each use, so this one serves for every builder opened
  // later in the test.
  const builder = page.frameLocator("iframe");
  for (const [kind, field, name] of [
    ["캐릭터", "이름", "윤슬"],
    ["스토리", "제목", "우주 여관 404호"],
  ] as const) {
    await openBuilder(page);
    await builder.getByRole("link", { name: kind }).click();
    // The builder itself has to be loaded before the connection is cut.
    await expect(builder.locator("body.ready")).toBeVisible();
    await context.setOffline(true);
    await builder.getByLabel(field, { exact: true }).fill(name);
    await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
    await page.goBack();
    // Still offline here, so the entry can't have come from the backend.
    await expect(page.getByRole("button", { name, exact: true })).toBeVisible();
    await context.setOffline(false);
  }
  // After a reload nothing is left in the page's memory, so both works must come from what was
  // stored.
  await page.reload();
  await page.getByRole("button", { name: "미등록" }).click();
  await expect(page.getByRole("button", { name: "윤슬", exact: true })).toBeVisible();
  const draft = page.getByRole("button", { name: "우주 여관 404호", exact: true });
  await draft.click();
  // Opening the work with a connection is enough to get it saved; nothing has to be typed.
  await expect(builder.getByRole("status")).toHaveText("저장됨");

  // At once: the page doesn't hear whether its last words have arrived.
  await builder.getByLabel("한 줄 소개").fill("체크아웃을 거부하는 손님");
  await page.goBack();
  await page.getByRole("button", { name: "우주 여관 404호 더보기" }).click();
  await page.getByRole("menuitem", { name: "삭제" }).click();
  // The deletion asks for the work's name to be typed.
  await page.getByRole("textbox").fill("우주 여관 404호");
  await page.getByRole("button", { name: "삭제하기" }).click();
  await expect(draft).toHaveCount(0);
  await openBuilder(page);
  // The character that was not deleted shows that the list has loaded; without it, the missing
  // story below would prove nothing.
  await expect(builder.getByRole("link", { name: "윤슬" })).toBeVisible();
  await expect(builder.getByText("우주 여관 404호")).toHaveCount(0);
});

test("a deleted draft takes along what this device couldn't save, and nothing that is written later", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/my-character");
  const builder = await beginCharacter(page);
  const greeting = builder.getByLabel("첫마디");
  // These words belong to the draft that is deleted next and must not turn up again at the end of
  // this test's first half.
  await greetOffline(page, "파도가 이름을 불렀어요.");
  const { call, characterId } = await findElsewhere(backend);
  await page.getByRole("button", { name: "윤슬 더보기" }).click();
  await page.getByRole("menuitem", { name: "삭제" }).click();
  await page.getByRole("textbox").fill("윤슬");
  await page.getByRole("button", { name: "삭제하기" }).click();
  await expect(page.getByRole("button", { name: "윤슬", exact: true })).toHaveCount(0);

  // Another device still has it open, and goes on.
  const path = `/builder/works/${characterId}`;
  // The write below names the revision it builds on, so the current one is read first, after the
  // deletion.
  const { revision } = await call("GET", `${path}?type=character`);
  const cast = [{ name: "윤슬", lines: ["썰물이에요."] }];
  const text = { name: "윤슬", teaser: "바다", cover: "/cdn/people/jiu.webp", opening: "안녕.", cast };
  await call("PUT", path, { type: "character", text, revision, writer: "other", order: 1 });
  await call("POST", `${path}/publish`, { type: "character" });
  // The list is loaded again to show the work that the other device has brought back and
  // published.
  await page.reload();
  await page.getByRole("button", { name: "윤슬 더보기" }).click();
  await page.getByRole("menuitem", { name: "수정", exact: true }).click();
  // The greeting is the other device's "안녕.", not "파도가 이름을 불렀어요.", which went with the deleted
  // draft.
  await expect(greeting).toHaveValue("안녕.");
  // The other half of the rule: words written after the deletion are kept, although the work has
  // the same id as the deleted one.
  await greetOffline(page, "다시 만났네요.");
  await openBuilder(page);
  await builder.getByRole("link", { name: "윤슬" }).click();
  await expect(greeting).toHaveValue("다시 만났네요.");
});

test("what stands in the form is published, also when the draft was deleted elsewhere", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/my-character");
  const builder = await beginCharacter(page);
  await builder.getByLabel("한 줄 소개").fill("파도가 부르는 이름");
  await builder.getByLabel("첫마디").fill("파도가 이름을 불렀어요.");
  await builder.getByRole("button", { name: "AI로 그리기" }).click();
  await expect(builder.locator("[data-cover]")).toBeVisible();
  // With everything saved, the deletion below hits a complete draft, and publishing can't count on
  // a save that is still under way.
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  const { call, characterId } = await findElsewhere(backend);
  // The page isn't told of this. Publishing has to work from what stands in the form, since there
  // is no draft left to publish.
  await call("DELETE", `/characters/${characterId}/drafts`);
  await builder.getByRole("button", { name: "발행하기" }).click();
  await expect(builder.getByRole("heading", { name: "발행했어요" })).toBeVisible();
});

test("words stay when the other ones are gone; whoever would publish is led to the question between them", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/my-character");
  const builder = await beginCharacter(page);
  const state = builder.getByRole("status");
  const { call, characterId } = await findElsewhere(backend);
  const path = `/builder/works/${characterId}`;
  // Goes up with each write of the other device, and also makes the texts differ: "1번째 소개", then
  // "2번째 소개".
  let order = 0;
  const rewrite = async () => {
    // Reading the revision first lets the write follow the latest state, which leaves the open
    // page with an outdated one.
    const { revision } = await call("GET", `${path}?type=character`);
    order += 1;
    const text = { teaser: `${order}번째 소개` };
    await call("PUT", path, { type: "character", text, revision, writer: "other", order });
  };
  const remove = () => call("DELETE", `/characters/${characterId}/drafts`);

  await rewrite();
  const greeting = builder.getByLabel("첫마디");
  // This is the first save after the other device's write, so it meets a newer revision, and the
  // builder offers to load the other text.
  await greeting.fill("파도가 이름을 불렀어요.");
  const load = builder.getByRole("button", { name: "그 내용 불러오기" });
  await expect(load).toBeInViewport();
  await builder.getByRole("button", { name: "발행하기" }).click();
  // Publishing doesn't get past the open question; it brings the reader back to the same button.
  await expect(load).toBeInViewport();
  // The question is still open when the other version disappears. Loading it then finds nothing,
  // so the question closes and the words in the form stay.
  await remove();
  await load.click();
  await expect(load).toHaveCount(0);
  await expect(greeting).toHaveValue("파도가 이름을 불렀어요.");

  // This time the other version comes and goes before the page saves again, so there is nothing to
  // choose between and no question appears.
  await rewrite();
  await remove();
  await greeting.fill("오늘은 썰물이에요.");
  await expect(state).toHaveText("저장됨");
  await expect(load).toHaveCount(0);
  // The name was typed long before the deletion and is there again, so the whole text was saved
  // and not just the greeting. Other fields may be present, too.
  expect((await call("GET", `${path}?type=character`)).text).toMatchObject({
    name: "윤슬",
    opening: "오늘은 썰물이에요.",
  });
});

test("what was begun here, and published and deleted elsewhere, goes on as a new work", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/my-character");
  const builder = await beginCharacter(page);
  await greetOffline(page, "파도가 이름을 불렀어요.");

  const { call, characterId } = await findElsewhere(backend);
  const path = `/builder/works/${characterId}`;
  const text = { teaser: "바다", cover: "/cdn/people/jiu.webp", opening: "안녕." };
  await call("PUT", path, { type: "character", text, revision: 1, writer: "other", order: 1 });
  await call("POST", `${path}/publish`, { type: "character" });
  // Deletes the published work, not just a draft as in the tests above, so the words kept here
  // have nothing left to be saved to.
  await call("DELETE", `/content/character-${characterId}`);

  await page.reload();
  const entry = page.getByRole("button", { name: "윤슬", exact: true });
  await entry.click();
  await expect(builder.getByText("삭제된 작품이라")).toBeVisible();
  await builder.getByRole("button", { name: "새 작품으로 쓰기" }).click();
  await expect(builder.getByLabel("첫마디")).toHaveValue("파도가 이름을 불렀어요.");
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  await page.goBack();
  // One entry means that the new work has taken the place of the old one and doesn't stand beside
  // it.
  await expect(entry).toHaveCount(1);
});

test("a fan fiction stays one, also when it was begun without a connection", async ({
  openSignedIn,
  context,
}) => {
  const page = await openSignedIn("/story-series/late-letters");
  await page.getByRole("button", { name: "2차 창작하기" }).click();
  const builder = page.frameLocator("iframe");
  // The page in the iframe must have loaded before the connection is cut, or there would be no
  // field to fill.
  await expect(builder.locator("body.ready")).toBeVisible();
  await context.setOffline(true);
  await builder.getByLabel("제목").fill("늦은 답장");
  await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
  await page.goBack();
  await expect(page.locator("iframe")).toHaveCount(0);
  await context.setOffline(false);
  // Loads the app afresh, so the work and its origin must have been stored together.
  await page.goto("/my-character");
  await page.getByRole("button", { name: "늦은 답장", exact: true }).click();
  await expect(builder.getByLabel("제목")).toHaveValue("늦은 답장");
  // The locked visibility shows that the work is still known as a fan fiction; a title alone could
  // also belong to an ordinary story.
  await expect(builder.getByLabel("전체 공개")).toBeDisabled();
});

test("words outlive a broken connection and a closed page", async ({ openSignedIn, context }) => {
  const page = await openSignedIn(NOTHING);
  const builder = await beginCharacter(page);

  await context.setOffline(true);
  await builder.getByLabel("첫마디").fill("파도가 이름을 불렀어요.");
  await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
  await builder.getByRole("button", { name: "닫기" }).click();
  // Closing with unsaved words asks first. Staying keeps the text in the form, and leaving keeps
  // it on the device, as the next opening shows.
  await page.getByRole("button", { name: "계속 작성" }).click();
  await expect(builder.getByLabel("첫마디")).toHaveValue("파도가 이름을 불렀어요.");
  await builder.getByRole("button", { name: "닫기" }).click();
  await page.getByRole("button", { name: "나가기" }).click();
  await expect(page.locator("iframe")).toHaveCount(0);
  await context.setOffline(false);

  await openBuilder(page);
  await builder.getByRole("link", { name: "윤슬" }).click();
  await expect(builder.getByLabel("첫마디")).toHaveValue("파도가 이름을 불렀어요.");
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  await builder.getByRole("button", { name: "닫기" }).click();
  await expect(page.locator("iframe")).toHaveCount(0);
  // Once the words are saved, closing asks nothing.
  await expect(page.getByText("작성 중인 내용이 저장되지 않아요")).toHaveCount(0);
});

test("two windows without a connection lose nothing of each other", async ({ openSignedIn, context }) => {
  const page = await openSignedIn(NOTHING);
  const first = await beginCharacter(page);
  // A page of the same context shares its storage and its connection, so setOffline below cuts off
  // both windows.
  const other = await context.newPage();
  await other.goto(NOTHING);
  const second = await openBuilder(other);
  await second.getByRole("link", { name: "윤슬" }).click();
  // The second window must hold the draft before the connection goes.
  await expect(second.getByLabel("이름", { exact: true })).toHaveValue("윤슬");

  await context.setOffline(true);
  await first.getByLabel("첫마디").fill("파도가 이름을 불렀어요.");
  await expect(first.getByRole("status")).toHaveText("저장하지 못했어요");
  await second.getByLabel("첫마디").fill("오늘은 썰물이에요.");
  await expect(second.getByRole("status")).toHaveText("저장하지 못했어요");
  // Both windows are closed while offline, so each leaves its own version behind and neither can
  // send it.
  for (const window of [page, other]) {
    await window.frameLocator("iframe").getByRole("button", { name: "닫기" }).click();
    await window.getByRole("button", { name: "나가기" }).click();
    await expect(window.locator("iframe")).toHaveCount(0);
  }
  await context.setOffline(false);

  const again = await openBuilder(page);
  await again.getByRole("link", { name: "윤슬" }).click();
  // The words typed last come first and are saved. The first window's version is still kept at
  // this point.
  await expect(again.getByLabel("첫마디")).toHaveValue("오늘은 썰물이에요.");
  await expect(again.getByRole("status")).toHaveText("저장됨");
  await again.getByRole("button", { name: "닫기" }).click();
  await expect(page.locator("iframe")).toHaveCount(0);

  await openBuilder(page);
  await again.getByRole("link", { name: "윤슬" }).click();
  // The next opening brings up the version that was left over. It differs from the saved one, so
  // the builder offers both, and loading switches back to the saved words.
  await expect(again.getByLabel("첫마디")).toHaveValue("파도가 이름을 불렀어요.");
  await again.getByRole("button", { name: "그 내용 불러오기" }).click();
  await expect(again.getByLabel("첫마디")).toHaveValue("오늘은 썰물이에요.");
});
