/*
 * Follows a new author and a reader through one long journey against a single backend. The author
 * signs up and publishes a story, a character and a series; the reader finds them, likes, follows,
 * chats, and comments with a gift. Back as the author, the test looks for an alarm about each of
 * these acts, then reads the counts straight from the content service. Each stage depends on what
 * the previous ones left in the backend.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

test.use({ scenario: "newcomer" });

const AUTHOR = "user-saebom";
const READER = "user-jiu";
/**
 * Strings must match the whole name, while a pattern may match part of it. When several buttons
 * match, the last in document order is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole("button", { name, exact: typeof name === "string" })
    .last()
    .click();

async function signUp(page: Page) {
  await page.getByRole("checkbox", { name: /이용자 수칙/ }).click();
  await press(page, "확인");
  await press(page, "다음");
  await expect(page.getByText("조금만 더 알려 주세요")).toBeVisible();
  await press(page, "다음");
  await page.getByRole("checkbox", { name: "힐링" }).click();
  await press(page, "시작하기");
  await press(page, "직접 둘러볼래요!");
  await page.getByRole("dialog").getByRole("button", { name: "닫기" }).click();
}

async function write(page: Page, kind: "스토리" | "캐릭터", name: string) {
  await page.goto("/search/없는이야기");
  await press(page, "작품 만들기");
  // The builder is in an iframe, so its fields are looked up through the frame, and the published
  // work on the page itself.
  const builder = page.frameLocator("iframe");
  await builder.getByRole("link", { name: kind }).click();
  // Both kinds share the teaser and the publishing steps below; only the fields in these branches
  // differ.
  if (kind === "스토리") {
    await builder.getByLabel("제목").fill(name);
    await builder.getByLabel("첫 장면", { exact: true }).fill("등대에 불이 들어왔다.");
    await builder.getByLabel("이름", { exact: true }).fill("해수");
    await builder.getByLabel("이 인물다운 대사").fill("기름은 아껴 써요.");
  } else {
    await builder.getByLabel("이름", { exact: true }).fill(name);
    await builder.getByLabel("첫마디", { exact: true }).fill("불 좀 봐 줄래요?");
    await builder.getByRole("button", { name: "AI로 그리기" }).click();
  }
  await builder.getByLabel("한 줄 소개").fill("등대에 남은 사람");
  await builder.getByRole("button", { name: "발행하기" }).click();
  await builder.getByRole("button", { name: "작품 보러 가기" }).click();
  await expect(page.getByText("등대에 남은 사람").first()).toBeVisible();
}

test("a new author's story is found by others, and the author gets alarms about it", async ({
  openSignedIn,
  backend,
}) => {
  // Triples the time limit, as the journey spans two users and many pages.
  test.slow();
  await backend.operate({ answers: { speed: 50 } });
  const page = await openSignedIn("/", AUTHOR);
  await signUp(page);
  await write(page, "스토리", "마지막 등대지기");
  await write(page, "캐릭터", "등대지기 해수");

  // The series picks the story from a list, so the story has to be published by now.
  await page.goto("/user/saebom/series");
  await press(page, "새 시리즈");
  await press(page, "확인");
  await page.getByRole("checkbox", { name: "마지막 등대지기" }).click();
  await press(page, "확인");
  await page.getByRole("textbox", { name: "시리즈 제목" }).fill("등대 연작");
  await press(page, "발행");
  await expect(page.getByText("시리즈를 발행했어요")).toBeVisible();

  // The result isn't needed: the same page continues as the reader, until the author signs in
  // again below.
  await openSignedIn(`/search/${encodeURIComponent("등대")}`, READER);
  for (const name of ["등대 연작", "등대지기 해수", "마지막 등대지기"])
    await expect(page.getByText(name).first()).toBeVisible();
  await page.getByText("마지막 등대지기").first().click();
  await press(page, "좋아요");
  await press(page, "팔로우");
  await press(page, "대화 나누기");
  await page.getByRole("textbox", { name: "메시지" }).fill("등대에 불을 켠다");
  await press(page, "보내기");
  // The message has to be dealt with before the reader leaves, because the counts at the end
  // include it.
  await expect(page.getByRole("button", { name: "이어서 진행" })).toBeEnabled();
  await page.goBack();
  await page.getByRole("tab", { name: /^댓글/ }).click();
  await page.getByLabel("댓글 쓰기").fill("불이 꺼지지 않았으면");
  // The gift is attached before the comment is submitted, yet the author gets separate alarms for
  // the two.
  await press(page, "페빗 선물");
  await press(page, "100개");
  await press(page, "선물하기");
  await press(page, "등록");
  await expect(page.getByText("댓글이 등록되었어요")).toBeVisible();

  await openSignedIn("/alarms", AUTHOR);
  for (const what of ["좋아해요", "팔로우했어요", "페빗 100개를 선물했어요", "댓글을 남겼어요"])
    await expect(page.getByText(`지우개가루님이 ${what}`)).toBeVisible();

  await page.goto("/user/saebom");
  // Without exact, a count of 10 would match as well.
  await expect(page.getByLabel("팔로워 1", { exact: true })).toBeVisible();
  const { accessToken } = await backend.signIn(AUTHOR);
  const read = async (path: string) => {
    const headers = { Authorization: `Bearer ${accessToken}` };
    return (await (await fetch(`${backend.url}/api/tavio${path}`, { headers })).json()).data;
  };
  const [{ contents: own }, { contents: shown }, { contents: found }, { storySeries }] = await Promise.all([
    read("/content/me?type=story"),
    read(`/content/${AUTHOR}?type=story`),
    read(`/content/search?query=${encodeURIComponent("마지막 등대지기")}`),
    read(`/story-series/user/${AUTHOR}`),
  ]);
  // The story's id comes from the author's own list, so this request can't join the parallel ones
  // above.
  const story = await read(`/stories/${own[0].sourceId}`);
  // The reader's one like is expected on the series too, not just on the story. The public list
  // and the search results are checked for the message count alone.
  for (const work of [own[0], story, storySeries[0]]) expect(work).toMatchObject({ likeCount: 1 });
  for (const work of [own[0], story, storySeries[0], shown[0], found[0]])
    expect(work).toMatchObject({ totalMessageCount: 1 });
});
