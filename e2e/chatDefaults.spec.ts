/*
 * Checks that defaults chosen in the user's settings reach newly created rooms, and how settings
 * of an existing room affect its price and its place in the history. Settings are made through the
 * interface; results are read from the room's screen or, where exact stored values matter,
 * requested from the backend with an access token. Rows of the settings carry their current value
 * in their label, so patterns match the title followed by the expected value.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
/**
 * Either label will do, because the same button may offer to send or to continue. The long limit
 * leaves time for a new room's opening to finish.
 */
const expectReady = (page: Page) =>
  expect(page.getByRole("button", { name: /^(보내기|이어서 진행)$/ })).toBeEnabled({ timeout: 45_000 });

test("new rooms use the default chat mode and note", async ({ openSignedIn }) => {
  const page = await openSignedIn("/me");
  await button(page, "채팅방 설정").click();

  await button(page, /^대화 모드/).click();
  await button(page, "산들").click();
  await page.getByText("섬세한 감정선과 긴 호흡").click();
  await button(page, "저장").click();
  await button(page, "변경하기").click();
  await expect(button(page, /^대화 모드.*오로라/)).toBeVisible();

  await button(page, /^유저 노트/).click();
  await page.getByLabel("내용").fill("나는 왼손잡이다.");
  await button(page, "저장").click();
  await button(page, "확인").click();
  await expect(button(page, /^유저 노트.*사용 중/)).toBeVisible();

  // The address names a story but no room, so a new room is created, and that is where the
  // defaults must show.
  await page.goto("/episode-chat/gate-janitor");
  await expectReady(page);
  await expect(button(page, "오로라")).toBeVisible();
  await button(page, "채팅방 설정").click();
  await expect(button(page, /^유저 노트.*사용 중/)).toBeVisible();
});

test("new rooms use the default maximum output", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/me");
  await button(page, "채팅방 설정").click();
  await button(page, /^최대 출력량/).click();
  await page.getByRole("radio", { name: "직접 설정" }).click();
  // One step to the right gives 1200 tokens on the screen, which is stored as the multiplier
  // "1.5x" checked below.
  await page.getByRole("slider", { name: "오로라 최대 출력량" }).press("ArrowRight");
  await expect(page.getByText("(1200토큰)")).toBeVisible();
  await button(page, "저장").click();
  await button(page, "확인").click();
  await expect(button(page, /^최대 출력량.*직접 설정/)).toBeVisible();

  const { accessToken } = await backend.signIn();
  // Creating the room by request gives access to its full settings, including the stored
  // multiplier.
  const response = await page.request.post(`${backend.url}/api/gen/v3/chats`, {
    headers: { Authorization: `Bearer ${accessToken}` },
    data: { storyId: "gate-janitor" },
  });
  expect((await response.json()).data.maxOutputSettings).toContainEqual({
    chatModelId: "aurora",
    maxOutputMultiplier: "1.5x",
  });
});

test("an extended note shows its price, warns about unsaved changes and raises the price of answers", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ answers: { speed: 40 } });
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await expectReady(page);
  await button(page, "채팅방 설정").click();
  await button(page, /^유저 노트/).click();
  // Of these 700 characters 500 remain, which is the limit until the extension is switched on.
  await page.getByLabel("내용").fill("가".repeat(700));
  await expect(page.getByText("500/500")).toBeVisible();
  await page.getByRole("switch", { name: "유저 노트 확장" }).click();
  await expect(page.getByText("메시지당 10개의 페빗가 추가 소모돼요")).toBeVisible();
  await button(page, "확인").click();
  // Eight characters repeated 90 times make 720, more than the ordinary limit of 500, so this note
  // needs the extension.
  await page.getByLabel("내용").fill("비밀이 많다. ".repeat(90));
  await page.goBack();
  await expect(page.getByText("유저 노트에서 나가시겠어요?")).toBeVisible();
  await button(page, "계속 작성").click();
  // The save must fail once more than the user wants: the note has to stay in the form so that the
  // same button can save it after the faults are cleared.
  await backend.operate({ faults: [{ path: "/v3/chats/", method: "PATCH", drop: "before" }] });
  await button(page, "저장").click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  await button(page, "저장").click();
  await expect(button(page, /^유저 노트.*메시지당 10개 추가/)).toBeVisible();

  await button(page, "뒤로 가기").last().click();
  await page.getByLabel("메시지", { exact: true }).fill("문을 연다");
  await button(page, "보내기").click();
  const { accessToken } = await backend.signIn();
  const headers = { Authorization: `Bearer ${accessToken}` };
  const newest = `${backend.url}/api/gen/v3/chats/chat-winter-duke/messages?limit=1`;
  // The total may be missing while the answer is still being written; the poll then sees undefined
  // and asks again. The awaited 25 includes the surcharge of 10 for the extended note.
  const getPrice = async () =>
    (await (await page.request.get(newest, { headers })).json()).data.messages[0].cashUsage?.total;
  await expect.poll(getPrice, { timeout: 30_000 }).toBe(25);
});

test("changing the starting set opens a new room in place of the old one", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await expectReady(page);
  await button(page, "채팅방 설정").click();
  await button(page, /^시작 설정/).click();
  await button(page, "부엌문으로").click();
  await button(page, "변경하기").click();
  await expect(page.getByText("수프는 왼쪽 솥에 있소.")).toBeVisible({ timeout: 45_000 });
  // The old room's id starts with "chat-", which the pattern excludes after the story's name, so
  // it matches a different room.
  await expect(page).toHaveURL(/winter-duke\/(?!chat-)/);
  await button(page, "채팅방 설정").click();
  // The endings already collected are still counted in the new room.
  await expect(page.getByText("엔딩 컬렉션(3/5)")).toBeVisible();
  await page.goBack();
  await expect(page.getByText("엔딩 컬렉션(3/5)")).toBeHidden();
  // Going back from the new room leads to the home screen and not to the old room, whose place in
  // the history it has taken.
  await button(page, "뒤로 가기").last().click();
  await expect(page).toHaveURL(/\/home/);
});
