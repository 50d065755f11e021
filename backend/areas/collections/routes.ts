/*
 * Serves the collected pictures of stories and characters over HTTP. A picture request loads the
 * work and the user's chats with it, lets the functions of the images module derive the pictures,
 * and pages the result where it is a list. The mark for new pictures is separate: it lives in a
 * set of the shared world, and these routes only read and clear it.
 */
import type { CollectedImage } from "@/features/collectedImages/records";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { readWorkId } from "../content/versions";
import { type Collection, describeImages, getGeneratedImages, getImagesOfSet } from "./images";

/** Collected pictures of works. */
export const collectionRoutes: Area = ({ world, services: { tavio } }) => {
  for (const kind of ["stories", "characters"]) {
    // Both routes must build the same key, or a check would leave the mark in place. The kind
    // isn't part of the key.
    tavio.get(`/collected-images/${kind}/:id/has-new`, ({ user, params }) =>
      world.newlyCollected.has(`${user.id} images ${params.id}`),
    );
    tavio.post(`/collected-images/${kind}/:id/check`, ({ user, params }) => {
      world.newlyCollected.delete(`${user.id} images ${params.id}`);
    });
  }

  // An unknown work is an error, but a work the user has never chatted with isn't: it gets no
  // rooms, and its own pictures are then all locked.
  const getCollection = (kind: "story" | "character", userId: string, workId: string): Collection => {
    const isStory = kind === "story";
    const work = isStory ? world.catalogue.stories.get(workId) : world.catalogue.characters.get(workId);
    if (!work) throw notFound(kind);
    const rooms = isStory
      ? world.chats.of(userId).filter(({ story }) => story._id === workId)
      : world.characterChats.of(userId).filter(({ character }) => character._id === workId);
    return { folder: isStory ? "stories" : "characters", work, rooms };
  };
  const answerPage = (found: CollectedImage[], query: Parameters<typeof paginate>[1]) => {
    const { items: images, nextCursor } = paginate(found, query);
    return { images, nextCursor };
  };

  // `as const` keeps the exact words as types. Without it they would widen to string, and
  // getCollection wouldn't accept the kind.
  for (const [kind, works] of [
    ["story", "stories"],
    ["character", "characters"],
  ] as const) {
    tavio.get(`/collected-images/${kind}-snapshots/:snapshotId/info`, ({ user, params: { snapshotId } }) =>
      describeImages(getCollection(kind, user.id, readWorkId(snapshotId))),
    );
    tavio.get(`/collected-images/${works}/:id/generated-images`, ({ user, params: { id }, query }) =>
      answerPage(getGeneratedImages(getCollection(kind, user.id, id)), query),
    );
    tavio.get(
      `/collected-images/${kind}-starting-sets/:setId/images`,
      ({ user, params: { setId }, query }) => {
        // The work's id is the set's id without its ending: `winter-duke-base-1` gives
        // `winter-duke`. The whole id is then looked up among the sets of that work.
        const found = getImagesOfSet(getCollection(kind, user.id, setId.replace(/-base-\d+$/, "")), setId);
        if (!found) throw notFound("starting set");
        return answerPage(found, query);
      },
    );
  }
};
