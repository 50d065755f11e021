/*
 * Keeps two choices of each user in memory, the order of the home's pages and the selected taste
 * tags, and serves the routes that read and change them. The state lives inside the created
 * stores, so getTaste and the routes both ask world.part for them instead of calling the
 * factories. Input is checked in two ways: a page order is refused as a whole, while unknown tags
 * are just dropped.
 */
import type { StoryTasteTagGroup } from "@/features/storyTaste/records";
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import { tasteTags } from "../../seed/home";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { presentStory } from "../content/present";
import { findMatches } from "./findStories";
import { genreNavigations } from "./genres";

/** Each user's order of the story home's pages. */
export function createHomeOrders() {
  const orders = new Map<string, string[]>();
  return {
    of(userId: string | undefined) {
      const order = orders.get(userId ?? "");
      // Without a saved order this is the shared genreNavigations array itself, so callers must
      // not change it. A saved order gives copies with a new index: ids c, a, b get 0, 1, 2.
      if (!order) return genreNavigations;
      return order
        .flatMap((id) => genreNavigations.find(({ pageId }) => pageId === id) ?? [])
        .map((genre, index) => ({ ...genre, index }));
    },
    /** Saves the order if it contains each page once. Returns whether it is valid. */
    choose(userId: string, pageIds: unknown): boolean {
      // Anything but an array counts as no ids. Equal length and the presence of each page
      // together rule out duplicates: for pages a, b, c, the ids a, a, b lack c, and a, b, c, c
      // are too many.
      const ids = Array.isArray(pageIds) ? pageIds.map(String) : [];
      const isValid =
        ids.length === genreNavigations.length &&
        genreNavigations.every(({ pageId }) => ids.includes(pageId));
      if (isValid) orders.set(userId, ids);
      return isValid;
    },
  };
}

/**
 * Applied after duplicates and unknown codes are gone, so these don't use up the limit. Further
 * valid codes are dropped without an error.
 */
const MAX_TAGS = 30;

/** Selected tags of all users. A tag's name is its code. */
export function createTastes() {
  const tastes = new Map([
    ["user-jiu", ["계약결혼", "편지", "힐링", "고딕", "탐정", "성장", "첫사랑", "가족"]],
  ]);
  const known = new Set(Object.values(tasteTags).flat());
  return {
    of: (userId: string) => tastes.get(userId) ?? [],
    choose: (userId: string, codes: string[]) => void tastes.set(userId, codes),
    /** Returns the valid codes. */
    read: (codes: unknown) =>
      [...new Set([codes ?? []].flat().map(String))].filter((code) => known.has(code)).slice(0, MAX_TAGS),
  };
}

/**
 * Guests have an empty taste, for which findMatches finds nothing, as it requires a shared tag.
 */
export const getTaste = (world: World, user: Account | undefined): string[] =>
  user ? world.part(createTastes).of(user.id) : [];

const presentTasteTags = (chosen: string[]): StoryTasteTagGroup[] =>
  Object.entries(tasteTags).map(([parentName, names]) => ({
    parentName,
    items: names.map((name) => ({ code: name, name, isSelected: chosen.includes(name) })),
  }));

const PREVIEWS = 12;

/** Users' preferences for the home. */
export const preferenceRoutes: Area = ({ world, services: { tavio } }) => {
  const orders = world.part(createHomeOrders);
  const tastes = world.part(createTastes);

  tavio.get("/pages/me", ({ user }) => ({
    pages: orders.of(user.id).map(({ pageId, name }) => ({ _id: pageId, name })),
  }));

  tavio.put("/pages", ({ user, body }) => {
    if (!orders.choose(user.id, body.pageIds)) throw badRequest("Not the pages of this home");
  });

  tavio.get("/story-taste/tags", ({ user }) => ({ tags: presentTasteTags(tastes.of(user.id)) }));

  // Shows what a selection would find without saving it.
  tavio.get("/story-taste/stories/preview", ({ user, query }) => ({
    stories: findMatches(world, user, tastes.read(query.tagCodes))
      .slice(0, PREVIEWS)
      .map(({ story }) => presentStory(world, story, user)),
  }));

  tavio.post("/story-taste", ({ user, body }) => {
    if (!Array.isArray(body.tagCodes)) throw badRequest("tagCodes is missing");
    tastes.choose(user.id, tastes.read(body.tagCodes));
  });
};
