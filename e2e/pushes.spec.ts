/*
 * Sends pushes through the backend and checks where they lead: to a link in a running app, to a
 * link at launch, or to a screen above a form with unsaved text. The last group starts without
 * consent and checks the offers to turn notifications on. Results are read from the URL, the
 * visible texts and the events that the backend has received under "mixpanel".
 */
import { expect, test } from "./test";

/**
 * The link travels in data, apart from the visible title and body. The messageId must differ
 * between pushes of a test, because expectEvent finds an event by it.
 */
const push = (messageId: string, appLink: string) => ({
  messageId,
  from: "operator",
  notification: { title: "새 작품", body: "첫 장면을 열어 보세요" },
  data: { appLink, eventName: "spring" },
});

test("a tapped push opens its link, also when it launches the app", async ({ backend, openSignedIn }) => {
  const page = await openSignedIn("/home");
  // Pushes again until the backend returns 1, which gives the app up to 30 seconds to become
  // reachable.
  const send = async (...args: Parameters<typeof backend.push>) =>
    expect.poll(() => backend.push(...args), { timeout: 30_000 }).toBe(1);
  // [^}]* can't cross a closing brace, so the id has to follow the event name within the same
  // object and not in a later event.
  const expectEvent = (event: string, id: string) =>
    expect
      .poll(async () => JSON.stringify(await backend.getReceived("mixpanel")), { timeout: 30_000 })
      .toMatch(new RegExp(`"${event}"[^}]*"${id}"`));

  await send(push("opened", "zorlicharacter://info/winter-duke"), "opened");
  await expect(page).toHaveURL(/info\/winter-duke/);
  await send(push("seen", "zorlicharacter://chat-list"));
  // Waiting for the event first makes the URL check meaningful: the push has arrived by then, and
  // the page still hasn't moved.
  await expectEvent("view_foreground_notification", "seen");
  await expect(page).toHaveURL(/info\/winter-duke/);

  await send(push("launching", "zorlicharacter://info/snow-train"), "launching");
  // A new tab in the same context stands for the launch. It has to take the link, while the tab
  // that was already open stays on its own.
  const started = await page.context().newPage();
  await started.goto("/");
  await expect(started).toHaveURL(/info\/snow-train/);
  await expectEvent("click_push_notification", "launching");
  await expect(page).toHaveURL(/info\/winter-duke/);
  await started.close();
  // The launch link is used up by now, so a fresh load must stay on the home.
  await page.goto("/home");
  await expect(page.getByRole("button", { name: "알림", exact: true })).toBeVisible();
  await expect(page).toHaveURL(/home/);
});

test("a push opens above a form without closing it", async ({ backend, openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const open = (path: string) =>
    expect
      .poll(() => backend.push(push(path, `zorlicharacter://${path}`), "opened"), { timeout: 30_000 })
      .toBe(1);
  const openNote = async () => {
    await page.getByRole("button", { name: "채팅방 설정" }).click();
    await page.getByRole("button", { name: /^유저 노트/ }).click();
  };
  await openNote();
  // The first room's form can remain in the document while hidden, so only the visible field
  // counts.
  const note = page.getByLabel("내용").filter({ visible: true });
  await note.fill("나는 대공의 시녀다.");

  await open("episode-chat/gate-janitor/chat-gate-janitor");
  await expect(page).toHaveURL(/gate-janitor/);
  await openNote();
  await expect(note).toHaveValue("");
  // One step back for each screen above the first form, whose unsaved text must still be there.
  for (const _screen of ["note", "settings", "room"]) await page.goBack();
  await expect(note).toHaveValue("나는 대공의 시녀다.");

  const path = "/chats/chat-winter-duke";
  // Three seconds keep the save open while the next push puts another screen on top.
  await backend.operate({ faults: [{ path, method: "PATCH", delayMs: 3000 }] });
  const saved = page.waitForResponse((response) => response.url().includes(path) && response.ok());
  await page.getByRole("button", { name: "저장", exact: true }).click();
  await open("info/snow-train");
  await saved;
  await expect(page.getByText("반영해서 대화할게요")).toBeVisible();
  await expect(page).toHaveURL(/snow-train/);
  // The form has closed beneath the pushed screen, so one step back shows the settings with the
  // note's button.
  await page.goBack();
  await expect(page.getByRole("button", { name: /^유저 노트/ })).toBeVisible();
});

test.describe("without consent", () => {
  test.use({ scenario: "noConsent" });

  test("the home asks for the permission and claims the marketing reward", async ({
    backend,
    page,
    openSignedIn,
  }) => {
    // The browser's permission dialog.
    page.once("dialog", (dialog) => dialog.accept());
    // Opened only once the listener is set, because Playwright dismisses dialogs that have none.
    await openSignedIn("/home");
    const accept = page.getByRole("button", { name: "수신 동의하고 페빗 받기" });
    await expect(accept).toBeVisible();
    await accept.click();
    await expect(page.getByText("혜택 정보 수신 동의 안내")).toBeVisible();
    await page.getByRole("button", { name: "확인" }).click();
    await expect(page.getByText(/3일 뒤 앱 푸시로/)).toBeVisible();

    await backend.push(push("reward", "zorlicharacter://crm-reward/7"), "opened");
    await expect(page.getByText("페빗 200개를 받았어요")).toBeVisible();
  });

  test("following a user offers their notifications", async ({ page, openSignedIn }) => {
    page.once("dialog", (dialog) => dialog.accept());
    await openSignedIn("/home");
    // The cooldown prevents other nudges on the same day.
    const offer = page.getByRole("button", { name: "수신 동의하고 페빗 받기" });
    await expect(offer).toBeVisible();
    await expect(async () => {
      if (await offer.isVisible())
        await page.getByRole("button", { name: "닫기" }).last().click({ timeout: 1000 });
      await expect(offer).toBeHidden({ timeout: 1500 });
    }).toPass();
    // Notifications about new works are switched off first, so that the follow below has something
    // to offer.
    await page.goto("/alarm-settings");
    await page.getByRole("button", { name: "소셜" }).click();
    await page.getByRole("switch", { name: "신작" }).click();
    await expect(page.getByRole("switch", { name: "신작" })).not.toBeChecked();
    await page.goto("/user/potato");
    await page.getByRole("button", { name: "팔로우", exact: true }).first().click();
    await page.getByRole("button", { name: "알림 켜기" }).click();
    await expect(page.getByText("설정이 변경되었어요")).toBeVisible();
  });
});
