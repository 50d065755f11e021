/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { PartyChatInfo, PartyChatPage } from "@/features/partyChat/records";

/**
 * One backend and one signed-in user serve all tests here, so whatever a test files or changes
 * stays for the later ones.
 */
let backend: TestBackend;
let token = "";

/**
 * The body decides both the method and the identity: with one, the request is a POST with the
 * token; without one, it is a GET as a guest.
 */
async function call<Data>(path: string, body?: object) {
  const response = await fetch(`${backend.url}/api${path}`, {
    method: body ? "POST" : "GET",
    headers: body && { Authorization: `Bearer ${token}`, "Content-Type": "application/json" },
    body: body && JSON.stringify(body),
  });
  // The response is parsed whatever its status, so refusals must have a JSON body too.
  return { status: response.status, data: (await response.json()).data as Data };
}
const list = async (query = "") => (await call<PartyChatPage>(`/gen/party-chats?${query}`)).data;

beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

test("guests can list open parties, also by genre", async () => {
  const first = await list("limit=10");
  // The second page continues from the first one's cursor. If a party were on both pages, the set
  // of ids would be smaller than the list.
  const second = await list(`limit=10&cursor=${first.nextCursor}`);
  const parties = [...(first.partyChats ?? []), ...(second.partyChats ?? [])];
  expect(new Set(parties.map(({ _id }) => _id)).size).toBe(parties.length);
  expect(first.partyChats).toHaveLength(10);
  for (const { status, visibility, story } of parties)
    expect({ status, visibility, isAdult: story.isAdult }).toEqual({
      status: "waiting",
      visibility: "public",
      isAdult: false,
    });

  // The genres are taken from parties that were just listed, so the filter is sure to have
  // matches. Equal sets mean that each chosen genre occurs and no other does.
  const genres = [...new Set(parties.map(({ story }) => story.genre._id))].slice(0, 2);
  const { partyChats: chosen = [] } = await list(`limit=50&genreIds=${genres.join(",")}`);
  expect(new Set(chosen.map(({ story }) => story.genre._id))).toEqual(new Set(genres));
});

test("a story's parties come in one page, with started but without deleted ones", async () => {
  const { partyChats = [], nextCursor } = await list("storyId=winter-duke");
  const statuses = partyChats.map(({ status }) => status);
  // A story's list isn't paged, so there is no cursor even without a limit in the query.
  expect(nextCursor).toBeUndefined();
  expect(statuses).toContain("playing");
  expect(statuses).not.toContain("deleted");
});

test("an invitation to a closed story contains its name; for adult stories without the cover", async () => {
  const open = async (id: string) => (await call<PartyChatInfo>(`/gen/party-chats/${id}`)).data.story;
  const closed = { tags: [], startingSets: [], simpleDescription: "" };
  const uncut = await open("party-uncut");
  expect(uncut).toMatchObject({ ...closed, status: "blocked" });
  expect(uncut.profileImage.w600).toContain("/cdn/");
  const velvet = await open("party-velvet");
  expect(velvet).toMatchObject({ ...closed, isAdult: true, profileImage: {} });
  expect(velvet.portraitImage).toBeUndefined();
  expect(velvet.detailDescription).toBeUndefined();
});

test("parties and members have different report reasons", async () => {
  const { partyChats: [party] = [] } = await list();
  const { _id: partyChatId, manager } = party as PartyChatInfo;
  // The given fields are spread last, so they can replace the defaults.
  const report = (more: object) =>
    call("/tavio/party-chat-reports", { partyChatId, reportReason: "", reportImages: [], ...more });
  const aboutHost = { type: "partyChatUser", targetUserId: manager.userId };
  // Each of these two reasons is valid only for the other kind of report, hence 400 twice. The
  // third has a valid reason but names nobody in the party, hence 404.
  expect((await report({ type: "partyChat", reportType: "profanity" })).status).toBe(400);
  expect((await report({ ...aboutHost, reportType: "invalid_title" })).status).toBe(400);
  expect((await report({ ...aboutHost, targetUserId: "user-nobody", reportType: "spam" })).status).toBe(404);
  await report({ type: "partyChat", reportType: "invalid_title" });
  await report({ ...aboutHost, reportType: "profanity" });
  // Only the two accepted reports have arrived; the three refused ones left nothing behind.
  expect((await backend.getReceived("moderation")).map(({ about }) => about)).toEqual([
    `party-chats/${partyChatId}`,
    `party-chats/${partyChatId}/members/${manager.userId}`,
  ]);
});
