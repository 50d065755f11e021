import { expect, test } from "./test";

test("a message that the balance doesn't cover is kept and opens the shop; a double tap buys once", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({
    answers: { speed: 30, faults: [{ statusCode: 402, message: "페빗가 부족해요", times: 1 }] },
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

test("an offer can be bought and appears in both histories", async ({ openSignedIn }) => {
  const page = await openSignedIn("/mega-talk");
  await expect(page.getByText("1,320개")).toBeVisible();
  await expect(page.getByText("자동구매 결제 실패! (잔액형, 날짜형)")).toBeVisible();

  await page.getByRole("button", { name: "반값으로 충전하기" }).click();
  await expect(page.getByText("3,520개")).toBeVisible();

  await page.getByRole("button", { name: "전체 내역" }).click();
  // The store behind the sheet shows the same price.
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

test("a user who is barred from buying sees a dialog and goes back", async ({ openSignedIn, backend }) => {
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

  test("exchanges cash for pebbits and starts an automatic purchase", async ({ openSignedIn, backend }) => {
    const page = await openSignedIn("/tavio-store");
    const readCash = async () =>
      Number((await page.getByLabel(/^내 캐시 /).getAttribute("aria-label"))?.replace(/\D/g, ""));
    await expect.poll(readCash).toBeGreaterThan(500);
    const before = await readCash();

    const store = page.frameLocator('iframe[title="캐시 스토어"]');
    const order = page.frameLocator('iframe:not([title="캐시 스토어"])');
    // A long press, which also moves the focus into the page.
    const choose = () => store.getByRole("button", { name: "페빗 500개" }).click({ delay: 300 });
    await choose();
    const exchange = order.getByRole("button", { name: "바꾸기" });
    // Retry, as the sheet may still be opening. It sends the same request.
    const press = (check: () => Promise<void>) =>
      expect(async () => {
        if (await exchange.isVisible()) await exchange.click({ timeout: 1000 });
        await check();
      }).toPass();
    await backend.operate({ faults: [{ path: "/exchanges", drop: "after" }] });
    await press(() => expect(order.getByRole("alert")).toHaveText(/./, { timeout: 3000 }));
    await backend.operate({ faults: [] });
    await press(() => expect(page.locator("iframe")).toHaveCount(1, { timeout: 3000 }));
    await expect(page.getByText("페빗로 바꿨어요")).toBeVisible();
    await expect.poll(readCash).toBe(before - 500);

    await store.getByRole("button", { name: "잔액형" }).click();
    await order.getByLabel("한 번에 살 페빗").selectOption("1000");
    await order.getByLabel("마지막 네 자리").fill("1234");
    await order.getByRole("button", { name: "이 조건으로 다시 시작하기" }).click();
    await expect(store.getByRole("button", { name: "잔액형" })).toContainText("이용 중");

    await page.goto("/mega-talk/auto-purchase");
    // 1,320, plus 500 for cash, plus 1,150 of the first automatic purchase.
    await expect(page.getByText("2,970개")).toBeVisible();
    await expect(page.getByText("한빛카드 1234")).toBeVisible();
    await expect(page.getByText("자동구매 이용 중! (잔액형, 날짜형)")).toBeVisible();
  });
});

test("an intervention in the game that the balance doesn't cover shows a toast and keeps the text", async ({
  openSignedIn,
  backend,
}) => {
  const faults = [{ statusCode: 402, message: "페빗가 부족해요", times: 1 }];
  await backend.operate({ answers: { speed: 50, faults } });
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

  await expect(page.getByText("페빗가 부족해요")).toBeVisible();
  await expect(wish).toHaveValue("할멈에게 만두를 나눠 준다");
});

test("a failed purchase is shown and not repeated", async ({ openSignedIn, backend }) => {
  const page = await openSignedIn("/mega-talk");
  const pack = page.getByRole("button", { name: "페빗 1,000개 9,900원" });
  await expect(page.getByText("1,320개")).toBeVisible();
  await backend.operate({ faults: [{ path: "/cash/purchases", status: 500 }] });
  await pack.click();
  await expect(page.getByText("오류가 발생했어요")).toBeVisible();
  await backend.operate({ faults: [], barsFromBuying: true });
  // Avoids a double tap.
  await page.waitForTimeout(500);
  await pack.click();
  await expect(page.getByText("구매가 제한되었어요. 고객센터로 문의해 주세요.")).toBeVisible();
  await backend.operate({ barsFromBuying: false });
  await page.reload();
  await expect(pack).toBeVisible();
  await expect(page.getByText("1,320개")).toBeVisible();
  expect(await backend.getRequests("/cash/purchases")).toHaveLength(2);
});

test("a comment is kept when its gift fails", async ({ openSignedIn, backend }) => {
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
  await expect(page.getByText(userMessage)).toBeVisible();
  await expect(field).toHaveValue("대공님 힘내세요");
});
