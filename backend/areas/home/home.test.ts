/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { Story } from "@/features/content/records";
import type { GenreNavigation, HomeSection } from "@/features/home/records";
import { stories } from "../../seed/stories";

type Item = { _id: string; name?: string; appLink?: string; url?: { app?: string } };

let backend: TestBackend;
/**
 * Filled once before the tests, as a guest sees the pages. Changes that later tests make for a
 * signed-in user don't reach it.
 */
const pages = new Map<string, (HomeSection & { items?: Item[] })[]>();
const get = async (path: string) => (await (await fetch(backend.url + path)).json()).data;

beforeAll(async () => {
  // One backend serves the whole file, so what a test changes stays changed for the tests after
  // it.
  backend = await startBackend();
  const { genreNavigations } = await get("/api/page/genre-navigations/app?home=story");
  for (const { name, pageId } of genreNavigations as GenreNavigation[])
    pages.set(name, (await get(`/api/page/pages/${pageId}/app`)).sections);
});
afterAll(() => backend.stop());

test("every genre has at least eight works, and pages contain no duplicates", async () => {
  for (const [name, sections] of pages) {
    // A banner's id is the story's id with a prefix. Without the prefix, a story that is both a
    // banner and a card counts as a duplicate.
    const shown = sections
      .filter(({ type }) => type === "CharacterCarousel")
      .flatMap(({ items = [] }) => items.map(({ _id }) => _id.replace("banner-", "")));
    // An id is repeated if it occurs earlier: in a, b, a the last one is reported. The name is
    // compared too, so that a failure tells which page it is on.
    expect({ name, again: shown.filter((id, index) => shown.indexOf(id) < index) }).toEqual({
      name,
      again: [],
    });
    const list = sections.find(({ defaultSort }) => defaultSort)?.defaultSort;
    // Pages without a sorted list are only checked for duplicates.
    if (!list) continue;
    const works: Story[] = (await get(`/api/tavio${list.resourceUrl}`)).stories;
    expect(works.length).toBeGreaterThanOrEqual(8);
    // The list's default order has to begin with a story that the rows don't show.
    expect(shown).not.toContain(works[0]?._id);
  }
});

test("banners and notices link to existing pages", async () => {
  const links = [...pages.values()]
    .flat()
    .flatMap(({ items = [] }) => items.flatMap(({ appLink, url }) => appLink ?? url?.app ?? []));
  // Without this the loop below would also pass if the pages had no links.
  expect(links.length).toBeGreaterThan(10);
  // These links open parts of the app and contain no id to request.
  const parts = ["zorlicharacter://party-chat-lobby", "zorlicharacter://arpg"];
  for (const link of links.filter((each) => !parts.includes(each))) {
    // A link of neither form leaves kind and id undefined, so the story "undefined" is requested
    // and the status check has to catch it.
    const [, kind, id] = /^zorlicharacter:\/\/(event|info)\/([\w-]+)$/.exec(link) ?? [];
    const address = kind === "event" ? `/web/event/${id}` : `/api/tavio/stories/${id}`;
    const { status } = await fetch(backend.url + address);
    expect({ link, status }).toEqual({ link, status: 200 });
  }
});

test("each tag has several works", () => {
  const counts = new Map<string, number>();
  for (const tag of stories.flatMap(({ tags }) => tags)) counts.set(tag, (counts.get(tag) ?? 0) + 1);
  // A tag with one or two stories fails, and the failure shows the tag with its count.
  expect([...counts].filter(([, count]) => count < 3)).toEqual([]);
  const tiles = pages.get("추천")?.find(({ type }) => type === "TagCarousel")?.items;
  // If the tag section is missing, tiles is undefined, which doesn't equal an empty list, so that
  // fails as well.
  expect(tiles?.filter(({ name = "" }) => !counts.has(name))).toEqual([]);
});

test("character pages are complete, without duplicates and blocked characters", async () => {
  const { accessToken } = await backend.signIn();
  const ask = async (path: string, init: RequestInit = {}) => {
    // The headers come after init in the request, so they replace any that a caller passes.
    const headers = { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" };
    return (await (await fetch(backend.url + path, { ...init, headers })).json()).data;
  };
  // Collects the ids from each page's rows and list and from two lists outside the pages. It runs
  // before and after the block, so both results cover the same places.
  const readAll = async () => {
    const { genreNavigations } = await ask("/api/page/genre-navigations/app?home=character");
    const ids: Record<string, string[]> = {};
    for (const { name, pageId } of genreNavigations as GenreNavigation[]) {
      const { sections } = await ask(`/api/page/pages/${pageId}/app?home=character`);
      const grid: HomeSection = sections.at(-1);
      // The page for new characters has no sort options, so its daily query is written out. Either
      // address already has a query, which is why the limit can be added with "&".
      const list = grid.defaultSort?.resourceUrl ?? "/home/characters?isNew=true&period=daily";
      const { characters } = await ask(`/api/tavio${list}&limit=100`);
      ids[`${name} rows`] = sections.flatMap(({ type, items = [] }: { type: string; items?: Item[] }) =>
        type === "CharacterCarousel" ? items.map(({ _id }) => _id.replace("banner-", "")) : [],
      );
      ids[`${name} list`] = characters.map(({ _id }: Item) => _id);
    }
    for (const path of [
      "character-recommendations/newbie?type=creator",
      "characters/me/following?limit=100",
    ]) {
      const { characters } = await ask(`/api/tavio/${path}`);
      ids[path] = characters.map(({ _id }: Item) => _id);
    }
    return ids;
  };

  const before = await readAll();
  for (const [name, ids] of Object.entries(before)) {
    expect({ name, again: ids.filter((id, index) => ids.indexOf(id) < index) }).toEqual({ name, again: [] });
    // The minimum applies to page lists only. Rows may be empty, and the two other lists are
    // stored under their paths, which don't end in "list".
    if (name.endsWith("list")) expect(ids.length).toBeGreaterThanOrEqual(6);
  }
  // Proves that the character appears in at least five places first; otherwise its absence after
  // the block would mean nothing.
  expect(Object.values(before).filter((ids) => ids.includes("line802")).length).toBeGreaterThan(4);
  await ask("/api/tavio/characters/line802/character-user-actions", {
    method: "POST",
    body: JSON.stringify({ action: "block" }),
  });
  expect(Object.values(await readAll()).flat()).not.toContain("line802");
});

test("the home depends on the user's order, target group, taste and adult setting", async () => {
  const { accessToken } = await backend.signIn();
  const headers = { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" };
  const call = async (method: string, path: string, body?: object) => {
    const response = await fetch(`${backend.url}/api${path}`, {
      method,
      headers: body ? headers : { Authorization: headers.Authorization },
      body: body && JSON.stringify(body),
    });
    return { status: response.status, data: (await response.json()).data };
  };
  const { pages: known } = (await call("GET", "/tavio/pages/me")).data;
  // Reversing gives a valid order that differs from the known one, so a request that saved nothing
  // would be noticed.
  const pageIds = known.map(({ _id }: Item) => _id).reverse();
  // Leaving out one page makes the order invalid. It is sent first, so the valid order that
  // follows is the one that must remain.
  expect((await call("PUT", "/tavio/pages", { pageIds: pageIds.slice(1) })).status).toBe(400);
  await call("PUT", "/tavio/pages", { pageIds });
  const { genreNavigations } = (await call("GET", "/page/genre-navigations/app?home=story")).data;
  expect(genreNavigations.map(({ pageId }: GenreNavigation) => pageId)).toEqual(pageIds);

  // The second keyword belongs to no story. The check below expects 요리 as the only match, and
  // would also fail if nothing matched.
  await call("POST", "/tavio/story-taste", { tagCodes: ["요리", "없는 키워드"] });
  const { stories: matches } = (await call("GET", "/tavio/home/taste")).data;
  expect(new Set(matches.flatMap(({ matchedTagNames }: Story) => matchedTagNames))).toEqual(
    new Set(["요리"]),
  );
  const preview = await call("GET", "/tavio/story-taste/stories/preview?tagCodes=요리");
  expect(preview.data.stories.length).toBeGreaterThan(3);

  // Asks again on each call, so the lists before and after the profile change can be compared.
  const find = async (): Promise<Story[]> =>
    (await call("GET", "/tavio/home/stories?limit=200")).data.stories;
  // Checked before the setting changes, which shows that the adult stories found afterwards come
  // from the setting.
  expect((await find()).some(({ isAdult }) => isAdult)).toBe(false);
  await call("PATCH", "/tavio/profiles/profile-jiu", { isAllowSensitiveContents: true, target: "male" });
  const found = await find();
  expect(found.some(({ isAdult }) => isAdult)).toBe(true);
  // Only 여성향 is excluded, because stories for 전체 still belong in a list for male readers.
  expect(found.some(({ target }) => target.name === "여성향")).toBe(false);
});

test("pages are compressed", async () => {
  const { headers } = await fetch(`${backend.url}/api/page/pages/page-0/app`);
  expect(headers.get("content-encoding")).toBe("gzip");
  // The header counts the bytes that are sent, so the limit applies to the compressed page and not
  // to the JSON after unpacking.
  expect(Number(headers.get("content-length"))).toBeLessThan(60_000);
});
