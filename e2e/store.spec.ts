import { expect, test } from "./test";

test("too few pebbits give the words back and open the shop, where a double tap pays once", async ({
  openSignedIn,
  backend,
}) => {
  await backend.operate({
    storyteller: { speed: 30, faults: [{ statusCode: 402, message: "페빗이 부족해요", times: 1 }] },
    faults: [{ path: "/cash/purchases", delayMs: 400 }],
  });
  const page = await openSignedIn("/episode-chat/winter-duke/chat-winter-duke");
  const field = page.getByLabel("메시지", { exact: true });
  await field.fill("조용히 문을 연다");
  await page.getByRole("button", { name: "보내기" }).click();

  const pack = page.getByRole("button", { name: "페빗 3,000개 28,500원" });
  await pack.dblclick();
  await expect(pack).toBeHidden();
  await expect(page.getByText("페빗을 충전했어요.")).toBeVisible();
  await expect(field).toHaveValue("조용히 문을 연다");
  expect(await backend.getRequests("/cash/purchases")).toHaveLength(1);
});
