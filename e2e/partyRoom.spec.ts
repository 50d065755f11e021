import type { Browser, Page } from "@playwright/test";
import type { TestBackend } from "../testing/startBackend";
import { expect, test } from "./test";

const TITLE = "오늘 밤 등대에서";
/** A message that would like to know who reads it. */
const STRANGE =
  '등불을 *높이* 든다\n\n![파도](https://tracker.example/a.png)\n\n<img src="https://tracker.example/b.png">\n\n[무전기](javascript:alert(1))';

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const getInput = (page: Page) => page.getByLabel("메시지", { exact: true });
const getList = (page: Page) => page.getByRole("region", { name: "대화" });

async function send(page: Page, text: string) {
  await getInput(page).fill(text);
  await page.getByRole("button", { name: "보내기", exact: true }).click();
}

/** Asks the services as one person. */
async function createCaller(backend: TestBackend, userId: string) {
  const { accessToken } = await backend.signIn(userId);
  return async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${backend.url}/api${path}`, {
      method,
      headers: { "Content-Type": "application/json", Authorization: `Bearer ${accessToken}` },
      body: body && JSON.stringify(body),
    });
    expect(answer.ok, path).toBe(true);
    return JSON.parse((await answer.text()) || "{}").data;
  };
}

const createProfile = (backend: TestBackend, nickname: string) => ({
  nickname,
  profileImageUrl: `${backend.url}/cdn/tavio/graphics/partychat/default_profile.webp`,
});

/** A waiting party that 지우 leads and 하늘 has joined. Both know how parties are played. */
async function openParty(backend: TestBackend) {
  await backend.operate({ partyCompanions: 0, storyteller: { speed: 4 } });
  const jiu = await createCaller(backend, "user-jiu");
  const haneul = await createCaller(backend, "user-haneul");
  for (const call of [jiu, haneul]) {
    const { _id } = await call("GET", "/tavio/profiles");
    await call("PATCH", `/tavio/profiles/${_id}/agreement`, {
      isAgreed: true,
      type: "PARTY_CHAT_PLAY_GUIDE",
    });
  }
  const { models } = await jiu("GET", "/gen/v3/chat-models?serviceType=partyChat");
  const { partyChatId } = await jiu("POST", "/gen/party-chats", {
    storyId: "lighthouse-42",
    title: TITLE,
    maxMemberCount: 4,
    visibility: "public",
    chatModelId: models[0]._id,
    profile: createProfile(backend, "지우"),
  });
  await haneul("POST", "/gen/user-party-chats", { partyChatId, profile: createProfile(backend, "하늘") });
}

async function enter(page: Page) {
  await page.getByRole("tab", { name: "파티챗" }).first().click();
  await page.getByText(TITLE).first().click();
  await expect(getList(page)).toBeVisible();
}

/** The other member, in a browser of their own. */
async function enterAsOther(browser: Browser, backend: TestBackend) {
  const context = await browser.newContext({ baseURL: backend.url });
  const page = await context.newPage();
  const { accessToken, refreshToken } = await backend.signIn("user-haneul");
  await page.goto("/icon.svg");
  await page.evaluate(
    ([access, refresh]) => {
      localStorage.setItem("device\\access-token", access);
      localStorage.setItem("device\\refresh-token", refresh);
    },
    [accessToken, refreshToken] as const,
  );
  await page.goto("/chat-list");
  await enter(page);
  return page;
}

test("two members talk, begin a story and read the same answer; what one writes loads nothing at the other's", async ({
  openSignedIn,
  backend,
  browser,
}) => {
  await openParty(backend);
  const host = await openSignedIn("/chat-list");
  await enter(host);
  const guest = await enterAsOther(browser, backend);
  const strange: string[] = [];
  guest.on("request", (request) => request.url().startsWith(backend.url) || strange.push(request.url()));

  await send(host, "누가 불을 켤까요?");
  await expect(getList(guest).getByText("누가 불을 켤까요?")).toHaveCount(1);
  await getInput(guest).focus();
  await expect(host.getByText("하늘님이 입력 중")).toBeVisible();

  await button(host, "파티챗 시작하기").click();
  await expect(guest.getByText("파티챗이 시작됩니다")).toBeVisible();
  await expect(guest.getByText("파티챗이 시작됩니다")).toBeHidden({ timeout: 10_000 });

  // What takes part in the story costs, and is confirmed.
  await send(host, STRANGE);
  await button(host, "전송").click();
  await expect(getList(guest).getByText("등불을 높이 든다")).toHaveCount(1);
  await expect(getList(guest).getByText("파도")).toBeVisible();
  await getList(guest).getByRole("link", { name: "무전기" }).click();
  await button(guest, "확인").click();
  expect(strange).toEqual([]);
  await expect(async () => {
    await button(host, "빠른 진행").click({ timeout: 1000 });
    await button(host, "확인").click({ timeout: 1000 });
  }).toPass();
  await expect(button(host, "빠른 진행")).toBeDisabled();
  await expect(getList(host).getByText("이야기를 쓰고 있어요")).toBeHidden();
  const readAnswer = async (page: Page) => (await getList(page).innerText()).split("빠른 진행을")[1];
  await expect.poll(async () => (await readAnswer(host)) === (await readAnswer(guest))).toBe(true);
});

test("the host puts a member out, who reads on and can't write", async ({
  openSignedIn,
  backend,
  browser,
}) => {
  await openParty(backend);
  const host = await openSignedIn("/chat-list");
  await enter(host);
  const guest = await enterAsOther(browser, backend);
  await getInput(guest).fill("아직 못 보낸 말");
  await button(host, "채팅방 설정").click();
  await button(host, "하늘").click();
  await button(host, "내보내기").click();
  await expect(host.getByText("하늘님을 내보낼까요?")).toBeVisible();
  await button(host, "내보내기").click();
  await expect(host.getByText("하늘님을 내보냈습니다")).toBeVisible();
  await expect(button(host, "하늘")).toHaveCount(0);
  await expect(guest.getByText("파티챗에서 내보내져서 플레이할 수 없어요")).toBeVisible();
  await expect(getInput(guest)).toHaveValue("아직 못 보낸 말");
  await expect(getInput(guest)).not.toBeFocused();
});
