/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

let backend: TestBackend;
/**
 * Access tokens by short name. A name without an entry, such as "nobody", gives an undefined
 * token.
 */
const tokens: Record<string, string> = {};

/**
 * Sends a request to the profile routes, as jiu unless another name is given, and merges the HTTP
 * status into the JSON answer. The body is parsed for errors too, so tested routes have to answer
 * with JSON.
 */
async function call(method: string, path: string, body?: object, who = "jiu") {
  const response = await backend.request(method, `/tavio/profiles${path}`, { body, token: tokens[who] });
  return { status: response.status, ...(await response.json()) };
}

// The tests share one backend, so a change made by one test is still there in the next.
beforeAll(async () => {
  backend = await startBackend();
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

test("private fields and lists of followers are only visible to their owner", async () => {
  const { data: own } = await call("GET", "/jiu");
  expect(own).toMatchObject({ birth: expect.any(String), agreements: [{ isAgreed: true }] });
  // One is another signed-in user, the other a visitor without a token; both must get the same
  // restricted view.
  for (const who of ["haneul", "nobody"]) {
    const { data: seen } = await call("GET", "/jiu", undefined, who);
    expect(seen.nickname).toBe(own.nickname);
    for (const secret of ["birth", "gender", "target", "agreements", "uiSetting", "isAllowSensitiveContents"])
      expect(seen).not.toHaveProperty(secret);
  }
  // A foreign profile gives 404, the same answer as an unknown one.
  expect((await call("GET", "/profile-jiu/followers", undefined, "haneul")).status).toBe(404);
  expect((await call("PATCH", "/profile-jiu", { nickname: "남의이름" }, "haneul")).status).toBe(404);
});

test("the profile form replaces all texts; single fields don't", async () => {
  await call("PATCH", "/profile-jiu", { nickname: "새이름", introduction: "안녕하세요" });
  // Without a nickname the introduction has to survive.
  await call("PATCH", "/profile-jiu", { gender: "f" });
  expect((await call("GET", "/jiu")).data).toMatchObject({ introduction: "안녕하세요", gender: "f" });
  // A nickname without an introduction counts as a complete form, so the introduction becomes
  // null.
  await call("PATCH", "/profile-jiu", { nickname: "새이름" });
  expect((await call("GET", "/jiu")).data.introduction).toBeNull();

  // A space in the nickname, a picture from another host and a day that February lacks must each
  // be refused.
  for (const change of [
    { nickname: "새 이름" },
    { nickname: "이름", profileImageUrl: "https://elsewhere.example/a.png" },
    { birth: { year: "1999", month: "02", day: "31" } },
  ])
    expect((await call("PATCH", "/profile-jiu", change)).status).toBe(400);

  const validate = async (form: object) => (await call("POST", "/validate-inputs", form)).data;
  expect(await validate({ nickname: "새이름", introduction: "가".repeat(500) })).toEqual({});
  // The nickname has the permitted length of 2, so its error has to come from the character check.
  // The introduction is one character too long.
  expect(await validate({ nickname: "ㅋㅋ", introduction: "가".repeat(501) })).toEqual({
    nickname: [expect.any(String)],
    introduction: [expect.any(String)],
  });
});

test("visitors only see public works; gifts are validated", async () => {
  const read = async (path: string) =>
    (await (await fetch(`${backend.url}/api/tavio/content/${path}`)).json()).data;
  const { contents, totalCount } = await read("user-haneul?type=story&sort=likeCount.desc");
  // Holds as long as the stories fit on one page, because totalCount covers all pages and contents
  // only the first.
  expect(totalCount).toBe(contents.length);
  expect(contents.length).toBeGreaterThan(0);
  for (const work of contents) expect(work).toMatchObject({ visibility: "public", isAdult: false });
  expect((await call("GET", "/siwoo")).status).toBe(404);

  const give = async (receiverUserId: string, supportQuantity: unknown) =>
    (await call("POST", "/support", { receiverUserId, supportQuantity })).status;
  // The cases run one after another: a valid gift, one that can't be paid, two invalid amounts, a
  // gift to oneself and one to a user without a profile. Receiver and amount are part of the
  // comparison so that a failure shows which case broke.
  for (const [receiver, amount, status] of [
    ["user-haneul", 100, 200],
    ["user-haneul", 1000, 402],
    ["user-haneul", -100, 400],
    ["user-haneul", "100", 400],
    ["user-jiu", 100, 403],
    ["user-siwoo", 100, 403],
  ] as const)
    expect([receiver, amount, await give(receiver, amount)]).toEqual([receiver, amount, status]);
});
