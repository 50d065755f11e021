/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { Assignment } from "@/features/assignments/records";

let backend: TestBackend;
let token: string;

/**
 * Returns the status next to the body instead of throwing, because the tests also check refused
 * requests.
 */
async function call(method: string, path: string, body?: object) {
  const response = await backend.request(method, path, { body, token });
  return { status: response.status, ...(await response.json()) };
}
const list = async (status: string): Promise<Assignment[]> =>
  (await call("GET", `/tavio/assignments?status=${status}&limit=100`)).data.assignments;
const getHeld = async () => (await call("GET", "/cash/cash")).data.quantity;
const getProfile = async () => (await call("GET", "/tavio/profiles")).data;
const selectBadge = (type: string | null) =>
  call("PATCH", "/tavio/profiles/profile-jiu", { representativeAssignmentType: type });

beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

test("actions count towards badges, whose rewards are paid once", async () => {
  const find = async (type: string) => (await list("challenging")).find((each) => each.type === type);
  const before = await find("thirtyLikes");
  expect(before).toMatchObject({ status: "challenging", goalCount: 30 });
  // A claim before the goal is reached is refused with a message for the user.
  expect(await call("POST", "/cash/pebbits", { type: "thirtyLikes" })).toMatchObject({
    status: 409,
    userMessage: expect.any(String),
  });

  const likes = "/tavio/stories/winter-duke/story-user-actions";
  await call("POST", likes, { action: "like" });
  // The like raises the count by one. Taking it back below must not lower it, since the highest
  // count is kept.
  const count = (before?.currentCount ?? 0) + 1;
  expect(await find("thirtyLikes")).toMatchObject({ currentCount: count });
  await call("DELETE", `${likes}/like`);
  expect(await find("thirtyLikes")).toMatchObject({ currentCount: count });

  // The seed already holds five endings for this user, so the badge can be claimed without further
  // steps.
  const ready = await find("fiveEndings");
  expect(ready).toMatchObject({ status: "ready", currentCount: 5, goalCount: 5, pebbitQuantity: 100 });
  const held = await getHeld();
  // The claims run at the same time to show that only one is paid. The balance must grow by 100,
  // not by 300.
  const claims = await Promise.all(
    [1, 2, 3].map(() => call("POST", "/cash/pebbits", { type: "fiveEndings" })),
  );
  expect(claims.map(({ status }) => status).sort()).toEqual([200, 409, 409]);
  expect(await getHeld()).toBe(held + 100);
  // A claimed badge moves from the open list to the earned one, where the latest comes first.
  expect(await find("fiveEndings")).toBeUndefined();
  const earned = await list("success");
  expect(earned[0]).toMatchObject({ type: "fiveEndings", status: "success" });
  expect((await getProfile()).successAssignmentsCount).toBe(earned.length);
});

test("only earned badges can be selected", async () => {
  // Selecting a badge that isn't earned fails and leaves the profile without one.
  expect((await selectBadge("tenThousandTalks")).status).toBe(400);
  expect((await getProfile()).representativeBadge).toBeNull();
  await selectBadge("hundredTalks");
  // An update that doesn't mention the badge must keep it. Only an explicit null, as below,
  // removes it.
  await call("PATCH", "/tavio/profiles/profile-jiu", { gender: "f" });
  expect((await getProfile()).representativeBadge).toMatchObject({ title: "말문이 트인 사람", rank: "R" });
  await selectBadge(null);
  expect((await getProfile()).representativeBadge).toBeNull();
});
