/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { popularWords } from "../../seed/searches";

let backend: TestBackend;
const tokens: Record<string, string> = {};

/**
 * Sends the params in the query string, for DELETE as well. Only `/search` belongs to the `page`
 * service; other paths here go to `tavio`. A `who` without a stored token, such as "nobody", sends
 * no Authorization header.
 */
async function call(path: string, params: Record<string, string> = {}, who = "nobody", method = "GET") {
  const service = path === "/search" ? "page" : "tavio";
  const response = await fetch(`${backend.url}/api/${service}${path}?${new URLSearchParams(params)}`, {
    method,
    headers: { ...(tokens[who] && { Authorization: `Bearer ${tokens[who]}` }) },
  });
  return { status: response.status, ...(await response.json()) };
}
/**
 * Params come after the default type, so a case can search for characters by passing its own
 * `type`.
 */
const find = async (params: Record<string, string>, who?: string) =>
  (await call("/content/search", { type: "story", ...params }, who)).data;

beforeAll(async () => {
  backend = await startBackend();
  tokens.jiu = (await backend.signIn("user-jiu")).accessToken ?? "";
});
afterAll(() => backend.stop());

test.each([
  ["a name, whatever its spaces", { query: "북부대공" }, "winter-duke"],
  ["words that stand apart", { query: "대공 겨울잠" }, "winter-duke"],
  ["a character", { query: "카시안", type: "character" }, "cassian"],
  ["a tag", { tag: "천마" }, "heavenly-demon-tutor"],
  ["a genre", { query: "무협" }, "heavenly-demon-tutor"],
  ["what their page tells", { query: "이차방정식" }, "heavenly-demon-tutor"],
])("works are found by %s", async (_by, params, id) => {
  const { contents } = await find(params);
  expect(contents.map((work: { sourceId: string }) => work.sourceId)).toContain(id);
});

test("matches of names come first, then of tags; other orders sort by a number", async () => {
  const { contents } = await find({ query: "유령", limit: "50" });
  // Ranks each result: 0 for a match in the name, 1 in the tags, 2 elsewhere. A work that matches
  // in both name and tags counts as 0.
  const places = contents.map(({ name, tags }: { name: string; tags: string[] }) =>
    name.includes("유령") ? 0 : tags.includes("유령") ? 1 : 2,
  );
  // With a single rank, the order check below would pass for any order.
  expect(new Set(places).size).toBeGreaterThan(1);
  expect(places).toEqual(places.toSorted());
  const { contents: played } = await find({ query: "이", sort: "totalMessageCount.desc" });
  const counts = played.map((work: { totalMessageCount: number }) => work.totalMessageCount);
  // Needs a numeric comparison, since the default one sorts as text and would put 1000 before 200.
  expect(counts).toEqual(counts.toSorted((a: number, b: number) => b - a));
});

test("search results have pages without duplicates", async () => {
  const first = await find({ query: "이", limit: "20" });
  const second = await find({ query: "이", limit: "20", cursor: first.nextCursor });
  const ids = [...first.contents, ...second.contents].map(({ _id }) => _id);
  expect(new Set(ids).size).toBe(ids.length);
  // A page holds up to 20 works, so more ids prove that the second page added some.
  expect(ids.length).toBeGreaterThan(20);
  expect(first.totalCount).toBeGreaterThanOrEqual(ids.length);
});

test("all popular keywords have results, and adult works need a verification", async () => {
  for (const keyword of new Set(Object.values(popularWords).flat())) {
    const { data } = await call("/search", { keyword });
    // The keyword is part of the pair so that a failure names the word without results.
    expect([keyword, data.storyResult.totalCount + data.characterResult.totalCount]).not.toEqual([
      keyword,
      0,
    ]);
  }
  expect((await find({ query: "벨벳 계약" })).totalCount).toBe(0);
});

test("only banned words return status 400", async () => {
  const paths = {
    "/search": "keyword",
    "/content/search": "query",
    "/content/search/tag": "query",
    "/profiles/search": "query",
    "/story-series/search": "keyword",
  };
  for (const [path, name] of Object.entries(paths)) {
    // The space inside the word must not hide it from the check.
    expect((await call(path, { [name]: "병 신" }, "jiu")).status).toBe(400);
    // Blank text, wildcards, an unclosed regular expression and 500 characters are unusual but
    // allowed, so they must not cause an error.
    for (const text of ["", "   ", "#", "%", "\\", "(((", "가".repeat(500)])
      expect((await call(path, { [name]: text })).status).toBe(200);
  }
});

test("recent keywords are unique, ordered and can be deleted", async () => {
  const read = async () => (await call("/keyword/recent", {}, "jiu")).data.keywords;
  await call("/keyword/recent/purge", {}, "jiu", "DELETE");
  // Sent one by one, since order matters. The later "힐링" is the same keyword as "#힐링" and moves to
  // the front, before "100% & #". The banned and the blank one aren't kept.
  for (const keyword of ["#힐링", "100% & #", "힐링", "병신", " "]) await call("/search", { keyword }, "jiu");
  expect(await read()).toEqual(["힐링", "100% & #"]);
  await call("/keyword/recent", { keyword: "100% & #" }, "jiu", "DELETE");
  expect(await read()).toEqual(["힐링"]);
  // Without an account, purging succeeds and the list is empty.
  expect((await call("/keyword/recent/purge", {}, "nobody", "DELETE")).status).toBe(200);
  expect((await call("/keyword/recent")).data.keywords).toEqual([]);
});
