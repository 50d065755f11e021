import type { GenreNavigation, HomeEventModal, HomeSection } from "@/features/home/records";
import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/paginate";
import { presentStory } from "../content/present";
import { genreNavigations, getGenreOfPage } from "./genres";
import { findMatches, findStories } from "./lists";
import { createPage } from "./sections";
import { showArt } from "./showArt";
import { getTaste } from "./taste";

const MODALS: HomeEventModal[] = [
  {
    _id: "new-year",
    name: "새해 첫 이야기, 페빗 두 배",
    mobileWebImageUrl: "/cdn/home/sheet-new-year.webp",
    linkOptions: { internalLink: "zorlicharacter://attendance" },
  },
];

export const homeRoutes: Area = ({ world, services: { page, tavio } }) => {
  page.open.get("/genre-navigations/app", ({ query }): { genreNavigations: GenreNavigation[] } => ({
    genreNavigations: query.home === "story" ? genreNavigations : [],
  }));

  page.open.get("/pages/:pageId/app", ({ user, params }): { sections: HomeSection[] } => {
    const genre = getGenreOfPage(params.pageId);
    if (!genre) throw notFound("page");
    return { sections: createPage(world, user, genre) };
  });

  tavio.open.get("/home/stories", ({ user, query }) => {
    const { items, nextCursor } = paginate(findStories(world, user, query), query, 18);
    // A ranking's numbers stand on the covers.
    const shown = query.period ? items.map(showArt) : items;
    return { stories: shown.map((story) => presentStory(world, story, user)), nextCursor };
  });

  tavio.get("/home/taste", ({ user, query }) => {
    const { items, nextCursor } = paginate(findMatches(world, user, getTaste(user)), query, 18);
    const stories = items.map(({ story, matchedTagNames }) => ({
      ...presentStory(world, story, user),
      matchedTagNames,
    }));
    return { stories, nextCursor };
  });

  tavio.get("/modals", () => (world.operator.state.announcesEvent ? MODALS : []));
  tavio.get("/alarm/check", ({ user }) => user.id === "user-jiu");
};
