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
const failure = (status: number) =>
  expect.objectContaining({ metadata: expect.objectContaining({ statusCode: status }) });

test("content services hand over the inner data, the auth service the whole answer", async () => {
  expect(await ApiInstance.Tavio.get(PROFILE)).toMatchObject({ zorliUid: "jiu" });
  const user = await ApiInstance.Auth.get<AxiosResponse>("v2/user");
  expect(user).toMatchObject({ status: 200, data: { zorliUid: "jiu" } });
});

test("ten requests at once with an expired token lead to one renewal, unseen by their callers", async () => {
  await backend.operate({ accessTokenSeconds: -1 });
  const expired = await backend.signIn();
  authTokenManager.setTokens(expired);
  await backend.operate({ accessTokenSeconds: 1800 });
  const before = (await backend.getRequests("token/refresh")).length;

  const answers = await Promise.all(Array.from({ length: 10 }, () => ApiInstance.Tavio.get(PROFILE)));

  expect(answers).toEqual(Array(10).fill(expect.objectContaining({ zorliUid: "jiu" })));
  expect((await backend.getRequests("token/refresh")).length - before).toBe(1);
  expect(authTokenManager.getTokens().accessToken).not.toBe(expired.accessToken);
});

test("a refused renewal empties the tokens, a failing one keeps them", async () => {
  await backend.operate({ accessTokenSeconds: -1 });
  const expired = await backend.signIn();
  authTokenManager.setTokens(expired);

  await backend.operate({ faults: [{ path: "token/refresh", status: 500 }] });
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toThrow();
  expect(authTokenManager.getTokens()).toEqual(expired);

  await backend.operate({ faults: [], refusesRenewal: true });
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  expect(authTokenManager.getTokens()).toEqual({});
});

test("a guest's 401 fails at once", async () => {
  authTokenManager.clearTokens();
  const before = (await backend.getRequests()).length;
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  expect((await backend.getRequests()).length - before).toBe(1);
});

test("requests go in the name of whoever the screens show, never of whoever the tokens belong to", async () => {
  authTokenManager.setTokens(await backend.signIn("user-haneul"));
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  useCurrentUserStore.getState().clearCurrentUser();
  await expect(ApiInstance.Tavio.get(PROFILE)).rejects.toEqual(failure(401));
  expect(authTokenManager.getTokens()).not.toEqual({});
});

test("a write isn't sent again in another person's name", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  await backend.operate({ faults: [{ path: "/reward", drop: "before", times: 1 }] });
  const claim = ApiInstance.TavioCash.post("/marketing-push-rewards/8/reward");
  const outcome = expect(claim).rejects.toMatchObject({ code: "ERR_CANCELED" });
  while ((await backend.getRequests("rewards/8")).length === 0);
  await signIn(backend, "user-haneul");
  await outcome;
  expect(await backend.getRequests("rewards/8")).toHaveLength(1);
});

test("a renewal that another tab has overtaken takes nobody's tokens", async () => {
  await backend.operate({ refusesRenewal: true, faults: [{ path: "token/refresh", delayMs: 300 }] });
  const renewal = authTokenManager.refreshTokens();
  const newer = await backend.signIn();
  authTokenManager.setTokens(newer);
  expect(await renewal).toEqual(newer);
  expect(authTokenManager.getTokens()).toEqual(newer);
});

test("a write whose answer was lost is sent again and done once", async () => {
  // The page reports each lost connection itself.
  jest.spyOn(console, "error").mockImplementation(() => {});
  const before = await getQuantity();
  await backend.operate({ faults: [{ path: "/reward", method: "POST", drop: "after", times: 1 }] });
  const claim = await ApiInstance.TavioCash.post<{ quantity: number }>("/marketing-push-rewards/7/reward");
  expect(await getQuantity()).toBe(before + claim.quantity);
  expect(await backend.getRequests("POST /api/cash/marketing-push-rewards/7")).toHaveLength(2);
});

test("a press that follows a lost answer pays once, the next one again", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { createPaidRequest } = await import("./retry");
  const sendPaid = createPaidRequest();
  const gift = { receiverUserId: "user-haneul", supportQuantity: 100 };
  const give = () => sendPaid(gift, (options) => ApiInstance.Tavio.post("/profiles/support", gift, options));
  const before = await getQuantity();
  await backend.operate({ faults: [{ path: "/profiles/support", drop: "after", times: 4 }] });
  await expect(give()).rejects.toThrow();
  await give();
  expect(await getQuantity()).toBe(before - 100);
  await give();
  expect(await getQuantity()).toBe(before - 200);
});

test("a cancelled request is not sent again", async () => {
  await backend.operate({ faults: [{ path: "/profiles/haneul", delayMs: 2000 }] });
  const controller = new AbortController();
  const request = ApiInstance.Tavio.get("/profiles/haneul", { signal: controller.signal });
  const outcome = expect(request).rejects.toMatchObject({ code: "ERR_CANCELED" });
  while ((await backend.getRequests("/profiles/haneul")).length === 0);
  controller.abort();
  await outcome;
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(await backend.getRequests("/profiles/haneul")).toHaveLength(1);
});

test("every request carries the shared headers", async () => {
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

test("the API logger records the content services while it is on", async () => {
  const { useApiLoggerStore } = await import("./apiLogger");
  await ApiInstance.Tavio.get(PROFILE);
  expect(useApiLoggerStore.getState().logs).toEqual([]);

  useApiLoggerStore.getState().setIsEnabled(true);
  await ApiInstance.Tavio.get(PROFILE);
  await ApiInstance.Auth.get("/v2/user");
  await expect(ApiInstance.Tavio.get("/profiles/nobody")).rejects.toThrow();
  expect(useApiLoggerStore.getState().logs).toEqual([
    expect.objectContaining({ endpoint: "/profiles/nobody", method: "GET", statusCode: 404 }),
    expect.objectContaining({
      endpoint: PROFILE,
      statusCode: 200,
      responseData: { data: expect.anything() },
    }),
  ]);
});
