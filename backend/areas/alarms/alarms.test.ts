/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { Alarm } from "@/features/alarms/records";

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test("alarms have pages, are marked as read, and pushes add new ones", async () => {
  const { accessToken } = await backend.signIn();
  const headers = { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" };
  // `init` comes after the shared headers, so a call can set its own method and body. Only the
  // `data` of the answer is returned.
  const call = async (path: string, init = {}) =>
    (await (await fetch(`${backend.url}/api/tavio${path}`, { headers, ...init })).json()).data;
  const list = async (query: string): Promise<Alarm[]> => (await call(`/alarm?limit=20&${query}`)).alarms;

  expect(await call("/alarm/check")).toBe(true);
  // The page shows `isRead` as it was before this request. So the first call still has unread
  // alarms, while the repeated one below has none.
  const first = await list("page=1");
  expect(first.some(({ isRead }) => !isRead)).toBe(true);
  expect(await call("/alarm/check")).toBe(false);
  expect((await list("page=1")).every(({ isRead }) => isRead)).toBe(true);
  // With 20 per page, 5 alarms on page 3 mean 45 in total, so page 4 is empty. The type filter
  // applies before paging.
  expect([await list("page=3"), await list("page=4"), await list("page=1&type=like")]).toEqual([
    expect.objectContaining({ length: 5 }),
    [],
    [expect.objectContaining({ label: "좋아요" })],
  ]);

  await call("/device/token", { method: "POST", body: JSON.stringify({ deviceToken: "phone" }) });
  // The pushed alarm must come first in the list and make the check true again.
  await backend.push({ notification: { title: "새 작품", body: "첫 장면" }, data: { appLink: "x" } });
  expect(await call("/alarm/check")).toBe(true);
  expect((await list("page=1"))[0]).toMatchObject({ push: { title: "새 작품" }, isRead: false });
});
