/*
 * Follows guests through chat previews, where the actions tried here lead to a request to sign in,
 * and checks that their draft reaches the room opened afterwards. Previews are opened by calling
 * the app's own navigation from inside the page. The backend's records of requests and events then
 * show that no room is created too early or twice. Faults are set before the step that should fail
 * and cleared before the retry.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const SIGN_IN = { name: "카카오 계정으로 시작하기" };
const getField = (page: Page) => page.getByLabel("메시지", { exact: true });

/** The preview has no address of its own; it opens from a story's page. */
const openScreen = (page: Page, name: string, params: object) =>
  page.evaluate(
    ([screen, given]) => {
      // These types name just the fields that the search below reads from React's internal tree.
      type Navigation = { navigate?: (name: string, params: object) => void };
      type Fiber = { child?: Fiber; sibling?: Fiber; memoizedProps?: { navigation?: Navigation } };
      const root = document.getElementById("root") as unknown as Record<string, Fiber>;
      // React stores its root under a property that starts with this prefix and ends in a random
      // suffix, so the key has to be searched for.
      const start = Object.keys(root).find((key) => key.startsWith("__reactContainer")) ?? "";
      const fibers = [root[start]];
      // The array grows while it is being iterated, and `for...of` also visits the added entries.
      // This walks the whole tree without recursion.
      for (const fiber of fibers) {
        const navigation = fiber?.memoizedProps?.navigation;
        // The first component that has a navigation with `navigate` is enough, and returning ends
        // the search.
        if (navigation?.navigate) return navigation.navigate(screen, given);
        fibers.push(...[fiber?.child, fiber?.sibling].filter((next) => next != null));
      }
    },
    [name, params] as const,
  );

async function openPreview(
  page: Page,
  params: { characterId: string; baseSetId?: string },
  screen = "GuestEpisodeChatRoomScreen",
) {
  await page.goto("/");
  // The home page greets the guest with a dialog, which has to be closed first. The visible tab
  // then shows that the app is mounted, so `openScreen` can find a navigation.
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  // The funnel id is passed on so that a test can pick out the events of this preview.
  await openScreen(page, screen, { ...params, funnelId: "funnel-1" });
}

test("a guest's draft is in the input of the new room after signing in, once", async ({ page, backend }) => {
  await openPreview(page, { characterId: "winter-duke", baseSetId: "winter-duke-base-2" });
  await expect(page.getByText("앞문은 눈에 묻혀 있었다")).toBeVisible();
  await expect(page.getByText("플레이 가이드")).toBeVisible();

  await getField(page).click();
  await page.keyboard.type("문을연다");
  // Two steps left of the end put the caret between "문을" and "연다". The button adds a pair of
  // asterisks there and a space before the text that follows.
  await page.keyboard.press("ArrowLeft");
  await page.keyboard.press("ArrowLeft");
  await page.getByText("상황추가").click();
  await page.keyboard.type("조심히");
  await expect(getField(page)).toHaveValue("문을*조심히* 연다");

  await page.getByRole("button", { name: "보내기" }).click();
  await expect(page.getByRole("button", SIGN_IN)).toBeVisible();
  await expect(page.getByRole("status")).toHaveCount(0);
  // Pressing send as a guest may ask to sign in but must not contact the chat service yet.
  expect(await backend.getRequests("/v3/chats")).toEqual([]);

  await page.getByRole("button", SIGN_IN).click();
  await expect(page).toHaveURL(/\/episode-chat\/winter-duke\/.+winter-duke-base-2/);
  await expect(getField(page)).toHaveValue("문을*조심히* 연다");
  await expect(page.getByText("앞문은 눈에 묻혀 있었다")).toBeVisible();
  // Signing in resumes the send, and this has to create a single room.
  expect(await backend.getRequests("POST /api/gen/v3/chats")).toHaveLength(1);

  // The draft was used up by the first room, so opening the story again has to show an empty
  // input.
  await page.goto("/episode-chat/winter-duke");
  await expect(page).toHaveURL(/\/episode-chat\/winter-duke\/.+/);
  await expect(getField(page)).toHaveValue("");
});

test.describe("by touch", () => {
  test.use({ hasTouch: true });

  test("every action of the preview asks to sign in and keeps the draft", async ({ page, backend }) => {
    await openPreview(page, { characterId: "winter-duke" });
    await getField(page).fill("안녕하세요");

    // Playwright's touchscreen offers taps but no drags, so the gesture is sent through the
    // DevTools protocol.
    async function pull() {
      const client = await page.context().newCDPSession(page);
      const touch = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
        client.send("Input.dispatchTouchEvent", {
          type,
          touchPoints: y === undefined ? [] : [{ x: 180, y }],
        });
      await touch("touchStart", 480);
      // Seven moves of 20 pixels each, from 460 to 340, pull the page up by 140 pixels in total.
      for (let y = 460; y >= 340; y -= 20) await touch("touchMove", y);
      await touch("touchEnd");
    }
    // Pairs each action with the event it has to report. The order counts, since the received
    // events are compared with this list below. Two different actions share the first event name.
    const ways: [event: string, press: () => Promise<void>][] = [
      ["click_generate_recommend_answer", () => page.getByText("그럼 제가 깨울까요?").click()],
      ["click_generate_recommend_answer", () => page.getByRole("button", { name: "추천답변" }).click()],
      [
        "select_chat_mode_btn",
        async () => {
          await page.getByRole("button", { name: "산들" }).click();
          await page.getByRole("menuitemradio", { name: /^오로라/ }).click();
        },
      ],
      ["trigger_try_pull_autoplay", pull],
    ];
    for (const [event, press] of ways) {
      await press();
      // The event name is passed as the message, so a failure tells which of the actions it was.
      await expect(page.getByText("로그인 후 사용 가능한 기능이에요"), event).toBeVisible();
      await page.getByRole("button", { name: "닫기" }).click();
      await expect(getField(page)).toHaveValue("안녕하세요");
      await expect(page.getByText("로그인 후 사용 가능한 기능이에요")).toBeHidden();
    }
    // Other events can arrive as well, so keep those that carry the funnel id given to the
    // preview.
    const getEvents = async () =>
      (await backend.getReceived("pomaro"))
        .map(({ eventName, eventProperties }) => ({ eventName, ...(eventProperties as object) }))
        .filter((event) => "funnel_id" in event && event.funnel_id === "funnel-1");
    // Events may reach the backend late, hence the poll. Comparing the complete list also detects
    // an event that was sent twice.
    await expect
      .poll(async () => (await getEvents()).map(({ eventName }) => eventName))
      .toEqual(ways.map(([event]) => event));
    expect((await getEvents())[0]).toMatchObject({
      character_id: "winter-duke",
      feature_name: "character",
      screen_name: "GuestEpisodeChatRoomScreen",
      service_detail: "chat",
    });

    // The loop closed every sign-in request, so a further pull opens the one that is accepted
    // here.
    await pull();
    await page.getByRole("button", SIGN_IN).click();
    // No base set was given, so the new room has to use the first one, unlike the test above that
    // asks for the second.
    await expect(page).toHaveURL(/\/episode-chat\/winter-duke\/.+winter-duke-base-1/);
    await expect(getField(page)).toHaveValue("안녕하세요");
  });
});

test("guests see locked images; signing in opens the room's images, or a first room", async ({ page }) => {
  await openPreview(page, { characterId: "winter-duke" });
  await page.getByRole("button", { name: "채팅방 설정" }).click();
  // A guest has none of the three images. After signing in the count has to start at 1 or more,
  // which the pattern below requires.
  await page.getByRole("button", { name: "이미지 보관함(0/3)" }).click();
  await page.getByRole("button", SIGN_IN).click();
  await page.getByRole("button", { name: /^이미지 보관함\([1-9]\d*\/3\)/ }).click();
  await expect(page.getByText("채팅방 설정")).toBeHidden();

  // Here the user has no image of this character, so the same button has to lead to a chat room
  // instead.
  await page.goto("/single-character-chat-setting/seoha");
  await page.getByRole("button", { name: /^이미지 보관함\(0\// }).click();
  await expect(page).toHaveURL(/\/single-character-chat\/seoha\/.+/);
});

test("a story that fails to load can be retried while the user types", async ({ page, backend }) => {
  // Set before the preview opens, because the story is requested on opening.
  await backend.operate({ faults: [{ path: "/stories/winter-duke", status: 500 }] });
  await openPreview(page, { characterId: "winter-duke" });
  await expect(page.getByText("스토리를 불러오지 못했어요")).toBeVisible();
  // Typing while the error is shown makes sure that the retry doesn't rebuild the input and lose
  // its text.
  await getField(page).fill("기다릴게");
  await backend.operate({ faults: [] });
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(page.getByText("눈은 사흘째 그치지 않았다")).toBeVisible();
  await expect(getField(page)).toHaveValue("기다릴게");
});

test("the draft is kept for the next room when opening the new one fails", async ({ page, backend }) => {
  await openPreview(page, { characterId: "winter-duke" });
  await getField(page).fill("문 좀 열어 주세요");
  // From here on creating a room fails, while the preview itself has already loaded.
  await backend.operate({ faults: [{ path: "/v3/chats", status: 500 }] });
  await page.getByRole("button", { name: "보내기" }).click();
  await page.getByRole("button", SIGN_IN).click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  // Proves that a room was really requested. Without this, a sign-in that just leads home would
  // pass too.
  await expect.poll(() => backend.getRequests("POST /api/gen/v3/chats")).not.toEqual([]);
  await expect(page).toHaveURL(/\/home/);

  await backend.operate({ faults: [] });
  // Opens the story's room directly this time, so the text in the input can't come from the
  // preview screen.
  await openScreen(page, "EpisodeChatScreen", { characterId: "winter-duke" });
  await expect(getField(page)).toHaveValue("문 좀 열어 주세요");
});

test("a guest sees a character's opening, and the draft is kept after signing in", async ({
  page,
  backend,
}) => {
  await openPreview(page, { characterId: "dubu" }, "GuestChatRoomScreen");
  await expect(page.getByText("말했다. 오늘부터다.")).toBeVisible();

  await page.getByRole("button", { name: "채팅방 설정" }).click();
  await expect(page.getByRole("switch", { name: "상황 이미지 보기" })).toBeVisible();
  await page.getByRole("button", { name: "뒤로 가기" }).click();

  await getField(page).click();
  await page.keyboard.type("안녕두부야");
  // "안녕두부야" has five syllables, so three steps back put the caret after "안녕".
  for (let step = 0; step < 3; step += 1) await page.keyboard.press("ArrowLeft");
  await page.getByRole("button", { name: "상황 추가" }).click();
  await page.keyboard.type("손짓");
  await expect(getField(page)).toHaveValue("안녕*손짓* 두부야");

  await page.getByRole("button", { name: "보내기" }).click();
  await page.getByRole("button", SIGN_IN).click();
  await expect(page).toHaveURL(/\/single-character-chat\/dubu\/.+/);
  await expect(getField(page)).toHaveValue("안녕*손짓* 두부야");
  await expect(page.getByText("말했다. 오늘부터다.")).toBeVisible();
  const requests = await backend.getRequests("POST /api/gen/character-chats");
  // Longer paths can start in the same way, so count just the requests that end here, which create
  // a room.
  expect(requests.filter((request) => request.endsWith("/character-chats"))).toHaveLength(1);
});
