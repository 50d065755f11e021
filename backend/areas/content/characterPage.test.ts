/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { Character } from "@/features/content/records";

/**
 * One backend serves all tests here, so whatever a request changes stays in place for the next
 * ones.
 */
let backend: TestBackend;
async function get(path: string, userId?: string) {
  // Signs in anew for each call with a user. Without one, the request has no Authorization header
  // and counts as a guest's.
  const headers: HeadersInit = userId
    ? { Authorization: `Bearer ${(await backend.signIn(userId)).accessToken}` }
    : {};
  // Unwraps the `data` field, so tests compare the bare record.
  return (await (await fetch(`${backend.url}/api/tavio${path}`, { headers })).json()).data;
}

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test.each([
  ["noa", undefined, true],
  ["arin-sketch", undefined, true],
  ["noa-draft", "user-haneul", true],
  ["noa-draft", "user-jiu", false],
  ["noa-draft", undefined, false],
  ["cassian-first", "user-jiu", false],
  ["belial-uncut", "user-taeo", false],
])("%s shows its messages to %s: %s", async (id, userId, isOpen) => {
  // The name is expected in every case, because viewers without access still get a basic page
  // instead of an error.
  const character: Character = await get(`/characters/${id}`, userId);
  expect(character.name).toBeTruthy();
  // Messages and play guide are only added together for viewers with access, so both must be there
  // for an open page.
  expect(Boolean(character.initialMessages?.length && character.playGuide)).toBe(isOpen);
});

test("related stories and similar characters are accessible to the viewer", async () => {
  const { stories } = await get("/characters/cassian/associated-stories");
  expect(stories[0]._id).toBe("winter-duke");
  expect(stories.length).toBeGreaterThan(1);
  // The limit equals the expected length, so the seeds must offer at least ten matches for this
  // character.
  const { characters } = await get("/character-recommends/similar?characterId=cassian&limit=10");
  expect(characters).toHaveLength(10);
  expect(characters.map(({ _id }: Character) => _id)).not.toContain("cassian");
  expect(characters.every(({ visibility }: Character) => visibility === "public")).toBe(true);
});
