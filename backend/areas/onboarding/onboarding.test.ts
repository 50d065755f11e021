/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

/**
 * The requests in this file build on each other: the account starts without a profile.
 */
let backend: TestBackend;
let headers: Record<string, string>;

/**
 * Takes the service as a parameter, because the test reads the balance from "cash" and the rest
 * from "tavio". Without a body, none is sent.
 */
async function call(service: string, method: string, path: string, body?: object) {
  const response = await fetch(`${backend.url}/api/${service}${path}`, {
    method,
    headers,
    body: body && JSON.stringify(body),
  });
  return { status: response.status, ...(await response.json()) };
}

beforeAll(async () => {
  backend = await startBackend();
  const { accessToken } = await backend.signIn("user-saebom");
  headers = { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" };
});
afterAll(() => backend.stop());

test("onboarding creates a profile and grants the welcome pebbits once", async () => {
  expect((await call("tavio", "GET", "/profiles")).status).toBe(404);
  expect((await call("tavio", "GET", "/profiles/onboarding/check")).data).toEqual({ hasOnboarding: false });
  const { genres } = (await call("tavio", "GET", "/genres")).data;
  const form = {
    birth: { year: "2003", month: "04", day: "12" },
    chatNickname: "새봄",
    gender: "f",
    genreIds: [genres[4]._id],
    profileImageUrl: `${backend.url}/cdn/avatars/cat.webp`,
    profileNickname: "",
    target: "all",
  };
  const submit = (change: object) => call("tavio", "POST", "/profiles/onboarding", { ...form, ...change });

  // Each fault replaces one field of a valid form, so the refusal can be traced to that field. 31
  // February has a valid shape but doesn't exist.
  for (const fault of [
    { genreIds: [] },
    { birth: { year: "2003", month: "02", day: "31" } },
    { chatNickname: "새봄!" },
    { profileImageUrl: "https://elsewhere.example/a.png" },
  ])
    expect(await submit(fault)).toMatchObject({ status: 400, userMessage: expect.any(String) });
  // The refused forms must leave no profile behind, or the valid one would no longer count as the
  // first and would earn no reward.
  expect((await call("tavio", "GET", "/profiles")).status).toBe(404);

  // Two submissions at once stand for a double click. Either may win, so the statuses are sorted
  // before they are compared.
  const [first, second] = await Promise.all([submit({}), submit({})]);
  expect([first.status, second.status].sort()).toEqual([200, 400]);
  expect([first, second]).toContainEqual(
    expect.objectContaining({ userMessage: "이미 온보딩이 완료되었습니다" }),
  );
  // The welcome reward is 500, so a second grant would show up here as 1000.
  expect((await call("cash", "GET", "/cash")).data.quantity).toBe(500);
  // The form left `profileNickname` empty, so the nickname is a generated one that contains the
  // chat nickname.
  expect((await call("tavio", "GET", "/profiles")).data).toMatchObject({
    isNewbie: true,
    birth: "2003-04-12",
    nickname: expect.stringContaining("새봄"),
    profileImage: { w200: `${backend.url}/cdn/avatars/cat_w200.webp` },
  });
  const { stories } = (await call("tavio", "GET", "/stories/recommendations/newbie")).data;
  // The genre chosen in the form must appear in the first recommendation.
  expect(stories[0].categories).toContainEqual(expect.objectContaining({ name: genres[4].name }));
});
