/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";

/**
 * All tests in this file share this backend, so what one test changes stays changed for the tests
 * after it.
 */
let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Sends a POST when there is a body and a GET otherwise. A name without an entry in tokens, such
 * as the default, makes the request without a token. The JSON is spread after the HTTP status, so
 * a top-level status field in the answer would replace it.
 */
async function call(service: string, path: string, who = "nobody", body?: object) {
  const response = await backend.request(body ? "POST" : "GET", `/${service}${path}`, {
    body,
    token: tokens[who],
  });
  return { status: response.status, ...(await response.json()) };
}

beforeAll(async () => {
  backend = await startBackend();
  for (const who of ["jiu", "haneul", "sua"])
    tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

// A row holds a label for the test's name, a story id, the viewer and the fields that tell the
// viewer why the story is closed.
test.each([
  [
    "deleted",
    "winter-duke-first",
    "jiu",
    { status: "deleted", simpleDescription: "", detailDescription: "" },
  ],
  ["blocked", "demon-lawyer-uncut", "jiu", { status: "blocked" }],
  [
    "another author's draft",
    "orbit-letters-draft",
    "jiu",
    { visibility: "private", simpleDescription: "", detailDescription: "" },
  ],
  ["for adults", "velvet-contract", "nobody", { isAdult: true }],
])("a story that is %s only shows its name and can't be played", async (_why, id, who, says) => {
  const { data } = await call("tavio", `/stories/${id}`, who);
  // Arrays are compared in full here, so startingSets has to be empty and not merely present.
  expect(data).toMatchObject({ ...says, startingSets: [], representativeComment: null });
  expect(data.name).not.toBe("");
  expect(data.profileImage.w600).toContain("/cdn/");
  // The chat is tried by sua and not by the row's viewer, so a new row needs a story that is
  // closed to sua too.
  expect((await call("gen", "/v3/chats", "sua", { storyId: id })).status).toBe(403);
  const { data: parties } = await call("gen", `/party-chats?storyId=${id}`, who);
  expect(parties.partyChats).toEqual([]);
});

test("drafts are private, and works with a link are accessible by it", async () => {
  // The table above expects no starting sets when jiu opens this same draft.
  const { data: draft } = await call("tavio", "/stories/orbit-letters-draft", "haneul");
  expect(draft.startingSets).not.toEqual([]);
  // No third argument means no token, so knowing the id has to be enough.
  const { data: preview } = await call("tavio", "/stories/night-exchange-preview");
  expect(preview.startingSets).not.toEqual([]);
  const answer = await call("gen", "/v3/chats", "jiu", { storyId: "night-exchange-preview" });
  expect(answer.status).toBe(200);
});

test("a story's page has its series, characters and similar stories", async () => {
  const { data: story } = await call("tavio", "/stories/winter-duke");
  expect(story).toMatchObject({ series: { _id: "late-letters" }, updateInfo: { version: 4 } });
  expect(story.startingSets).toHaveLength(3);
  const { data: cast } = await call("tavio", "/stories/winter-duke/associated-characters");
  expect(cast.characters).toMatchObject([{ _id: "cassian" }]);

  const path = "/story-recommendations/similar?storyId=last-tea-master&limit=10";
  const { data: similar } = await call("tavio", `${path}&target=female`);
  // Without this check the loop below would pass on an empty list.
  expect(similar.stories.length).toBeGreaterThan(2);
  for (const { _id, target, isAdult } of similar.stories) {
    expect(_id).not.toBe("last-tea-master");
    // The two values are compared as a pair, so a story with this target fails only if it isn't
    // for adults; ["남성향", true] passes.
    expect([target.name, isAdult]).not.toEqual(["남성향", false]);
  }
});

test("a new chat uses an own persona", async () => {
  const open = (chatProfileId: string, who: string) =>
    call("gen", "/v3/chats", who, { storyId: "snow-train", chatProfileId });
  expect((await open("persona-2", "jiu")).status).toBe(200);
  expect((await open("persona-2", "haneul")).status).toBe(404);
});

test("users who are banned from parties see the end date", async () => {
  const check = () => call("tavio", "/profile-sanctions/check?sanctionType=PARTY_CHAT_BLOCK", "jiu");
  // The comparison is exact, so an answer without a ban may not carry sanctionDetails.
  expect((await check()).data).toEqual({ isSanctioned: false });
  await backend.operate({ hasPartyBan: true });
  const { data } = await check();
  expect(data.isSanctioned).toBe(true);
  // An unreadable date parses to NaN, which fails this comparison too.
  expect(Date.parse(data.sanctionDetails.endAt)).toBeGreaterThan(Date.now());
});
