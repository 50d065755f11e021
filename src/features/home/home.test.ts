import { resolveCurrentGenreNavigation } from "./genres";
import { getResourceUrl } from "./homePage";

const genre = (name: string) => ({ name, pageId: `page-${name}`, index: 0, hasHeroBannerSection: false });
const genreNavigations = ["추천", "무협", "성인"].map(genre);

test.each([
  ["the saved page wins", { savedPageId: "page-성인", currentGenreName: "무협" }, "성인"],
  ["then the saved name", { savedPageId: "gone", currentGenreName: "무협" }, "무협"],
  ["else the first", { savedPageId: "gone", currentGenreName: "gone" }, "추천"],
])("%s", (_name, saved, expected) => {
  expect(resolveCurrentGenreNavigation({ genreNavigations, ...saved })?.name).toBe(expected);
});

const option = (param: Record<string, string>, isDefault = false) => ({
  key: "k",
  name: "n",
  param,
  isDefault,
});

test("the list URL contains the selected or default filter options, and later ones win", () => {
  const filters = [option({ period: "daily", target: "all" }), option({ target: "female" })];
  expect(getResourceUrl({ resourcePath: "rankings" }, filters)).toBe("/rankings?period=daily&target=female");
  expect(getResourceUrl(undefined, filters)).toBe("");

  const property = { a: [option({ a: "1" }), option({ a: "2" }, true)], b: [option({ b: "3" })], c: [] };
  expect(getResourceUrl({ resourcePath: "/taste", property })).toBe("/taste?a=2&b=3");
  expect(getResourceUrl({ resourcePath: "taste" })).toBe("/taste");
});
