/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { ChatProfileData } from "@/features/chatProfiles/records";

/**
 * The profile in this path has to be the signed-in user's own, or the endpoints answer 404.
 */
const PATH = "/profiles/profile-jiu/chat-profiles";

let backend: TestBackend;
let token: string;

/**
 * The default token is read at each call, so it is the one that `beforeAll` sets. The answer's
 * fields are spread beside the status, so one matcher can check both.
 */
async function call(method: string, path: string, body?: object, accessToken = token) {
  const response = await backend.request(method, `/tavio${path}`, { body, token: accessToken });
  return { status: response.status, ...(await response.json()) };
}
const list = async (): Promise<ChatProfileData[]> => (await call("GET", PATH)).data.chatProfiles;
const getRepresentatives = async () =>
  (await list()).filter(({ isRepresentative }) => isRepresentative).map(({ name }) => name);

beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

test("there is always one representative persona, and other users can't read them", async () => {
  const [first, second] = await list();
  // Promoting the second persona must demote the first; deleting it must then hand the role to the
  // oldest one left.
  await call("PATCH", `${PATH}/${second?._id}`, { isRepresentative: true });
  expect(await getRepresentatives()).toEqual([second?.name]);
  await call("DELETE", `${PATH}/${second?._id}`);
  expect(await getRepresentatives()).toEqual([first?.name]);

  // A name sent without information clears the information, since both texts are read from the
  // body together.
  await call("PATCH", `${PATH}/${first?._id}`, { name: "새 이름" });
  expect((await list())[0]).toMatchObject({ name: "새 이름" });
  expect((await list())[0]).not.toHaveProperty("information");

  const refused = await call("POST", PATH, { name: "이름!" });
  expect(refused).toMatchObject({ status: 400, userMessage: "이름에는 특수문자를 사용할 수 없습니다" });
  // Two of the three seeded personas are left, so this adds eight, numbered 2 to 9, to reach the
  // limit of ten.
  for (let count = (await list()).length; count < 10; count++)
    await call("POST", PATH, { name: `이름${count}` });
  expect((await call("POST", PATH, { name: "열한째" })).status).toBe(400);

  // A valid session of another user gets 404, as if the profile didn't exist.
  const stranger = (await backend.signIn("user-haneul")).accessToken;
  expect((await call("GET", PATH, undefined, stranger)).status).toBe(404);
});

test("alarm settings are changed individually and validated", async () => {
  // Mixes a malformed date, a real switch and an unknown key: the date must read back as null, the
  // unknown key must vanish, and `newFeed`, which isn't sent, must stay on.
  const change = {
    basic: { nightMarketingPush: "not a date" },
    detail: { socialSettings: { newFollow: false, other: 1 } },
  };
  await call("PATCH", "/alarm/settings", change);
  const { data } = await call("GET", "/alarm/settings");
  expect(data.basic.nightMarketingPush).toBeNull();
  expect(data.detail.socialSettings).toMatchObject({ newFollow: false, newFeed: true });
  expect(data.detail.socialSettings).not.toHaveProperty("other");
});
