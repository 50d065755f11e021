/*
 * Answers the home's requests: the navigation, the sections of a page, the lists behind those
 * sections and the event modals. Sections carry addresses of the list routes, whose query then
 * reaches the finders as their filters. A list is found and sorted as a whole, then paginate cuts
 * it, and only the items of that cut are presented.
 */
import type { AnyHomeSection, GenreNavigation, HomeEventModal } from "@/features/home/records";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { presentCharacter, presentStory } from "../content/present";
import { showArt } from "./banners";
import { createCharacterPage } from "./characters/createCharacterPage";
import { findCharacters, findUnseenCharactersFirst } from "./characters/findCharacters";
import { characterGenreNavigations, getCharacterGenreOfPage } from "./characters/genres";
import { findMatches, findStories } from "./findStories";
import { getGenreOfPage } from "./genres";
import { findUnseenFirst } from "./pickRows";
import { createHomeOrders, getTaste } from "./preferences";
import { createPage } from "./sections";

const MODALS: HomeEventModal[] = [
  {
    _id: "branches",
    name: "이야기가 갈라지는 순간",
    mobileWebImageUrl: "/cdn/home/sheet-branches.webp",
    linkOptions: { internalLink: "zorlicharacter://event/branches" },
  },
];

export const homeRoutes: Area = ({ world, services: { page, tavio } }) => {
  // A saved order applies to the story home only. Guests may ask too, hence the optional id.
  page.open.get("/genre-navigations/app", ({ user, query }): { genreNavigations: GenreNavigation[] } => ({
    genreNavigations:
      query.home === "character" ? characterGenreNavigations : world.part(createHomeOrders).of(user?.id),
  }));

  page.open.get("/pages/:pageId/app", ({ user, params }): { sections: AnyHomeSection[] } => {
    // Character pages are tried first, so an id known to both homes would open the character page.
    const characters = getCharacterGenreOfPage(params.pageId);
    if (characters) return { sections: createCharacterPage(world, user, characters) };
    const genre = getGenreOfPage(params.pageId);
    if (!genre) throw notFound("page");
    return { sections: createPage(world, user, genre) };
  });

  tavio.open.get("/home/stories", ({ user, query }) => {
    // findUnseenFirst needs the query's page, because it picks that page's rows again to learn
    // which stories go last. createSorts offers "unseen" only for lists that have a page. Within
    // each group the stories keep the order of findStories, which is by popularity unless a period
    // is given.
    const found = (query.order === "unseen" ? findUnseenFirst : findStories)(world, user, query);
    const { items, nextCursor } = paginate(found, query, 18);
    // Rankings show numbers over the covers.
    const shown = query.period ? items.map(showArt) : items;
    return { stories: shown.map((story) => presentStory(world, story, user)), nextCursor };
  });

  tavio.open.get("/home/characters", ({ user, query }) => {
    const find = query.order === "unseen" ? findUnseenCharactersFirst : findCharacters;
    const { items, nextCursor } = paginate(find(world, user, query), query);
    return { characters: items.map((character) => presentCharacter(world, character, user)), nextCursor };
  });

  tavio.get("/home/taste", ({ user, query }) => {
    // Unplayed stories come first here, then those with more matching tags.
    const { items, nextCursor } = paginate(findMatches(world, user, getTaste(world, user)), query, 18);
    const stories = items.map(({ story, matchedTagNames }) => ({
      ...presentStory(world, story, user),
      matchedTagNames,
    }));
    return { stories, nextCursor };
  });

  // The state is read on each request, so a change by the operator shows at the next one.
  tavio.get("/modals", () => (world.operator.state.announcesEvent ? MODALS : []));
};
