/*
 * Lets users read and change the order of their home pages and the tags of their story taste. Both
 * stores come from world.part, and codes from a request pass through tastes.read before they are
 * used or saved.
 */
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import { presentStory } from "../content/present";
import { createHomeOrders } from "./createHomeOrders";
import { findMatches } from "./lists";
import { createTastes, presentTasteTags } from "./taste";

const PREVIEWS = 12;

/** Users' preferences for the home. */
export const preferenceRoutes: Area = ({ world, services: { tavio } }) => {
  const orders = world.part(createHomeOrders);
  const tastes = world.part(createTastes);

  tavio.get("/pages/me", ({ user }) => ({
    pages: orders.of(user.id).map(({ pageId, name }) => ({ _id: pageId, name })),
  }));

  tavio.put("/pages", ({ user, body }) => {
    // An invalid order leaves the saved one as it was.
    if (!orders.choose(user.id, body.pageIds)) throw badRequest("Not the pages of this home");
  });

  tavio.get("/story-taste/tags", ({ user }) => ({ tags: presentTasteTags(tastes.of(user.id)) }));

  tavio.get("/story-taste/stories/preview", ({ user, query }) => ({
    stories: findMatches(world, user, tastes.read(query.tagCodes))
      .slice(0, PREVIEWS)
      .map(({ story }) => presentStory(world, story, user)),
  }));

  tavio.post("/story-taste", ({ user, body }) => {
    // read() turns a missing value into an empty list, which would erase the saved tags. An empty
    // array still clears them on purpose.
    if (!Array.isArray(body.tagCodes)) throw badRequest("tagCodes is missing");
    tastes.choose(user.id, tastes.read(body.tagCodes));
  });
};
