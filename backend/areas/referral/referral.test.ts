/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
/**
 * Each test starts its own backend, so invitations and rewards from one test can't change the
 * counts in another.
 */
const start = async (scenario: "default" | "inviter") => {
  backend = await startBackend({ scenario });
};
afterEach(() => backend.stop());

/**
 * Signs a user in and binds the token to the returned calls, so two users can act side by side in
 * a test.
 */
async function enter(userId: string) {
  const { accessToken } = await backend.signIn(userId);
  const call = async (method: string, path: string, body?: object) => {
    const response = await backend.request(method, path, { body, token: accessToken });
    // The body is spread after the status, so a body field named `status` would replace the HTTP
    // one.
    return { status: response.status, ...(await response.json()) };
  };
  return {
    verify: () => call("POST", "/auth/v2/verifications", { type: "megatalk", birth: "2003-04-12" }),
    // A refusal carries no `data`, so this gives undefined instead of throwing.
    getCode: async () => (await call("GET", "/cash/referral/my-code")).data?.inviteCode,
    getLink: async () => (await call("GET", "/cash/referral/share-link")).data?.shareUrl,
    getStatus: async () => (await call("GET", "/cash/referral/status")).data,
    getRows: async () => (await call("GET", "/cash/cash/history?limit=5")).data,
    claim: (inviteCode: string) => call("POST", "/cash/referral/claim-reward", { inviteCode }),
  };
}

test("an invitation rewards both users once; the new user must be verified", async () => {
  await start("default");
  const inviter = await enter("user-jiu");
  const friend = await enter("user-saebom");
  const code = await inviter.getCode();
  expect(code).toMatch(/^[A-Z0-9]{8}$/);
  expect(await inviter.getLink()).toBe(`${backend.url}/referral?ref_code=${code}`);

  // The code is valid here, so the 403 can only come from the missing verification.
  expect((await friend.claim(code)).status).toBe(403);
  expect(await friend.getCode()).toBeUndefined();
  await friend.verify();
  expect((await friend.claim("AAAAAAAA")).status).toBe(404);
  // A user's own code exists, which is why this gives 400 and not 404.
  expect((await friend.claim(await friend.getCode())).status).toBe(400);
  // The inviter's account is older than a day in this scenario, so the age check refuses before
  // the code is looked up.
  expect((await inviter.claim(await friend.getCode())).userMessage).toContain("24시간");

  // Sends three claims at once, one in lower case, to show that case doesn't matter and that only
  // one claim can win.
  const answers = await Promise.all([code, code.toLowerCase(), code].map(friend.claim));
  // Sorted because any of the three may be the one that succeeds.
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409, 409]);
  // `toMatchObject` compares array lengths, so this also proves that there is just one reward.
  expect(await inviter.getStatus()).toMatchObject({
    monthlyReferralCount: 1,
    rewards: [{ sequence: 1, rewardQuantity: 2000, dDay: 3 }],
  });
  for (const someone of [inviter, friend]) {
    const titles = (await someone.getRows()).map(({ title }: { title: string }) => title);
    // Each user gets a different title, so the pattern accepts both; a second payment would make
    // the length 2.
    expect(titles.filter((title: string) => /친구 초대 보상|추천인 코드 보상/.test(title))).toHaveLength(1);
  }
});

test("the number of invitations per month is limited", async () => {
  await start("inviter");
  const inviter = await enter("user-jiu");
  const friend = await enter("user-saebom");
  await friend.verify();
  expect((await friend.claim(await inviter.getCode())).userMessage).toContain("이번 달");
  // The refused claim must leave no payment behind.
  expect((await friend.getRows()).length).toBe(0);
  expect(await inviter.getStatus()).toMatchObject({ monthlyReferralCount: 50, monthlyLimit: 50 });
});
