/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { Story } from "@/features/content/records";
import type { GenreNavigation, HomeSection } from "@/features/home/records";
import { stories } from "../../seed/stories";

type Item = { _id: string; name?: string; appLink?: string; url?: { app?: string } };

let backend: TestBackend;
const pages = new Map<string, (HomeSection & { items?: Item[] })[]>();
const get = async (path: string) => (await (await fetch(backend.url + path)).json()).data;

beforeAll(async () => {
  backend = await startBackend();
  const { genreNavigations } = await get("/api/page/genre-navigations/app?home=story");
  for (const { name, pageId } of genreNavigations as GenreNavigation[])
    pages.set(name, (await get(`/api/page/pages/${pageId}/app`)).sections);
});
afterAll(() => backend.stop());

test("every genre has at least eight works, and no row of a page shows what another one does", async () => {
  for (const [name, sections] of pages) {
    const shown = sections
      .filter(({ type }) => type === "CharacterCarousel")
      .flatMap(({ items = [] }) => items.map(({ _id }) => _id.replace("banner-", "")));
    expect({ name, again: shown.filter((id, index) => shown.indexOf(id) < index) }).toEqual({
      name,
      again: [],
    });
    const list = sections.find(({ defaultSort }) => defaultSort)?.defaultSort;
    if (!list) continue;
    const works: Story[] = (await get(`/api/tavio${list.resourceUrl}`)).stories;
    expect(works.length).toBeGreaterThanOrEqual(8);
    expect(shown).not.toContain(works[0]?._id);
  }
});

test("what the service announces leads to a page that stands or into a story", async () => {
  const links = [...pages.values()]
    .flat()
    .flatMap(({ items = [] }) => items.flatMap(({ appLink, url }) => appLink ?? url?.app ?? []));
  expect(links.length).toBeGreaterThan(10);
  for (const link of links) {
    const [, kind, id] = /^zorlicharacter:\/\/(event|info)\/([\w-]+)$/.exec(link) ?? [];
    const address = kind === "event" ? `/web/event/${id}` : `/api/tavio/stories/${id}`;
    const { status } = await fetch(backend.url + address);
    expect({ link, status }).toEqual({ link, status: 200 });
  }
});

test("a tag leads to several works", () => {
  const counts = new Map<string, number>();
  for (const tag of stories.flatMap(({ tags }) => tags)) counts.set(tag, (counts.get(tag) ?? 0) + 1);
  expect([...counts].filter(([, count]) => count < 3)).toEqual([]);
  const tiles = pages.get("추천")?.find(({ type }) => type === "TagCarousel")?.items;
  expect(tiles?.filter(({ name = "" }) => !counts.has(name))).toEqual([]);
});
