import type { Locator, Page } from "@playwright/test";
import type { TestBackend } from "../testing/startBackend";
import { expect, test } from "./test";

test("a guest signs in with one press, stays signed in after a restart, and signs out", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();

  await page.reload();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();

  await page.evaluate(() => {
    const drafts = { state: { drafts: { "episode-1": { draft: "쓰던 글", pending: "" } } }, version: 0 };
    localStorage.setItem("tavio-app-storage\\chat-input-drafts", JSON.stringify(drafts));
  });
  await page.reload();
  await page.getByRole("tab", { name: "MY" }).click();
  await page.getByRole("button", { name: "설정", exact: true }).click();
  await page.getByRole("button", { name: "로그아웃" }).click();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();

  const left = await page.evaluate(() => ({ ...localStorage }));
  expect(left["device\\access-token"]).toBeUndefined();
  expect(left["device\\refresh-token"]).toBeUndefined();
  expect(left["tavio-app-storage\\chat-input-drafts"]).not.toContain("쓰던 글");

  await page.reload();
  await expect(page.getByRole("button", { name: "카카오 계정으로 시작하기" })).toBeVisible();
});

test("a guest may look around first, and finds the tabs again after a restart", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "닫기" }).click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await page.reload();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
});

test("signing out without a connection says so and keeps the session", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/settings");
  await backend.operate({ faults: [{ path: "/device/token", drop: "before" }] });
  const signOut = page.getByRole("button", { name: "로그아웃" });
  await signOut.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await expect(signOut).toBeEnabled();
});

test("in a tunnel a reader sees what was there last, and once the line is back what is there now", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await page.waitForFunction(() =>
    Object.entries(localStorage).some(
      ([key, value]) =>
        key.endsWith("kept-queries") && /getHomePage.*getMyProfile|getMyProfile.*getHomePage/.test(value),
    ),
  );
  await backend.operate({ faults: [{ path: "/api/", delayMs: 60_000 }] });
  await page.reload();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  // Nothing has been answered yet.
  await page.getByRole("tab", { name: "MY" }).click({ timeout: 3000 });
  await expect(page.getByText("지우개가루")).toBeVisible({ timeout: 1000 });

  await backend.operate({ faults: [{ path: "/api/", drop: "before" }] });
  await page.reload();
  await expect(page.getByText("지우개가루")).toBeVisible();
  await backend.operate({ faults: [] });
  await expect(page.getByText(/^[1-9][\d,]*개$/)).toBeVisible();
});

const login = (page: Page) => page.getByRole("button", { name: "카카오 계정으로 시작하기" });

/** No other request hears first that the session has ended. */
async function pressWithoutSession(button: Locator) {
  await expect(button).toBeEnabled();
  await button.evaluate((element: HTMLElement) => {
    localStorage.setItem("device\\access-token", "expired");
    element.click();
  });
}

async function signInAsHaneul(page: Page) {
  await page.getByRole("button", { name: "다른 방법으로 시작하기" }).click();
  const accounts = page.waitForEvent("popup");
  await page.frameLocator("iframe").getByRole("button", { name: "Google로 계속하기" }).click();
  await (await accounts).getByText("문하늘").click();
}

/** Reads the notice that comes once the server has refused the session, and signs in again. */
async function signInAgain(page: Page, backend: TestBackend) {
  await expect(page.getByText("로그인이 만료됐어요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await backend.operate({ refusesRenewal: false });
  await login(page).click();
  await expect(login(page)).toHaveCount(0);
}

test("whoever has to sign in again finds everything as it was, and what they pressed is done", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const draft = page.getByLabel("메시지", { exact: true });
  await draft.fill("아직 보내지 않은 말");
  await page.getByRole("button", { name: "채팅방 설정" }).click();
  await page.getByRole("button", { name: /^유저 노트/ }).click();
  await page.getByLabel("내용").fill("나는 왼손잡이다.");

  const other = await page.context().newPage();
  await other.goto("/user/jiu/edit");
  const introduction = other.getByLabel("소개");
  await introduction.fill("창을 두 개 열고 쓰는 소개");

  await backend.operate({ refusesRenewal: true });
  await pressWithoutSession(page.getByRole("button", { name: "저장", exact: true }));
  await signInAgain(page, backend);
  await expect(page.getByRole("button", { name: /^유저 노트.*사용 중/ })).toBeVisible();
  await expect(page.getByText("오류가 발생했어요")).toHaveCount(0);
  await page.getByRole("button", { name: "뒤로 가기" }).last().click();
  await expect(draft).toHaveValue("아직 보내지 않은 말");

  await expect(login(other)).toHaveCount(0);
  await expect(introduction).toHaveValue("창을 두 개 열고 쓰는 소개");
});

test("what somebody leaves when the server signs them out waits for them, and for nobody else", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("지우개가루")).toBeVisible();
  const message = page.getByLabel("메시지", { exact: true });
  await page.goto("/episode-chat/winter-duke/chat-winter-duke");
  await message.fill("아직 보내지 않은 말");

  await backend.operate({ refusesRenewal: true });
  await page.reload();
  await expect(page.getByText("로그인이 만료됐어요")).toBeVisible();
  await backend.operate({ refusesRenewal: false });
  await page.reload();
  await login(page).click();
  await expect(message).toHaveValue("아직 보내지 않은 말");

  await backend.operate({ refusesRenewal: true });
  await page.reload();
  await page.getByRole("button", { name: "확인" }).click();
  await backend.operate({ refusesRenewal: false });
  await signInAsHaneul(page);
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await expect(page.getByText("오류가 발생했어요")).toHaveCount(0);
  const getLeft = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(await getLeft()).not.toContain("아직 보내지 않은 말");
  expect(await getLeft()).not.toContain("지우개가루");

  // An account that was given up on another device leaves nothing at all.
  await expect.poll(getLeft).toContain("밤하늘서점");
  const { accessToken } = await backend.signIn("user-haneul");
  const headers = { Authorization: `Bearer ${accessToken}` };
  await page.request.delete(`${backend.url}/api/auth/v2/user`, { headers });
  await page.goto("/info/winter-duke");
  await expect(page.getByText("탈퇴한 계정이에요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(login(page)).toBeVisible();
  await expect(page.getByText("오류가 발생했어요")).toHaveCount(0);
  expect(await getLeft()).not.toContain("밤하늘서점");
});

test("a gift whose link finds the session expired is there after the next login", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await backend.operate({ refusesRenewal: true });
  await page.goto("/?reward_noti_id=9");
  await expect(page.getByText("로그인이 만료됐어요")).toBeVisible();
  await backend.operate({ refusesRenewal: false });
  await page.goto("/");
  await login(page).click();
  await expect(page.getByText("페빗 200개를 받았어요")).toBeVisible();
  expect(await backend.getRequests("rewards/crm/9")).not.toEqual([]);
});

test("a login whose answer was lost is finished, and so is a withdrawal", async ({ page, backend }) => {
  const signIn = page.getByRole("button", { name: "카카오 계정으로 시작하기" });
  await backend.operate({ faults: [{ path: "/auth/v2/session", drop: "after", times: 1 }] });
  await page.goto("/");
  await signIn.click();
  await expect(page.getByRole("tab", { name: "MY" })).toBeVisible();

  await page.goto("/my-info");
  await page.getByRole("button", { name: "회원 탈퇴" }).click();
  await backend.operate({ faults: [{ path: "/v2/user", method: "DELETE", drop: "after", times: 3 }] });
  const form = page.frameLocator("iframe[title='회원 탈퇴']");
  await form.getByRole("checkbox").check();
  await form.getByRole("button", { name: "탈퇴하기" }).click();
  await expect(signIn).toBeVisible();
  await expect(page.getByText("로그인이 만료됐어요")).toHaveCount(0);
});

test("a login that is cut off before its end says so, and goes on by itself", async ({ page, backend }) => {
  const faults = [{ path: "/auth/v2/user", method: "GET", drop: "before" as const }];
  await backend.operate({ faults });
  await page.goto("/");
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  const notice = page.frameLocator("iframe").getByText("다시 연결되면 로그인을 마칠게요");
  await expect(notice).toBeVisible({ timeout: 20_000 });
  await backend.operate({ faults: [] });
  await expect(page.getByRole("tab", { name: "MY" })).toBeVisible();
});

test("a room or a game that opens in a tunnel can be left", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await backend.operate({ faults: [{ path: "/api/", delayMs: 20_000 }] });
  for (const path of [
    "/episode-chat/winter-duke/chat-winter-duke",
    "/party-chat-room/any",
    "/arpg/starlight-chronicle/card-danbi",
  ]) {
    await page.goto(path);
    await page.getByRole("button", { name: "뒤로 가기" }).click({ timeout: 10_000 });
    await expect(page).not.toHaveURL(new RegExp(path));
  }
});

test("a profile that fails to load says so, and comes once it can be had", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({ faults: [{ path: "/api/tavio/profiles", status: 500 }] });
  const page = await openSignedIn();
  await page.getByRole("tab", { name: "MY" }).click();
  await expect(page.getByText("프로필을 불러오지 못했어요")).toBeVisible();
  await backend.operate({ faults: [] });
  await expect(page.getByText("지우개가루")).toBeVisible();
});

test("a page that another tab's sign-out leaves behind opens for nobody else", async ({ openSignedIn }) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await expect(page.getByLabel("메시지", { exact: true })).toBeVisible();
  const other = await page.context().newPage();
  await other.goto("/settings");
  await other.getByRole("button", { name: "로그아웃" }).click();
  await expect(login(page)).toBeVisible();
  await expect(page).toHaveURL(/\/$/);
});

test("nothing that somebody had open or under way is there for who signs in after them", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/user/nari");
  await page.getByRole("button", { name: "더보기" }).click();
  await page.getByText("제작자 차단").click();
  const question = page.getByText("제작자를 차단하시겠어요?");
  await expect(question).toBeVisible();
  // The start's own renewal is over.
  await expect.poll(() => backend.getRequests("GET /api/auth/v2/user")).not.toEqual([]);

  await backend.operate({ refusesRenewal: true });
  await pressWithoutSession(page.getByRole("button", { name: "차단", exact: true }));
  await expect(page.getByText("로그인이 만료됐어요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await backend.operate({ refusesRenewal: false, faults: [{ path: "/auth/v2/user", drop: "before" }] });
  await signInAsHaneul(page);
  const notice = page.frameLocator("iframe").getByText("다시 연결되면 로그인을 마칠게요");
  await expect(notice).toBeVisible();
  await backend.operate({ faults: [] });
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  await expect(page.getByText("오늘의 인기")).toBeAttached();
  await expect(question).toHaveCount(0);
  await page.goto("/user/nari");
  await expect(page.getByRole("button", { name: "팔로잉", exact: true })).toBeVisible();
});

test("once somebody has signed out in one tab, the others show nothing of theirs to anybody", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  await page.getByLabel("메시지", { exact: true }).fill("아직 보내지 않은 말");
  const form = await page.context().newPage();
  await form.goto("/user/jiu/edit");
  await form.getByRole("textbox", { name: "자기소개" }).fill("저장하지 않은 소개");
  const other = await page.context().newPage();
  await other.goto("/settings");
  const signOut = other.getByRole("button", { name: "로그아웃" });
  await expect(signOut).toBeVisible();
  // The sign-out is the first to hear that the session has ended.
  await backend.operate({ refusesRenewal: true });
  await pressWithoutSession(signOut);
  for (const tab of [page, form, other]) {
    await expect(login(tab)).toBeVisible();
    await expect(tab.getByText("로그인이 만료됐어요")).toHaveCount(0);
  }
  await backend.operate({ refusesRenewal: false });
  await signInAsHaneul(page);
  for (const tab of [page, form]) {
    await expect(tab.getByRole("tab", { name: "홈" })).toBeVisible();
    await expect(tab.getByText(/아직 보내지 않은 말|저장하지 않은 소개/)).toHaveCount(0);
  }
});
