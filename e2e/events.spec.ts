/*
 * Checks which analytics events the app delivers to the backend, and how often. Each test acts on
 * the page and then reads what the backend has recorded, so the assertions see what arrived and
 * not what the page tried to send. An event may arrive some time after its cause, so arrivals are
 * polled or read after a later event has been seen.
 */
import type { TestBackend } from "../testing/startBackend";
import { setVisibility } from "./setVisibility";
import { expect, test } from "./test";

type Sent = { eventName: string; eventProperties: Record<string, unknown>; userProfile: object };

const getEvents = async (backend: TestBackend, name: string) =>
  ((await backend.getReceived("pomaro")) as Sent[]).filter(({ eventName }) => eventName === name);

test("each event reaches the event gateway once, also after being offline", async ({
  openSignedIn,
  backend,
  context,
}) => {
  const page = await openSignedIn();
  const press = (name: string) => page.getByRole("tab", { name }).click();
  // Keeps the order of arrival, so a missing, doubled or swapped event changes the compared list.
  const getPressed = async () =>
    (await getEvents(backend, "click_tab")).map(({ eventProperties }) => eventProperties.tab_name);

  await press("MY");
  await expect.poll(getPressed).toHaveLength(1);
  await context.setOffline(true);
  await press("채팅");
  await press("홈");
  // The fault is set while the page is offline, so it is in place when the two waiting events are
  // sent. It applies once, and the delivery after it has to succeed without doubling anything.
  await backend.operate({ faults: [{ path: "/services/events", drop: "after", times: 1 }] });
  await context.setOffline(false);
  await press("MY");
  const expected = ["MyProfileScreen", "ChatRoomListScreen", "HomeScreen", "MyProfileScreen"];
  await expect.poll(getPressed).toEqual(expected);

  // The reload follows at once, so the event must arrive even if the page had no time to send it
  // before losing its memory.
  await context.setOffline(true);
  await press("채팅");
  await context.setOffline(false);
  await page.reload();
  await expect.poll(getPressed).toEqual([...expected, "ChatRoomListScreen"]);
});

test("the first start is logged once, and each start with the session's state", async ({ page, backend }) => {
  const getTokenStates = async () =>
    (await getEvents(backend, "app_open")).map(({ eventProperties }) => eventProperties.token_status);
  await page.goto("/");
  await expect.poll(getTokenStates).toEqual(["empty"]);
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  await expect(page.getByRole("tab", { name: "MY" })).toBeVisible();

  // Returning to the visible page counts as another start, now with the token from the sign-in.
  await setVisibility(page, "hidden");
  await setVisibility(page, "visible");
  await expect.poll(getTokenStates).toEqual(["empty", "valid"]);
  await expect.poll(() => backend.getReceived("mixpanel/identify")).toEqual([{ userId: "user-jiu" }]);

  await page.reload();
  await expect.poll(getTokenStates).toEqual(["empty", "valid", "valid"]);
  // Read without polling, since the third start has already arrived by now.
  expect(await getEvents(backend, "first_open")).toHaveLength(1);
});

test("rewards from links are claimed and shown", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/search?reward_noti_id=9");
  await expect(page.getByText("페빗 200개를 받았어요")).toBeVisible();
  await expect(page.getByText(/까지 사용 가능/)).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByText(/까지 사용 가능/)).toBeHidden();

  await page.goto("/crm-reward/8");
  await expect(page.getByText("페빗 200개를 받았어요")).toBeVisible();
  // The two links use different endpoints: the query parameter with 9 claims below crm/, the path
  // with 8 without it. Comparing the whole list also rules out a repeated claim.
  expect(await backend.getRequests("marketing-push-rewards")).toEqual([
    "POST /api/cash/marketing-push-rewards/crm/9/reward",
    "POST /api/cash/marketing-push-rewards/8/reward",
  ]);
  expect(await backend.getRequests("POST /api/tavio/device/token")).not.toHaveLength(0);

  // A reward can only be claimed once.
  await page.goto("/search?reward_noti_id=9");
  await expect(page.getByText("이미 받은 선물이에요")).toBeVisible();
});

test("impressions while scrolling the home are logged once, also in a browser that is never idle", async ({
  openSignedIn,
  backend,
  page,
}) => {
  // Must be registered before the app opens, because it only affects later page loads. The
  // replacement never runs its callback, so an event that waits for idle time alone would never be
  // sent.
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  await openSignedIn();
  await expect(page.getByText("최근 플레이한 스토리")).toBeVisible();
  const getCards = async () =>
    (await getEvents(backend, "imp_character_card")).map(({ eventProperties }) => eventProperties);

  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(1200);
    expect((await getCards()).length).toBeGreaterThan(35);
  }).toPass({ timeout: 25_000 });
  const cards = await getCards();
  // A pair logged twice shrinks the set below the number of events. The same character in two sets
  // counts as two pairs.
  expect(new Set(cards.map(({ set_name, character_id }) => `${set_name} ${character_id}`)).size).toBe(
    cards.length,
  );
});
