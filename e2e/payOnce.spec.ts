import type { Locator, Page } from "@playwright/test";
import type { TestBackend } from "../testing/startBackend";
import { openEndingCard } from "./openEndingCard";
import { expect, test } from "./test";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).last();

type Fixtures = { backend: TestBackend; openSignedIn: (path?: string) => Promise<Page> };

type Purchase = {
  name: string;
  path: string;
  price: number;
  /** Leads to the press that is paid. */
  prepare?: (page: Page) => Promise<void>;
  paid: string | RegExp;
  /** What carries the order: its answer gets lost. Orders over a room's line have journeys of their own. */
  request?: { path: string; method: string };
  /** Once the server has answered, this can be pressed again: nobody has to repeat the order. */
  found?: string | RegExp;
};

/** What has just moved takes no press yet, and what was paid is booked by then. */
const SETTLING_MS = 1000;

const give = async (page: Page) => {
  await button(page, "페빗 선물").click();
  await button(page, "100개").click();
};

const purchases: Purchase[] = [
  {
    name: "a pack of pebbits",
    path: "/mega-talk",
    // The price is won: what counts is what is credited.
    price: -1050,
    paid: "페빗 1,000개 9,900원",
    request: { path: "/cash/purchases", method: "POST" },
    found: "페빗 1,000개 9,900원",
  },
  {
    name: "an answer in a story",
    path: "/episode-chat/winter-duke/chat-winter-duke",
    price: 15,
    prepare: (page) => button(page, /^이어서/).click(),
    paid: "확인",
  },
  {
    name: "a character's answer",
    path: "/single-character-chat/noa/character-chat-noa",
    price: 15,
    prepare: (page) => button(page, "다른 답변 받기").click(),
    paid: "확인",
  },
  {
    name: "a picture of a scene",
    path: "/episode-chat/gate-janitor/chat-gate-janitor",
    price: 90,
    prepare: (page) => button(page, "상황별 이미지 생성").click(),
    paid: "생성",
    request: { path: "/situation-images/generate", method: "POST" },
    found: "이미지 저장",
  },
  {
    name: "an ending card",
    path: "/episode-chat/class-3-7/chat-class-3-7",
    price: 200,
    prepare: async (page) => (await openEndingCard(page, "엔딩 카드 5월 1일 크게 보기")).click(),
    paid: "생성",
  },
  {
    name: "a rewritten memory",
    path: "/episode-chat/orbit-letters/chat-orbit-letters",
    price: 100,
    async prepare(page) {
      const field = page.getByRole("textbox", { name: "요약 메모리" });
      if (!(await field.isVisible())) {
        await button(page, "채팅방 설정").click();
        await button(page, /^요약 메모리/).click();
        await button(page, "수정").click();
      }
      await field.fill("노아는 편지를 함께 읽기로 했다.");
      await button(page, "저장").click();
    },
    paid: "확인",
    request: { path: "/summaries", method: "PUT" },
    found: "수정",
  },
  {
    name: "a gift",
    path: "/user/nari",
    price: 100,
    prepare: give,
    paid: "선물하기",
  },
  {
    name: "a gift with a comment",
    path: "/info/winter-duke/comment",
    price: 100,
    async prepare(page) {
      await page.getByLabel("댓글 쓰기").fill("대공님 힘내세요");
      await give(page);
      await button(page, "선물하기").click();
    },
    paid: "등록",
  },
];

type Taps = { pauseMs?: number; at?: { x: number; y: number } };

/** Two quick presses at one place of it (shares of its size), whatever lies there by then. */
async function pressTwice(
  page: Page,
  target: Locator,
  { pauseMs = 120, at = { x: 0.5, y: 0.5 } }: Taps = {},
) {
  await target.click({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error("Nothing to press");
  const [x, y] = [box.x + box.width * at.x, box.y + box.height * at.y];
  await page.mouse.click(x, y);
  await page.waitForTimeout(pauseMs);
  await page.mouse.click(x, y);
}

async function open({ backend, openSignedIn }: Fixtures, { path }: Pick<Purchase, "path">) {
  await backend.operate({ storyteller: { speed: 9000, failedPictures: 0 } });
  const { accessToken } = await backend.signIn();
  const getBalance = async (): Promise<number> => {
    const headers = { Authorization: `Bearer ${accessToken}` };
    return (await (await fetch(`${backend.url}/api/cash/cash`, { headers })).json()).data.quantity;
  };
  return { getBalance, before: await getBalance(), page: await openSignedIn(path) };
}

for (const purchase of purchases) {
  const { name, price, prepare, paid, request, found } = purchase;

  test(`${name}, pressed twice, is paid once`, async ({ backend, openSignedIn }) => {
    const { getBalance, before, page } = await open({ backend, openSignedIn }, purchase);
    await prepare?.(page);
    await expect(button(page, paid)).toBeEnabled();
    await page.waitForTimeout(SETTLING_MS);
    await pressTwice(page, button(page, paid));
    await expect.poll(getBalance).toBe(before - price);
    await page.waitForTimeout(SETTLING_MS);
    expect(await getBalance()).toBe(before - price);
  });

  if (!request || !found) continue;
  test(`${name} whose answer was lost is paid once`, async ({ backend, openSignedIn }) => {
    const { getBalance, before, page } = await open({ backend, openSignedIn }, purchase);
    await prepare?.(page);
    // At last something else answers in the server's place.
    const lost = { ...request, drop: "after" } as const;
    await backend.operate({
      faults: [
        { ...lost, times: 3 },
        { ...lost, status: 502 },
      ],
    });
    const countRequests = async () =>
      (await backend.getRequests(`${request.method} /api`)).filter((each) => each.includes(request.path))
        .length;
    await expect(button(page, paid)).toBeEnabled();
    await button(page, paid).click();
    await expect.poll(countRequests).toBeGreaterThan(3);
    await page.waitForTimeout(SETTLING_MS);
    await backend.operate({ faults: [] });
    await expect(button(page, found)).toBeEnabled({ timeout: 15_000 });
    await expect.poll(countRequests).toBeGreaterThan(4);
    await page.waitForTimeout(SETTLING_MS);
    expect(await getBalance()).toBe(before - price);
  });
}

test("whoever has seen the picture whose answer was lost gets another one for its price", async ({
  backend,
  openSignedIn,
}) => {
  const picture = purchases.find(({ found }) => found === "이미지 저장");
  if (!picture) throw new Error("No picture to order");
  const { getBalance, before, page } = await open({ backend, openSignedIn }, picture);
  await backend.operate({ faults: [{ path: "/situation-images/generate", drop: "after" }] });
  await picture.prepare?.(page);
  await button(page, picture.paid).click();
  await expect.poll(getBalance).toBe(before - 90);
  await page.reload();
  await backend.operate({ faults: [] });
  await expect(page.getByLabel("페빗 90개").last()).toBeVisible();
  await page.waitForTimeout(SETTLING_MS);
  await button(page, "이미지 다시 생성").click();
  await expect.poll(getBalance).toBe(before - 180);
});

const secondTaps: (Pick<Purchase, "name" | "path"> &
  Taps & { prepare: (page: Page) => Promise<void>; pressed: string })[] = [
  {
    name: "after a changed message",
    path: "/episode-chat/gate-janitor/chat-gate-janitor",
    async prepare(page) {
      await page.getByText("맨 끝에 작은 글씨가 더 있었다.").click({ button: "right" });
      await page.getByRole("menuitem", { name: "수정", exact: true }).click();
      await page.getByRole("textbox").last().fill("새로 고친 장면");
    },
    pressed: "수정 완료",
    pauseMs: 200,
  },
  {
    name: "after a deleted message",
    path: "/single-character-chat/noa/character-chat-noa",
    prepare: (page) => button(page, "답변 삭제").click(),
    pressed: "메시지 삭제",
    pauseMs: 400,
    at: { x: 0.96, y: 0.5 },
  },
  {
    name: "after a question",
    path: "/episode-chat/winter-duke/chat-winter-duke",
    prepare: (page) => button(page, "상황별 이미지 생성").click(),
    pressed: "취소",
    pauseMs: 350,
    // There "이어서 생성" lies beneath.
    at: { x: 0.4, y: 0.15 },
  },
];

for (const { name, path, prepare, pressed, ...taps } of secondTaps)
  test(`a second tap ${name} asks for no answer`, async ({ backend, openSignedIn }) => {
    const { getBalance, before, page } = await open({ backend, openSignedIn }, { path });
    await prepare(page);
    await pressTwice(page, button(page, pressed), taps);
    await page.waitForTimeout(SETTLING_MS);
    await expect(button(page, pressed)).toBeHidden();
    await expect(page.getByRole("dialog")).toHaveCount(0);
    expect(await getBalance()).toBe(before);
  });

const rooms = [
  { path: "/episode-chat/winter-duke/chat-winter-duke", api: "/v3/chats/chat-winter-duke" },
  { path: "/single-character-chat/dubu/character-chat-dubu", api: "/character-chats/character-chat-dubu" },
];

for (const { path, api } of rooms)
  test(`a press just after the price has changed asks for nothing in ${path}`, async ({
    backend,
    openSignedIn,
  }) => {
    const { accessToken } = await backend.signIn();
    const choose = (chatModelId: string) =>
      fetch(`${backend.url}/api/gen${api}`, {
        method: "PATCH",
        headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
        body: JSON.stringify({ chatModelId }),
      });
    await choose("breeze");
    const { getBalance, before, page } = await open({ backend, openSignedIn }, { path });
    const input = page.getByRole("textbox").last();
    await input.fill("잠깐만요");
    for (const name of ["보내기", "다른 답변 받기"]) await expect(button(page, name)).toBeEnabled();
    await page.evaluate(() => {
      const press = () => {
        for (const each of document.querySelectorAll<HTMLElement>(
          '[aria-label="다른 답변 받기"], [aria-label="보내기"]',
        ))
          each.click();
      };
      const pressed = new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          if (!document.body.textContent.includes("여울15개")) return;
          observer.disconnect();
          press();
          setTimeout(press, 250);
          setTimeout(resolve, 300);
        });
        observer.observe(document.body, { subtree: true, childList: true, characterData: true });
      });
      Object.assign(window, { pressed });
    });
    // As in another window.
    await choose("river");
    await page.evaluate(() => Reflect.get(window, "pressed"));
    await page.waitForTimeout(SETTLING_MS);
    await expect(page.getByRole("dialog")).toHaveCount(0);
    await expect(input).toHaveValue("잠깐만요");
    expect(await getBalance()).toBe(before);
  });

for (const { path } of rooms)
  test(`a short message is sent at the first press in ${path}`, async ({ openSignedIn }) => {
    const page = await openSignedIn(path);
    const input = page.getByRole("textbox").last();
    await expect(button(page, "이어서 진행")).toBeEnabled();
    const box = await button(page, "이어서 진행").boundingBox();
    if (!box) throw new Error("No button");
    await input.pressSequentially("ㅋㅋ", { delay: 60 });
    await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
    await expect(input).toHaveValue("");
    await expect(page.getByRole("region", { name: "대화" }).getByText("ㅋㅋ", { exact: true })).toBeVisible();
  });

for (const { path, api } of rooms)
  test(`a mark that the app has written is no message in ${path}`, async ({ backend, openSignedIn }) => {
    const { accessToken } = await backend.signIn();
    const headers = { Authorization: `Bearer ${accessToken}` };
    const readNewest = async (): Promise<{ _id: string; role: string }[]> =>
      (await (await fetch(`${backend.url}/api/gen${api}/messages?limit=2`, { headers })).json()).data
        .messages;
    const { page } = await open({ backend, openSignedIn }, { path });
    const input = page.getByRole("textbox").last();
    const [newest] = await readNewest();
    await button(page, /^상황 ?추가$/).click();
    await expect(input).toHaveValue("** ");
    await button(page, "이어서 진행").click();
    await expect(input).toHaveValue("");
    const question = page.getByRole("dialog");
    if (await question.isVisible()) await button(page, "확인").click();
    await expect.poll(async () => (await readNewest())[1]?._id).toBe(newest?._id);
    expect((await readNewest())[0]?.role).toBe("assistant");
  });
