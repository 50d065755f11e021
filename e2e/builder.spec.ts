import type { FrameLocator } from "@playwright/test";
import { callElsewhere } from "./callElsewhere";
import { openBuilder } from "./openBuilder";
import { expect, test } from "./test";

/** A reader who finds nothing may write it. */
const NOTHING = "/search/없는이야기";

test("an author writes a story and publishes it; another reader finds it and plays", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ storyteller: { speed: 50 } });
  const page = await openSignedIn(NOTHING);
  const builder = await openBuilder(page);
  await builder.getByRole("link", { name: "스토리" }).click();
  await builder.getByLabel("제목").fill("<i>우주 여관</i> 404호");
  await builder.getByRole("button", { name: "발행하기" }).click();
  await expect(builder.getByRole("alert")).toHaveText("한 줄 소개를 적어 주세요");
  await builder.getByLabel("한 줄 소개").fill("체크아웃을 거부하는 손님");
  await expect(builder.getByRole("alert")).toBeHidden();
  await builder.getByLabel("첫 장면", { exact: true }).fill("404호 문이 열렸다.");
  await builder.getByLabel("이름", { exact: true }).fill("서진");
  await builder.getByLabel("이 인물다운 대사").fill("열쇠는 못 드려요.");
  await builder.getByLabel("일어나는 차례대로").fill("빚쟁이의 우주선이 도킹했다.");
  await builder.getByLabel("작품 소개").fill("# 이용 안내\n- 퇴실은 없습니다");
  await builder.getByRole("button", { name: "미리보기" }).click();
  await expect(builder.getByRole("heading", { name: "이용 안내" })).toBeVisible();
  await expect(builder.getByRole("listitem")).toHaveText("퇴실은 없습니다");
  // The browser's back button closes the preview alone.
  await page.evaluate(() => history.back());
  await expect(builder.getByRole("dialog")).toHaveCount(0);
  await builder.getByRole("button", { name: "미리보기" }).click();
  await expect(builder.getByRole("dialog")).toContainText("<i>우주 여관</i> 404호");
  await expect(builder.getByRole("dialog")).toContainText("404호 문이 열렸다.");
  await builder.getByRole("dialog").getByRole("button", { name: "닫기" }).click();
  await builder.getByRole("button", { name: "발행하기" }).click();
  await builder.getByRole("button", { name: "작품 보러 가기" }).click();
  await expect(page.getByText("체크아웃을 거부하는 손님").first()).toBeVisible();

  await openSignedIn(`/search/${encodeURIComponent("우주 여관")}`, "user-haneul");
  await page.getByText("404호").first().click();
  await page.getByRole("button", { name: "대화 나누기" }).click();
  await page.getByRole("textbox", { name: "메시지" }).fill("열쇠를 달라고 한다");
  await page.getByRole("button", { name: "보내기" }).click();
  await expect(page.getByText("빚쟁이의 우주선이 도킹했다.")).toBeVisible();
});

test("whoever leaves by the browser's back button finds the work again; what goes from it asks first", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/my-character");
  const builder = await openBuilder(page);
  await builder.getByRole("link", { name: "스토리" }).click();
  await builder.getByRole("button", { name: "AI로 그리기" }).click();
  await expect(builder.locator("[data-field=cover]").getByRole("alert")).toHaveText(/먼저 적어 주세요/);
  await builder.getByLabel("제목").fill("우주 여관 404호");
  await builder.getByRole("button", { name: "엔딩 추가" }).click();
  await builder.getByLabel("마지막 장면").fill("여관은 처음으로 만실이 되었다.");
  // The second press of a double one lands on what has just appeared.
  const remove = builder.getByRole("button", { name: "이 엔딩 빼기" });
  const { width = 0, height = 0 } = (await remove.boundingBox()) ?? {};
  await remove.dblclick({ position: { x: width / 2, y: height - 2 } });
  await builder.getByRole("button", { name: "취소" }).click();
  await expect(builder.getByLabel("마지막 장면")).toHaveValue("여관은 처음으로 만실이 되었다.");
  await builder.getByRole("button", { name: "이 엔딩 빼기" }).click();
  const sure = builder.getByRole("button", { name: "빼기", exact: true });
  await expect(sure).toBeEnabled();
  await sure.press("Enter");
  await expect(builder.getByLabel("마지막 장면")).toHaveCount(0);
  await expect(builder.getByRole("button", { name: "엔딩 추가" })).toBeFocused();
  await expect(builder.getByRole("status")).toHaveText("저장됨");
  await page.goBack();
  await page.getByRole("button", { name: "우주 여관 404호", exact: true }).click();
  await expect(builder.getByLabel("제목")).toHaveValue("우주 여관 404호");
});

test.describe("a published work", () => {
  test.use({ scenario: "creator" });

  test("shows on its own page what was changed from there", async ({ openSignedIn, backend }) => {
    // Its menu waits until it is known whose it is.
    await backend.operate({ faults: [{ path: "/stories/snow-train", delayMs: 2000, times: 1 }] });
    const page = await openSignedIn("/info/snow-train");
    await page.getByRole("button", { name: "더보기", exact: true }).click();
    await page.getByRole("menuitem", { name: "스토리 수정" }).click();
    const builder = page.frameLocator("iframe");
    await builder.getByLabel("한 줄 소개").fill("종착역에서는 눈이 거꾸로 내린다");
    await builder.getByRole("button", { name: "발행하기" }).click();
    await builder.getByRole("button", { name: "작품 보러 가기" }).click();
    await expect(page.getByText("종착역에서는 눈이 거꾸로 내린다").first()).toBeVisible();
    await page.getByRole("button", { name: "뒤로 가기" }).first().click();
    await expect(page).not.toHaveURL(/snow-train/);
  });

  test("leaves its words when it can't be changed any more: for a new work, or to be thrown away", async ({
    openSignedIn,
    backend,
    context,
  }) => {
    const page = await openSignedIn("/my-character");
    await page.getByRole("button", { name: "확인", exact: true }).click();
    const builder = page.frameLocator("iframe");
    const call = await callElsewhere(backend);
    const application = {
      contentId: "story-mars-farm",
      email: "a@reader.example",
      phoneNumber: "01012345678",
    };
    const open = async (name: string) => {
      await page.getByRole("button", { name: new RegExp(`${name}.* 더보기`) }).click();
      await page.getByRole("menuitem", { name: "수정", exact: true }).click();
      await expect(builder.getByLabel("제목")).toHaveValue(new RegExp(name));
    };
    /** On another device. */
    async function rewriteAndDelete() {
      const text = { teaser: "다른 기기에서 고친 소개" };
      const rewriting = { type: "story", text, revision: 0, writer: "other", order: 1 };
      await call("PUT", "/builder/works/tidal-mermaid", rewriting);
      await call("DELETE", "/content/story-tidal-mermaid");
    }
    await open("눈의 종착역");
    await builder.getByLabel("한 줄 소개").fill("눈의 종착역, 그 뒤");
    await expect(builder.getByRole("status")).toHaveText("저장됨");
    await builder.getByRole("button", { name: "닫기" }).click();
    await expect(page.locator("iframe")).toHaveCount(0);
    await call("DELETE", "/content/story-snow-train");
    for (const [name, close] of [
      ["만조에만 만나는 사이", rewriteAndDelete],
      ["화성 감자 농장 관찰 일지", () => call("POST", "/originals/submissions", application)],
    ] as const) {
      await open(name);
      await context.setOffline(true);
      await builder.getByLabel("한 줄 소개").fill(`${name}, 그 뒤`);
      await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
      await builder.getByRole("button", { name: "닫기" }).click();
      await page.getByRole("button", { name: "나가기" }).click();
      await expect(page.locator("iframe")).toHaveCount(0);
      await context.setOffline(false);
      await close();
    }
    const other = await context.newPage();
    await other.goto(NOTHING);
    const second = await openBuilder(other);
    const move = (window: FrameLocator, name: string) =>
      window
        .getByRole("listitem")
        .filter({ hasText: "삭제된 작품" })
        .filter({ hasText: name })
        .getByRole("button", { name: "새 작품으로 쓰기" })
        .click();

    await page.goto(NOTHING);
    await openBuilder(page);
    await expect(builder.getByText("심사 중인 작품은 수정할 수 없어요")).toBeVisible();
    const inReview = builder.getByRole("listitem").filter({ hasText: "화성 감자" });
    await inReview.getByRole("button", { name: "버리기" }).click();
    await inReview.getByRole("button", { name: "버리기" }).click();
    await expect(inReview).toHaveCount(0);
    const deleted = builder.getByRole("listitem").filter({ hasText: "삭제된 작품" });
    for (const name of ["만조에만 만나는 사이", "눈의 종착역"]) {
      await move(builder, name);
      await expect(builder.getByLabel("한 줄 소개")).toHaveValue(`${name}, 그 뒤`);
      if (name === "만조에만 만나는 사이")
        await builder.getByRole("button", { name: "여기 쓴 것으로 저장" }).click();
      await builder.getByRole("button", { name: "닫기" }).click();
      await expect(page.locator("iframe")).toHaveCount(0);
      await openBuilder(page);
      await expect(builder.getByRole("link", { name })).toBeVisible();
    }
    await expect(deleted.or(inReview)).toHaveCount(0);
    // A window that still shows what was left opens what it has become.
    await move(second, "눈의 종착역");
    await expect(second.getByLabel("한 줄 소개")).toHaveValue("눈의 종착역, 그 뒤");
  });

  test("is seen by those whom its author has chosen last, wherever that was", async ({
    openSignedIn,
    backend,
    context,
  }) => {
    const call = await callElsewhere(backend);
    const fanfic = { consented: true, isFanfic: true, sourceSeriesId: "late-letters" };
    await call("PATCH", "/stories/winter-duke-spring/v2", { visibility: "public", fanfic });
    const page = await openSignedIn("/my-character");
    await page.getByRole("button", { name: "확인", exact: true }).click();
    const builder = page.frameLocator("iframe");
    const open = async (name: string) => {
      await page.getByRole("button", { name: `${name} 더보기` }).click();
      await page.getByRole("menuitem", { name: "수정", exact: true }).click();
      await expect(builder.getByLabel("전체 공개")).toBeChecked();
    };
    await open("눈의 종착역");
    await call("PATCH", "/stories/snow-train/v2", { visibility: "private" });
    await builder.getByLabel("한 줄 소개").fill("종착역, 그 뒤");
    await expect(builder.getByLabel("비공개")).toBeChecked();
    await call("PATCH", "/stories/snow-train/v2", { visibility: "linkonly" });
    await builder.getByRole("button", { name: "수정한 내용 발행하기" }).click();
    await expect(builder.getByText("링크를 아는 사람이 볼 수 있어요.")).toBeVisible();
    await builder.getByRole("button", { name: "내 작품으로" }).click();

    // As a new work, a fan fiction needs its author's consent anew.
    await open("북부 대공의 봄맞이 대청소");
    await context.setOffline(true);
    await builder.getByLabel("한 줄 소개").fill("봄, 그 뒤");
    await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
    await page.goBack();
    await expect(page.locator("iframe")).toHaveCount(0);
    await context.setOffline(false);
    await call("DELETE", "/content/story-winter-duke-spring");
    await openBuilder(page);
    await builder.getByRole("button", { name: "새 작품으로 쓰기" }).click();
    await expect(builder.getByLabel("한 줄 소개")).toHaveValue("봄, 그 뒤");
    await expect(builder.getByLabel("전체 공개")).toBeDisabled();
    await expect(builder.getByLabel("링크 공개")).toBeChecked();
  });

  test("stays private when that was chosen back after a lost answer", async ({ openSignedIn, backend }) => {
    const page = await openSignedIn("/my-character");
    await page.getByRole("button", { name: "확인", exact: true }).click();
    const builder = page.frameLocator("iframe");
    await page.getByRole("button", { name: "화성 감자 농장 관찰 일지 더보기" }).click();
    await page.getByRole("menuitem", { name: "수정", exact: true }).click();
    await expect(builder.getByLabel("비공개")).toBeChecked();
    await backend.operate({ faults: [{ path: "/builder/works", drop: "after" }] });
    await builder.getByLabel("전체 공개").check();
    await expect(builder.getByRole("status")).toHaveText("저장하지 못했어요");
    await backend.operate({ faults: [] });
    await builder.getByLabel("비공개").check();
    await builder.getByRole("button", { name: "수정한 내용 발행하기" }).click();
    await expect(builder.getByText("나만 볼 수 있어요. 내 작품에서")).toBeVisible();
  });

  test("opens from its author's list, which shows what was changed; who plays it is offered the new version", async ({
    openSignedIn,
  }) => {
    const page = await openSignedIn("/episode-chat/tidal-mermaid", "user-haneul");
    await expect(page.getByRole("textbox", { name: "메시지" })).toBeVisible();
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
    await expect(page.getByRole("button", { name: "만조에만 만나는 사이" })).toBeVisible();
    await expect(page.getByText("간조에도 만나는 사이")).toHaveCount(0);
    await page.getByRole("button", { name: "V1" }).click();
    await expect(page.getByText("이제 간조에도 만나요.")).toBeVisible();
    await page.getByRole("button", { name: "적용", exact: true }).click();
    await expect(page.getByText("최신 버전으로 업데이트했어요")).toBeVisible();
    await expect(page.getByRole("button", { name: "V2" })).toBeVisible();
    await expect(page.getByRole("button", { name: "간조에도 만나는 사이" })).toBeVisible();
  });
});
