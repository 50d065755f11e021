/*
 * Takes the story and character builder through its life: filling in, previewing, publishing,
 * saving drafts, and changing a work that is already out. The builder is in an iframe over the
 * app, so the tests switch between its frame and the page around it, above all when leaving.
 * Several tests then look at the result from elsewhere, such as another user's search, the list of
 * drafts or a chat room opened before the change.
 */
import { openBuilder } from "./openBuilder";
import { expect, test } from "./test";

/** Opens the builder from an empty search. */
const NOTHING = "/search/없는이야기";

// The markup in the title has to appear as plain text in the preview, while the Markdown of the
// long description becomes a heading and a list item.
test("a published story can be found and played by another user", async ({ openSignedIn, backend }) => {
  await backend.operate({ answers: { speed: 50 } });
  const page = await openSignedIn(NOTHING);
  const builder = await openBuilder(page);
  await builder.getByRole("link", { name: "스토리" }).click();
  await builder.getByLabel("제목").fill("<i>우주 여관</i> 404호");
  // Publishing without a teaser must be refused with a message at once, and filling in the teaser
  // clears it.
  await builder.getByRole("button", { name: "발행하기" }).click();
  await expect(builder.getByRole("alert")).toHaveText("한 줄 소개를 적어 주세요");
  await builder.getByLabel("한 줄 소개").fill("체크아웃을 거부하는 손님");
  await expect(builder.getByRole("alert")).toBeHidden();
  await builder.getByLabel("첫 장면", { exact: true }).fill("404호 문이 열렸다.");
  await builder.getByLabel("이름", { exact: true }).fill("서진");
  await builder.getByLabel("이 인물다운 대사").fill("열쇠는 못 드려요.");
  // This event is what the other user reads after sending a first message, which proves that the
  // published story drives the chat.
  await builder.getByLabel("일어나는 차례대로").fill("빚쟁이의 우주선이 도킹했다.");
  await builder.getByLabel("작품 소개").fill("# 이용 안내\n- 퇴실은 없습니다");
  await builder.getByRole("button", { name: "미리보기" }).click();
  await expect(builder.getByRole("heading", { name: "이용 안내" })).toBeVisible();
  await expect(builder.getByRole("listitem")).toHaveText("퇴실은 없습니다");
  // The browser's back button closes only the preview.
  await page.evaluate(() => history.back());
  await expect(builder.getByRole("dialog")).toHaveCount(0);
  await builder.getByRole("button", { name: "미리보기" }).click();
  await expect(builder.getByRole("dialog")).toContainText("<i>우주 여관</i> 404호");
  await expect(builder.getByRole("dialog")).toContainText("404호 문이 열렸다.");
  await builder.getByRole("dialog").getByRole("button", { name: "닫기" }).click();
  await builder.getByRole("button", { name: "발행하기" }).click();
  await builder.getByRole("button", { name: "작품 보러 가기" }).click();
  await expect(page.getByText("체크아웃을 거부하는 손님").first()).toBeVisible();

  // The same page goes on as a second user, who knows the work only through the search.
  await openSignedIn(`/search/${encodeURIComponent("우주 여관")}`, "user-haneul");
  await page.getByText("404호").first().click();
  await page.getByRole("button", { name: "대화 나누기" }).click();
  await page.getByRole("textbox", { name: "메시지" }).fill("열쇠를 달라고 한다");
  await page.getByRole("button", { name: "보내기" }).click();
  await expect(page.getByText("빚쟁이의 우주선이 도킹했다.")).toBeVisible();
});

test("a work is saved when the user goes back, and removing a character asks first", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/my-character");
  const builder = await openBuilder(page);
  await builder.getByRole("link", { name: "스토리" }).click();
  // Drawing a cover needs text to go by, so with an empty form the cover field shows an alert.
  await builder.getByRole("button", { name: "AI로 그리기" }).click();
  await expect(builder.locator("[data-field=cover]").getByRole("alert")).toHaveText(/먼저 적어 주세요/);
  await builder.getByLabel("제목").fill("우주 여관 404호");
  await builder.getByRole("button", { name: "엔딩 추가" }).click();
  await builder.getByLabel("마지막 장면").fill("여관은 처음으로 만실이 되었다.");
  // Cancelling must keep the ending with its text; only the second attempt, which is confirmed,
  // removes it.
  await builder.getByRole("button", { name: "이 엔딩 빼기" }).click();
  await builder.getByRole("button", { name: "취소" }).click();
  await expect(builder.getByLabel("마지막 장면")).toHaveValue("여관은 처음으로 만실이 되었다.");
  await builder.getByRole("button", { name: "이 엔딩 빼기" }).click();
  await builder.getByRole("button", { name: "빼기", exact: true }).click();
  await expect(builder.getByLabel("마지막 장면")).toHaveCount(0);
  // Going back before the draft is saved would make the last check a matter of timing.
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  await page.goBack();
  await page.getByRole("button", { name: "미등록" }).click();
  await page.getByRole("button", { name: "우주 여관 404호", exact: true }).click();
  await expect(builder.getByLabel("제목")).toHaveValue("우주 여관 404호");
});

test("text survives a lost connection and a closed page", async ({ openSignedIn, context }) => {
  const page = await openSignedIn(NOTHING);
  const builder = await openBuilder(page);
  await builder.getByRole("link", { name: "캐릭터" }).click();
  await builder.getByLabel("이름", { exact: true }).fill("윤슬");
  // The draft has to exist on the server before the connection drops, as it is later opened from
  // the builder's list by this name.
  await expect(builder.getByRole("status")).toHaveText("저장됨");

  await context.setOffline(true);
  await builder.getByLabel("첫마디").fill("파도가 이름을 불렀어요.");
  await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
  // Closing with unsaved text asks first: one answer returns to the builder with the text intact,
  // the other leaves.
  await builder.getByRole("button", { name: "닫기" }).click();
  await page.getByRole("button", { name: "계속 작성" }).click();
  await expect(builder.getByLabel("첫마디")).toHaveValue("파도가 이름을 불렀어요.");
  await builder.getByRole("button", { name: "닫기" }).click();
  await page.getByRole("button", { name: "나가기" }).click();
  // The builder must be gone before the connection returns. Otherwise it could still save the text
  // itself, and the test would no longer show that the text outlives the page.
  await expect(page.locator("iframe")).toHaveCount(0);
  await context.setOffline(false);

  await openBuilder(page);
  await builder.getByRole("link", { name: "윤슬" }).click();
  // The server can't have received this line while offline, so it must have been kept in the
  // browser.
  await expect(builder.getByLabel("첫마디")).toHaveValue("파도가 이름을 불렀어요.");
  // With the connection back, the recovered text gets saved, and closing no longer warns about
  // losing it.
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  await builder.getByRole("button", { name: "닫기" }).click();
  await expect(page.locator("iframe")).toHaveCount(0);
  await expect(page.getByText("작성 중인 내용이 저장되지 않아요")).toHaveCount(0);
});

test.describe("a published work", () => {
  test.use({ scenario: "creator" });

  test("shows changes on the page from which the builder was opened", async ({ openSignedIn }) => {
    const page = await openSignedIn("/info/snow-train");
    await expect(page.getByRole("heading", { name: "눈의 종착역" })).toBeVisible();
    await page.getByRole("button", { name: "더보기", exact: true }).click();
    await page.getByRole("menuitem", { name: "스토리 수정" }).click();
    const builder = page.frameLocator("iframe");
    await builder.getByLabel("한 줄 소개").fill("종착역에서는 눈이 거꾸로 내린다");
    await builder.getByRole("button", { name: "발행하기" }).click();
    await builder.getByRole("button", { name: "작품 보러 가기" }).click();
    // Covered pages may stay in the document, so only visible matches count. The locator is
    // evaluated again after going back, when it has to find the teaser on the page below.
    const teaser = page.getByText("종착역에서는 눈이 거꾸로 내린다").filter({ visible: true });
    await expect(teaser.first()).toBeVisible();
    // The page below the builder shows it, too.
    await page.getByRole("button", { name: "뒤로 가기" }).filter({ visible: true }).click();
    await expect(teaser.first()).toBeVisible();
  });

  test("opens from the author's list, and open rooms are offered the new version", async ({
    openSignedIn,
  }) => {
    // The reader's room is opened before the author's change, so that it starts on the old
    // version.
    const page = await openSignedIn("/episode-chat/tidal-mermaid", "user-haneul");
    await expect(page.getByRole("textbox", { name: "메시지" })).toBeVisible();
    // The address is read once the room is shown, to return later to this very room instead of
    // starting another.
    const room = page.url();
    await openSignedIn();
    await page.getByRole("tab", { name: "내 작품" }).click();
    await page.getByRole("button", { name: "확인", exact: true }).click();
    await page.getByRole("button", { name: "만조에만 만나는 사이 더보기" }).click();
    await page.getByRole("menuitem", { name: "수정", exact: true }).click();
    const builder = page.frameLocator("iframe");
    await expect(builder.getByLabel("제목")).toHaveValue("만조에만 만나는 사이");
    await builder.getByLabel("제목").fill("간조에도 만나는 사이");
    await builder.getByLabel("제작자 노트").fill("이제 간조에도 만나요.");
    await builder.getByRole("button", { name: "수정한 내용 발행하기" }).click();
    await builder.getByRole("button", { name: "내 작품으로" }).click();
    await expect(page.getByRole("button", { name: "간조에도 만나는 사이", exact: true })).toBeVisible();

    await openSignedIn(room, "user-haneul");
    await page.getByRole("button", { name: "채팅방 설정" }).click();
    // Publishing alone must not alter an open room: it keeps the old title and V1 until the reader
    // applies the update, and then shows the new title and V2.
    await expect(page.getByRole("button", { name: "만조에만 만나는 사이" })).toBeVisible();
    await page.getByRole("button", { name: "V1" }).click();
    await expect(page.getByText("이제 간조에도 만나요.")).toBeVisible();
    await page.getByRole("button", { name: "적용", exact: true }).click();
    await expect(page.getByText("최신 버전으로 업데이트했어요")).toBeVisible();
    await expect(page.getByRole("button", { name: "V2" })).toBeVisible();
    await expect(page.getByRole("button", { name: "간조에도 만나는 사이" })).toBeVisible();
  });
});
