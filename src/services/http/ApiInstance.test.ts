/*
 * Tests the API clients, the token refresh and the retries together against a test backend. The
 * backend can inject faults by path, refuse renewals and issue tokens with a chosen lifetime, and
 * it records the requests it receives. Tests count those records to tell a retry from a single
 * attempt, and compare the cash balance to see whether a write took effect once or twice. Faults
 * and settings are reset and the user signed in again before each test, but the request records
 * add up, so some tests subtract an earlier count.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { AxiosResponse } from "axios";
import type { PebbitInfo } from "@/features/wallet/records";

let backend: TestBackend;
let ApiInstance: typeof import("./ApiInstance").ApiInstance;
let authTokenManager: typeof import("@/services/session/tokens").authTokenManager;
let useCurrentUserStore: typeof import("@/services/session/useCurrentUserStore").useCurrentUserStore;

beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  // Loaded only now, because the backend's URL has to be in the environment before the clients are
  // created with their base URLs.
  ({ ApiInstance } = await import("./ApiInstance"));
  ({ authTokenManager } = await import("@/services/session/tokens"));
  ({ useCurrentUserStore } = await import("@/services/session/useCurrentUserStore"));
});
afterAll(() => backend.stop());

beforeEach(async () => {
  await backend.operate({ faults: [], refusesRenewal: false, accessTokenSeconds: 1800 });
  await signIn(backend);
});

const PROFILE = "/profiles";
const getQuantity = async () => (await ApiInstance.TavioCash.get<PebbitInfo>("/cash")).quantity;
/**
 * Matches a `NetworkError` by the status in its metadata, whatever its message and body are.
 */
const failure = (status: number) =>
  expect.objectContaining({ metadata: expect.objectContaining({ statusCode: status }) });

test("content services resolve to the body's data, the auth service to the whole response", async () => {
  expect(await ApiInstance.Tavio.get(PROFILE)).toMatchObject({ zorliUid: "jiu" });
  // No hook unwraps the answers of `Auth`, hence the `AxiosResponse` type.
  const user = await ApiInstance.Auth.get<AxiosResponse>("v2/user");
  expect(user).toMatchObject({ status: 200, data: { zorliUid: "jiu" } });
});

test("concurrent requests with an expired token share one refresh and succeed", async () => {
  // A negative lifetime makes the issued token expired from the start. The normal lifetime returns
  // before the requests are sent, otherwise the refreshed token would be expired too.
  await backend.operate({ accessTokenSeconds: -1 });
  const expired = await backend.signIn();
  authTokenManager.setTokens(expired);
  await backend.operate({ accessTokenSeconds: 1800 });
  const before = (await backend.getRequests("token/refresh")).length;

  const responses = await Promise.all(Array.from({ length: 10 }, () => ApiInstance.Tavio.get(PROFILE)));

  expect(responses).toEqual(Array(10).fill(expect.objectContaining({ zorliUid: "jiu" })));
  // All ten requests get a 401, but `refreshTokens` hands every caller the same pending promise.
  expect((await backend.getRequests("token/refresh")).length - before).toBe(1);
  expect(authTokenManager.getTokens().accessToken).not.toBe(expired.accessToken);
});

test("a rejected refresh clears the tokens, a failed one keeps them", async () => {
  await backend.operate({ accessTokenSeconds: -1 });
  const expired = await backend.signIn();
  authTokenManager.setTokens(expired);

  // A 500 says nothing about the refresh token, so it is thrown on before `refresh` reaches
  // `clearTokens`.
  await backend.operate({ faults: [{ path: "token/refresh", status: 500 }] });
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toThrow();
  expect(authTokenManager.getTokens()).toEqual(expired);

  await backend.operate({ faults: [], refusesRenewal: true });
  // The caller sees the 401 of its own request, not the `RefreshTokenExpiredError` behind it.
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  // `toEqual` ignores keys that are undefined, so this means that both slots are empty.
  expect(authTokenManager.getTokens()).toEqual({});
});

test("a guest's 401 isn't retried", async () => {
  authTokenManager.clearTokens();
  const before = (await backend.getRequests()).length;
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  // Counts requests to all paths, so it also rules out an attempt to refresh.
  expect((await backend.getRequests()).length - before).toBe(1);
});

test("requests don't use tokens of another user than the signed-in one", async () => {
  // The tokens belong to another account while `useCurrentUserStore` still holds the user from
  // `signIn`.
  authTokenManager.setTokens(await backend.signIn("user-haneul"));
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  useCurrentUserStore.getState().clearCurrentUser();
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  // The foreign tokens are ignored, not removed.
  expect(authTokenManager.getTokens()).not.toEqual({});
});

test("a write isn't retried after a change of account", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  await backend.operate({ faults: [{ path: "/reward", drop: "before", times: 1 }] });
  const claim = ApiInstance.TavioCash.post("/marketing-push-rewards/8/reward");
  // The expectation is attached right away, so that a rejection during the polling below is
  // already handled.
  const outcome = expect(claim).rejects.toMatchObject({ code: "ERR_CANCELED" });
  // Once the backend has the first attempt, the account changes before the retry, which waits for
  // `retryDelay` (200 ms).
  while ((await backend.getRequests("rewards/8")).length === 0);
  await signIn(backend, "user-haneul");
  await outcome;
  expect(await backend.getRequests("rewards/8")).toHaveLength(1);
});

test("a rejected refresh keeps the tokens that another tab has stored meanwhile", async () => {
  // The delay keeps the refusal back until the newer tokens are stored.
  await backend.operate({ refusesRenewal: true, faults: [{ path: "token/refresh", delayMs: 300 }] });
  // `refresh` reads the old refresh token synchronously in this call. When the refusal arrives,
  // the stored token differs from it, so the stored pair is returned and nothing is cleared.
  const renewal = authTokenManager.refreshTokens();
  const newer = await backend.signIn();
  authTokenManager.setTokens(newer);
  expect(await renewal).toEqual(newer);
  expect(authTokenManager.getTokens()).toEqual(newer);
});

test("a write whose response was lost is retried and performed once", async () => {
  // The browser logs connection errors.
  jest.spyOn(console, "error").mockImplementation(() => {});
  const before = await getQuantity();
  // With "after" the backend performs the write and then drops the connection, so the client can't
  // tell whether it worked.
  await backend.operate({ faults: [{ path: "/reward", method: "POST", drop: "after", times: 1 }] });
  const claim = await ApiInstance.TavioCash.post<{ quantity: number }>("/marketing-push-rewards/7/reward");
  expect(await getQuantity()).toBe(before + claim.quantity);
  // Two requests arrived, yet the balance above rose by only one reward.
  expect(await backend.getRequests("POST /api/cash/marketing-push-rewards/7")).toHaveLength(2);
});

test("pressing again after a connection error pays once, the next purchase pays again", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { createPaidRequest } = await import("./retry");
  const sendPaid = createPaidRequest();
  const gift = { receiverUserId: "user-haneul", supportQuantity: 100 };
  const give = () => sendPaid(gift, (options) => ApiInstance.Tavio.post("/profiles/support", gift, options));
  const before = await getQuantity();
  // Four drops use up the first attempt and the three retries of `maxRetry`, so the first press
  // fails although the gift was paid.
  await backend.operate({ faults: [{ path: "/profiles/support", drop: "after", times: 4 }] });
  await expect(give()).rejects.toThrow();
  // The balance falls by 100 in total for both presses, since the second one continues the
  // unfinished purchase. After this success the next call counts as a new purchase, which makes it
  // 200.
  await give();
  expect(await getQuantity()).toBe(before - 100);
  await give();
  expect(await getQuantity()).toBe(before - 200);
});

test("a cancelled request isn't retried", async () => {
  // The delay is shorter than the client's timeout of 5000 ms, so the request is still open when
  // it is aborted.
  await backend.operate({ faults: [{ path: "/profiles/haneul", delayMs: 2000 }] });
  const controller = new AbortController();
  const request = ApiInstance.Tavio.get("/profiles/haneul", { signal: controller.signal });
  const outcome = expect(request).rejects.toMatchObject({ code: "ERR_CANCELED" });
  while ((await backend.getRequests("/profiles/haneul")).length === 0);
  controller.abort();
  await outcome;
  // Longer than the `retryDelay` of 200 ms, so that a retry would have time to show up in the
  // count.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(await backend.getRequests("/profiles/haneul")).toHaveLength(1);
});

test("requests include the shared headers", async () => {
  const { ApiSharedHeaders } = await import("./ApiSharedHeaders");
  ApiSharedHeaders.setHeaders({ "Code-Push-Version": "v12" });
  expect(await ApiSharedHeaders.getHeaders()).toEqual({
    "App-Version": expect.any(String),
    "Code-Push-Version": "v12",
    "Content-Type": "application/json",
    "Device-Id": expect.any(String),
    Platform: "android",
    "Zorli-Locale": "ko-KR",
  });
});

test("the API logger records requests to content services while it is enabled", async () => {
  const { useApiLoggerStore } = await import("./apiLogger");
  await ApiInstance.Tavio.get(PROFILE);
  // Logging is off until `setIsEnabled`, so the first request leaves no entry.
  expect(useApiLoggerStore.getState().logs).toEqual([]);

  useApiLoggerStore.getState().setIsEnabled(true);
  await ApiInstance.Tavio.get(PROFILE);
  await ApiInstance.Auth.get("/v2/user");
  await expect(ApiInstance.Tavio.get("/profiles/nobody")).rejects.toThrow();
  // The newest entry comes first. The request to `Auth` is missing because only content services
  // get the logger, and `responseData` still has its `data` wrapper.
  expect(useApiLoggerStore.getState().logs).toEqual([
    expect.objectContaining({ endpoint: "/profiles/nobody", method: "GET", statusCode: 404 }),
    expect.objectContaining({
      endpoint: PROFILE,
      statusCode: 200,
      responseData: { data: expect.anything() },
    }),
  ]);
});
