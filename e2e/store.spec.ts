import type { Page } from "@playwright/test";
import { expect, test } from "./test";

test("too few pebbits give the words back and open the shop, where a double tap pays once", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({
    storyteller: { speed: 30, faults: [{ statusCode: 402, message: "페빗가 부족해요", times: 1 }] },
    faults: [{ path: "/cash/purchases", delayMs: 400 }],
  });
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const field = page.getByLabel("메시지", { exact: true });
  await field.fill("조용히 문을 연다");
  await page.getByRole("button", { name: "보내기" }).click();

  const pack = page.getByRole("button", { name: "페빗 3,000개 28,500원" });
  await pack.dblclick();
  await expect(pack).toBeHidden();
  await expect(page.getByText("페빗를 충전했어요.")).toBeVisible();
  await expect(field).toHaveValue("조용히 문을 연다");
  expect(await backend.getRequests("/cash/purchases")).toHaveLength(1);
});

test("the store sells an offer, and both histories tell of it", async ({ openSignedIn }) => {
  const page = await openSignedIn("/mega-talk");
  await expect(page.getByText("1,320개")).toBeVisible();
  await expect(page.getByText("자동구매 결제 실패! (잔액형, 날짜형)")).toBeVisible();

  await page.getByRole("button", { name: "반값으로 충전하기" }).click();
  await expect(page.getByText("3,520개")).toBeVisible();

  await page.getByRole("button", { name: "전체 내역" }).click();
  // The store below has the same price.
  await expect(page.getByText("9,900원").filter({ visible: true }).first()).toBeVisible();
  await page.getByRole("button", { name: "페빗 2,000개" }).click();
  await expect(page.getByText("기본 2,000개 + 보너스 200개")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("기본 2,000개 + 보너스 200개")).toBeHidden();

  await page.getByRole("tab", { name: "이용내역" }).click();
  await expect(page.getByText("+2,200")).toBeVisible();
  await page.getByText("소멸", { exact: true }).click();
  await expect(page.getByText("알림 선물 소멸")).toBeVisible();
  await expect(page.getByText("+2,200")).toBeHidden();
});

test("who may not buy is told so and led back", async ({ openSignedIn, backend }) => {
  await backend.operate({ barsFromBuying: true });
  const page = await openSignedIn("/mega-talk/free");
  await page.getByRole("tab", { name: "일반 구매" }).click();
  await expect(page.getByText("구매 제한 안내")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByText("구매 제한 안내")).toBeHidden();
  await expect(page.getByText("나의 페빗")).toBeHidden();
});

test.describe("the cash store", () => {
  test.use({ scenario: "creator" });

  test("gives a creator pebbits for cash and starts a plan, which the store shows", async ({
    openSignedIn,
    backend,
  }) => {
    const page = await openSignedIn("/tavio-store");
    const readCash = async () =>
      Number((await page.getByLabel(/^내 캐시 /).getAttribute("aria-label"))?.replace(/\D/g, ""));
    await expect.poll(readCash).toBeGreaterThan(500);
    const before = await readCash();

    const store = page.frameLocator('iframe[title="캐시 스토어"]');
    const order = page.frameLocator('iframe:not([title="캐시 스토어"])');
    // A slow press, which also brings the page its focus.
    const choose = () => store.getByRole("button", { name: "페빗 500개" }).click({ delay: 300 });
    await choose();
    const exchange = order.getByRole("button", { name: "바꾸기" });
    // Pressed while the sheet still rises, a button is missed; pressed again, it is the same order.
    const press = (check: () => Promise<void>) =>
      expect(async () => {
        if (await exchange.isVisible()) await exchange.click({ timeout: 1000 });
        await check();
      }).toPass();
    await backend.operate({ faults: [{ path: "/exchanges", drop: "after" }] });
    // The cash is gone, though nobody has said so.
    await press(() => expect.poll(readCash, { timeout: 3000 }).toBe(before - 500));
    await backend.operate({ faults: [] });
    await page.reload();
    await choose();
    await expect(exchange).toBeVisible();
    await press(() => expect(page.locator("iframe")).toHaveCount(1, { timeout: 3000 }));
    await expect(page.getByText("앞서 요청한 주문이 완료되었어요")).toBeVisible();
    expect(await readCash()).toBe(before - 500);

    await store.getByRole("button", { name: "잔액형" }).click();
    await order.getByLabel("한 번에 살 페빗").selectOption("1000");
    await order.getByLabel("마지막 네 자리").fill("1234");
    await order.getByRole("button", { name: "이 조건으로 다시 시작하기" }).click();
    await expect(store.getByRole("button", { name: "잔액형" })).toContainText("이용 중");

    await page.goto("/mega-talk/auto-purchase");
    // 1,320 and 500 for cash; 1,000 of the plan with its first two bonuses.
    await expect(page.getByText("2,970개")).toBeVisible();
    await expect(page.getByText("한빛카드 1234")).toBeVisible();
    await expect(page.getByText("자동구매 이용 중! (잔액형, 날짜형)")).toBeVisible();
  });

  test("takes an order once whose answer was lost, also when a second window has finished it", async ({
    openSignedIn,
    backend,
  }) => {
    const first = await openSignedIn("/tavio-store");
    const second = await first.context().newPage();
    await second.goto("/tavio-store");
    const { accessToken } = await backend.signIn();
    const read = async (path: string) => {
      const headers = { Authorization: `Bearer ${accessToken}` };
      return (await (await fetch(`${backend.url}/api/cash${path}`, { headers })).json()).data;
    };
    const getCash = async (): Promise<number> => (await read("/cash-store")).cash;
    const countPayments = async (): Promise<number> =>
      (await read("/cash/payment-history?type=auto-purchase")).histories.length;
    const inSheet = (page: Page) => page.frameLocator('iframe:not([title="캐시 스토어"])');
    // Whoever comes back to the page may find its rows drawn anew under the press.
    const choose = (page: Page, name: string) =>
      expect(async () => {
        const row = page.frameLocator('iframe[title="캐시 스토어"]').getByRole("button", { name });
        if ((await page.locator("iframe").count()) === 1) await row.click({ timeout: 1000 });
        await expect(page.locator("iframe")).toHaveCount(2, { timeout: 2000 });
      }).toPass();
    // Pressed while the sheet still rises, a button is missed.
    const press = async (page: Page, check: () => Promise<void>) => {
      const submit = inSheet(page).locator("[type=submit]:enabled");
      await expect(submit).toBeVisible();
      await expect(async () => {
        if (await submit.isVisible()) await submit.click({ timeout: 1000 });
        await check();
      }).toPass();
    };
    const lose = async (page: Page, path: string, fault: object = { drop: "after" }) => {
      await backend.operate({ faults: [{ path, method: "POST", ...fault }] });
      const alert = inSheet(page).getByRole("alert");
      await press(page, () => expect(alert).toContainText("한 번만 주문돼요", { timeout: 15_000 }));
      await backend.operate({ faults: [] });
    };
    const finish = (page: Page) =>
      press(page, () => expect(page.locator("iframe")).toHaveCount(1, { timeout: 3000 }));

    const cash = await getCash();
    await choose(first, "페빗 500개");
    // A line that is only silent isn't waited for without end.
    await lose(first, "/exchanges", { delayMs: 12_000 });
    await choose(second, "페빗 500개");
    await finish(second);
    await finish(first);
    expect(await getCash()).toBe(cash - 500);

    const payments = await countPayments();
    const getCard = (page: Page) => inSheet(page).getByLabel("마지막 네 자리");
    await choose(first, "날짜형");
    await getCard(first).fill("1111");
    await lose(first, "/auto-purchases/term", { drop: "after", status: 429 });
    expect(await first.evaluate(() => JSON.stringify(localStorage))).not.toContain("한빛카드");
    await choose(second, "날짜형");
    await getCard(second).fill("2222");
    await finish(second);
    await getCard(first).fill("3333");
    await finish(first);
    expect(await countPayments()).toBe(payments + 1);
    expect((await read("/cash-store")).plans.term.method.cardLastNo).toBe("3333");
  });
});

test("a wish in the game that costs more than there is waits until pebbits are bought", async ({
  openSignedIn,
  backend,
}) => {
  const faults = [{ statusCode: 402, message: "페빗가 부족해요", times: 1 }];
  await backend.operate({ storyteller: { speed: 50, faults } });
  const page = await openSignedIn("/arpg/starlight-chronicle/card-danbi");
  const confirm = async (title: string) => {
    await expect(page.getByText(title)).toBeVisible();
    await expect(async () => {
      if (await page.getByText(title).isVisible())
        await page.getByRole("button", { name: "확인" }).click({ timeout: 1000 });
      await expect(page.getByText(title)).toBeHidden({ timeout: 1500 });
    }).toPass();
  };
  await confirm("콘텐츠 경고");
  await page.getByRole("button", { name: /개입하기/ }).click();
  await confirm("개입을 시작합니다");
  await confirm("개입하기 유의사항");
  const wish = page.getByLabel("개입 내용 입력하기");
  await wish.fill("할멈에게 만두를 나눠 준다");
  await page.getByRole("button", { name: "보내기" }).click();

  const pack = page.getByRole("button", { name: "페빗 1,000개 9,900원" });
  await pack.click();
  await expect(pack).toBeHidden();
  await expect(wish).toHaveValue("할멈에게 만두를 나눠 준다");
});

test("a purchase whose answer was lost is finished after a reload, and paid once", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/mega-talk");
  const pack = page.getByRole("button", { name: "페빗 1,000개 9,900원" });
  await expect(page.getByText("1,320개")).toBeVisible();
  await backend.operate({ faults: [{ path: "/cash/purchases", drop: "after" }] });
  // A click that has to wait scrolls, and turns the page.
  await expect(pack).toBeEnabled();
  await pack.click();
  await expect(page.getByText("요청이 처리됐는지 확인하고 있어요")).toBeVisible({ timeout: 15_000 });
  await page.reload();
  await expect(page.getByText("2,370개")).toBeVisible();
  await backend.operate({ faults: [] });
  await expect(page.getByText("앞서 요청한 주문이 완료되었어요")).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText("2,370개")).toBeVisible();
});

test("a gift that can't be paid any more keeps the comment and opens the shop", async ({
  openSignedIn,
  backend,
}) => {
  const page = await openSignedIn("/info/winter-duke");
  await page.getByRole("tab", { name: "댓글" }).click();
  const field = page.getByLabel("댓글 쓰기");
  await field.fill("대공님 힘내세요");
  await page.getByRole("button", { name: "페빗 선물" }).click();
  await page.getByRole("button", { name: "100개", exact: true }).click();
  await page.getByRole("button", { name: "선물하기", exact: true }).click();
  await expect(page.getByRole("button", { name: "선물 빼기" })).toBeVisible();
  const userMessage = "유료 페빗가 부족해요. 충전한 뒤 다시 선물해 주세요";
  await backend.operate({
    faults: [{ path: "/comments", method: "POST", status: 402, body: { userMessage } }],
  });
  await page.getByRole("button", { name: "등록", exact: true }).click();
  await expect(page.getByText("페빗 충전하기")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("페빗 충전하기")).toBeHidden();
  await expect(field).toHaveValue("대공님 힘내세요");
});
