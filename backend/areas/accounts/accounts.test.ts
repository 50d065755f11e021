/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { TokenPair } from "@/features/session/records";

/**
 * All tests share this backend and its accounts, so deletions persist. The last test deletes
 * user-jiu and has to stay behind those that sign in with that account's email.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

type Options = { method?: string; token?: string; key?: string };

/**
 * The content type is sent only with a body, and the key only when a test passes one, so a call
 * without options is an anonymous POST.
 */
async function call(path: string, body?: object, { method = "POST", token, key }: Options = {}) {
  const response = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: {
      ...(body && { "Content-Type": "application/json" }),
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(key && { "Idempotency-Key": key }),
    },
    body: body && JSON.stringify(body),
  });
  // A response without valid JSON yields an undefined body, so tests can still check its status.
  return { status: response.status, body: await response.json().catch(() => undefined) };
}

const renew = ({ refreshToken }: TokenPair, options?: Options) =>
  call("/auth/v2/token/refresh", { refreshToken }, options);

// `first` is at step 0, and both renewals of it are at step 1. Using `second` raises the session's
// latest step to 1, so `first` is refused because 0 < 1. `lost` still works, being at step 1 as
// well.
test("a refresh token is valid until one of its successors is used", async () => {
  const first = await backend.signIn();
  const { body: lost } = await renew(first);
  const { body: second, status } = await renew(first);
  expect(status).toBe(200);
  expect((await renew(second)).status).toBe(200);
  expect((await renew(first)).status).toBe(401);
  // Another tab received this token.
  expect((await renew(lost)).status).toBe(200);
});

// The refresh token itself is still well-formed here. Renewal fails because the session code looks
// up the account each time.
test("the session of a deleted account can't be refreshed", async () => {
  const tokens = await backend.signIn("user-haneul");
  await call("/auth/v2/user", undefined, { method: "DELETE", token: tokens.accessToken });
  expect((await renew(tokens)).status).toBe(401);
});

test("a session needs a valid id token or code", async () => {
  // A bare user id proves nothing, so it must be refused just like an invented token.
  expect((await call("/auth/v2/session", { userId: "user-jiu" })).status).toBe(400);
  expect((await call("/auth/v2/session", { idToken: "guessed" })).status).toBe(400);

  const email = "jiu@reader.example";
  const mail = async () => (await call("/auth/v2/email-codes", { email })).body.code;
  const open = async (code: string) => (await call("/auth/v2/session", { email, code })).status;
  expect(await open(await mail())).toBe(200);

  // A newly mailed code starts with a fresh count of guesses. Five wrong ones use it up, so even
  // the right code fails on the sixth try.
  const code = await mail();
  for (let guess = 0; guess < 5; guess++) expect(await open("000000")).toBe(400);
  expect(await open(code)).toBe(400);
});

test("an idempotency key only repeats the response of the same write", async () => {
  const key = "same";
  const [jiu, other] = await Promise.all([backend.signIn(), backend.signIn("user-doyun")]);
  // Both requests run at the same time, so the second must get the first one's response even if
  // that isn't finished when it arrives.
  const repeated = await Promise.all([renew(jiu, { key }), renew(jiu, { key })]);
  expect(repeated[0]).toEqual(repeated[1]);
  // The key is the same but the user is not, and one user must never receive another's tokens.
  expect((await renew(other, { key })).body).not.toEqual(repeated[0].body);

  const options = { token: jiu.accessToken, key };
  const claim = (id: string) => call(`/cash/marketing-push-rewards/${id}/reward`, undefined, options);
  expect((await claim("7")).status).toBe(200);
  // This 200 is the stored response, not a second reward: the call without a key at the end gets
  // 409 for the same reward.
  expect((await claim("7")).status).toBe(200);
  // The same key on another path must not return the stored success.
  expect((await claim("invented")).status).toBe(404);
  expect((await call("/cash/marketing-push-rewards/7/reward", {}, { token: jiu.accessToken })).status).toBe(
    409,
  );
});

test("an endpoint doesn't run if the connection is closed before", async () => {
  const { accessToken: token } = await backend.signIn();
  const claim = () => call("/cash/marketing-push-rewards/8/reward", undefined, { token });
  // The fault applies once and closes the connection before the endpoint runs. Had the first claim
  // been carried out, the second one, which has no key, would get 409 instead of 200.
  await backend.operate({ faults: [{ path: "/reward", drop: "before", times: 1 }] });
  await expect(claim()).rejects.toThrow();
  expect((await claim()).status).toBe(200);
});

test("users who sign in after deleting their account get a new one", async () => {
  const signIn = async () => {
    // The redirect is not followed, because the id token has to be read from the query of its
    // Location header.
    const { url } = await fetch(`${backend.url}/api/auth/v2/authorize?provider=kakao`, {
      redirect: "manual",
    }).then(({ headers }) => ({ url: new URL(headers.get("location") ?? "", backend.url) }));
    const { body } = await call("/auth/v2/session", { idToken: url.searchParams.get("idToken") });
    const { accessToken: token } = body as TokenPair;
    return { token, ...(await call("/auth/v2/user", undefined, { method: "GET", token })).body };
  };
  const first = await signIn();
  expect(first.id).toBe("user-jiu");
  await call("/auth/v2/user", undefined, { method: "DELETE", token: first.token });
  const next = await signIn();
  // Name and email carry over to the new account, but the id changes, so data stored under the old
  // id stays out of reach. The missing profile below confirms this.
  expect(next).toMatchObject({ name: first.name, email: first.email });
  expect(next.id).not.toBe(first.id);
  expect((await call("/tavio/profiles", undefined, { method: "GET", token: next.token })).status).toBe(404);
});
