/*
 * Plays both sides of an invitation and checks that it is counted once. The inviter acts through
 * API requests made by enter, while the browser acts as the new user, who logs in from the shared
 * link, enters the code and verifies their identity.
 */
import type { TestBackend } from "../testing/startBackend";
import { expect, test } from "./test";

/** Returns a function that sends requests as this user. */
async function enter(backend: TestBackend, userId: string) {
  const { accessToken } = await backend.signIn(userId);
  // A body turns the request into a POST. Callers get only the data field of the answer, or
  // undefined if the answer has none.
  return async (path: string, body?: object) => {
    const response = await backend.request(body ? "POST" : "GET", path, { body, token: accessToken });
    return (await response.json())?.data;
  };
}

test.use({ scenario: "invited" });

test("a new user logs in through an invitation, is verified, and both users get the reward once", async ({
  page,
  backend,
}) => {
  const haneul = await enter(backend, "user-haneul");
  const ask = (path: string) => haneul(`/cash/referral/${path}`);
  const { shareUrl } = await ask("share-link");
  await page.goto(shareUrl);
  await page.getByRole("button", { name: "본인인증 하기" }).click();
  await page.getByRole("button", { name: "카카오 계정으로 시작하기" }).click();
  const { inviteCode } = await ask("my-code");
  await page.getByRole("tab", { name: "추천인 입력" }).click();
  await page.getByLabel("추천인 코드").fill(inviteCode);

  // Two claims lose their answer, so the success message needs a further request, and the count
  // must still be 1.
  await backend.operate({ faults: [{ path: "/referral/claim-reward", drop: "after", times: 2 }] });
  await page.getByRole("button", { name: "본인 인증하고 페빗 받기" }).click();
  // The verification form is in an iframe, which page locators don't search.
  const form = page.frameLocator("iframe");
  await form.getByLabel("이름").fill("서지우");
  await form.getByLabel("생년월일 8자리").fill("19990517");
  await form.getByLabel("휴대폰 번호").fill("010-1234-5678");
  await form.getByRole("checkbox").check();
  await form.getByRole("button", { name: "인증 요청하기" }).click();
  await expect(page.getByText("페빗 2,000개 지급 완료")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByText("페빗 2,000개 지급 완료")).toBeHidden();
  expect(await ask("status")).toMatchObject({ monthlyReferralCount: 1 });

  // Claiming again must bring the refusal and leave the count at 1.
  await expect(async () => {
    await page.getByRole("button", { name: "페빗 받기", exact: true }).click();
    await expect(page.getByText("추천인 코드는 한 번만 입력할 수 있어요")).toBeVisible({ timeout: 3000 });
  }).toPass();
  expect(await ask("status")).toMatchObject({ monthlyReferralCount: 1 });
});
