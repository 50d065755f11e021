/*
 * Presses paid buttons twice and checks that the backend charges once, then checks in two kinds of
 * chat what a press sends. Each entry of purchases becomes a test: open notes the balance and
 * loads the page, prepare leads to the button named by paid, and pressTwice presses it. The
 * balance is read by request with a token of its own, so it doesn't depend on what the page shows.
 */
import type { Locator, Page } from "@playwright/test";
import type { TestBackend } from "../testing/startBackend";
import { openEndingCard } from "./openEndingCard";
import { expect, test } from "./test";

/**
 * A string has to match the whole name, while a pattern follows its own anchors. The last match is
 * taken, since a dialog's button can share its name with one on the page behind it.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).last();

type Fixtures = { backend: TestBackend; openSignedIn: (path?: string) => Promise<Page> };

type Purchase = {
  name: string;
  path: string;
  /**
   * What the balance loses. A negative price adds: before - (-1050) is 1,050 more than before.
   */
  price: number;
  /** Steps before the press that is charged. */
  prepare?: (page: Page) => Promise<void>;
  /**
   * Name of the button whose press is charged, looked up once prepare has finished.
   */
  paid: string | RegExp;
};

/** Time in which a second charge would arrive. */
const SETTLING_MS = 1000;

const selectGift = async (page: Page) => {
  await button(page, "페빗 선물").click();
  await button(page, "100개").click();
};

const purchases: Purchase[] = [
  {
    name: "a pack of pebbits",
    path: "/mega-talk",
    // The purchase adds pebbits.
    price: -1050,
    paid: "페빗 1,000개 9,900원",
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
      // The field may already be in view; otherwise it is reached through the settings.
      if (!(await field.isVisible())) {
        await button(page, "채팅방 설정").click();
        await button(page, /^요약 메모리/).click();
        await button(page, "수정").click();
      }
      await field.fill("노아는 편지를 함께 읽기로 했다.");
      await button(page, "저장").click();
    },
    paid: "확인",
  },
  {
    name: "a gift",
    path: "/user/nari",
    price: 100,
    prepare: selectGift,
    paid: "선물하기",
  },
  {
    name: "a gift with a comment",
    path: "/info/winter-duke/comment",
    price: 100,
    async prepare(page) {
      await page.getByLabel("댓글 쓰기").fill("대공님 힘내세요");
      await selectGift(page);
      // Unlike in the gift above, this press isn't the charged one: the gift goes out together
      // with the comment, on 등록.
      await button(page, "선물하기").click();
    },
    paid: "등록",
  },
];

/** Clicks the position twice, even if the element has disappeared. */
async function pressTwice(page: Page, target: Locator) {
  // A trial waits until the button can be clicked and scrolls it into view, but doesn't click, so
  // the box measured next is where the presses land.
  await target.click({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error("Nothing to press");
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.click(x, y);
  await page.waitForTimeout(120);
  await page.mouse.click(x, y);
}

async function open({ backend, openSignedIn }: Fixtures, { path }: Pick<Purchase, "path">) {
  await backend.operate({ answers: { speed: 9000, failedPictures: 0 } });
  const { accessToken } = await backend.signIn();
  const getBalance = async (): Promise<number> => {
    const headers = { Authorization: `Bearer ${accessToken}` };
    return (await (await fetch(`${backend.url}/api/cash/cash`, { headers })).json()).data.quantity;
  };
  // Properties are evaluated in order, so the balance is read before the page opens.
  return { getBalance, before: await getBalance(), page: await openSignedIn(path) };
}

for (const purchase of purchases) {
  const { name, price, prepare, paid } = purchase;

  test(`a double press on "${name}" is charged once`, async ({ backend, openSignedIn }) => {
    const { getBalance, before, page } = await open({ backend, openSignedIn }, purchase);
    await prepare?.(page);
    await expect(button(page, paid)).toBeEnabled();
    await pressTwice(page, button(page, paid));
    await expect.poll(getBalance).toBe(before - price);
    await page.waitForTimeout(SETTLING_MS);
    // The poll above stops at the first match; a second charge that arrives later shows up in this
    // reading.
    expect(await getBalance()).toBe(before - price);
  });
}

const rooms = [
  { path: "/episode-chat/winter-duke/chat-winter-duke", api: "/v3/chats/chat-winter-duke" },
  { path: "/single-character-chat/dubu/character-chat-dubu", api: "/character-chats/character-chat-dubu" },
];

for (const { path } of rooms)
  test(`one press sends a short message in ${path}`, async ({ openSignedIn }) => {
    const page = await openSignedIn(path);
    const input = page.getByRole("textbox").last();
    await expect(button(page, "이어서 진행")).toBeEnabled();
    // Types key by key with short pauses, as a person would, where fill would set the text at
    // once.
    await input.pressSequentially("ㅋㅋ", { delay: 60 });
    await button(page, "보내기").click();
    await expect(input).toHaveValue("");
    await expect(page.getByRole("region", { name: "대화" }).getByText("ㅋㅋ", { exact: true })).toBeVisible();
  });

for (const { path, api } of rooms)
  test(`inserted narration marks aren't sent as a message in ${path}`, async ({ backend, openSignedIn }) => {
    const { accessToken } = await backend.signIn();
    const headers = { Authorization: `Bearer ${accessToken}` };
    // Newest first: index 0 is the latest message, index 1 the one before it.
    const readNewest = async (): Promise<{ _id: string; role: string }[]> =>
      (await (await fetch(`${backend.url}/api/gen${api}/messages?limit=2`, { headers })).json()).data
        .messages;
    const { page } = await open({ backend, openSignedIn }, { path });
    const input = page.getByRole("textbox").last();
    const [newest] = await readNewest();
    // Matches the name with and without the space, as the test runs in both rooms.
    await button(page, /^상황 ?추가$/).click();
    await expect(input).toHaveValue("** ");
    await button(page, "이어서 진행").click();
    await expect(input).toHaveValue("");
    const question = page.getByRole("dialog");
    if (await question.isVisible()) await button(page, "확인").click();
    // The former newest message has to lie directly below the new answer: [answer, old]. Had the
    // marks been sent, they would stand between the two and index 1 would hold another id.
    await expect.poll(async () => (await readNewest())[1]?._id).toBe(newest?._id);
    expect((await readNewest())[0]?.role).toBe("assistant");
  });
