import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import { createBonds, findSources } from "../content/createBonds";
import type { StoredCharacter } from "../content/createCharacters";
import { isCertified } from "../profiles/describeAuthor";

type Work = Pick<StoredCharacter, "_id" | "zorliUid" | "original" | "visibility" | "status"> &
  Partial<Pick<StoredStory, "fanfic">>;

/** Also with an application that the editors still read: a deleted work's they don't. */
const isSettled = ({ original, status }: Pick<Work, "original" | "status">): boolean =>
  original !== undefined &&
  (original.isOriginal ||
    original.isBlocked === true ||
    original.submissionStatus === "completed" ||
    (original.submissionStatus === "reviewing" && status !== "deleted"));

/** One text, one application: what goes on from a work's words is barred as long as that work's own stands. */
export const isBarred = (world: World, work: Pick<Work, "_id" | "original" | "status">): boolean =>
  work.original?.isBlocked === true || (!isSettled(work) && findSources(world, work._id).some(isSettled));

/** The other way round, too: an older one may be open again. */
const hasSettledHeir = (world: World, { _id }: Pick<Work, "_id">): boolean =>
  [...world.catalogue.stories.values(), ...world.catalogue.characters.values()].some(
    (each) => isSettled(each) && findSources(world, each._id).some((source) => source._id === _id),
  );

/** Certified creators apply with what has never been public, and is theirs alone. */
export const mayApply = (world: World, work: Work): boolean =>
  isCertified(world, work.zorliUid) &&
  work.status !== "deleted" &&
  !work.fanfic?.isFanfic &&
  [work, ...findSources(world, work._id)].every(
    (each) =>
      each.visibility !== "public" && !world.part(createBonds).of(each._id).wasPublic && !isSettled(each),
  ) &&
  !hasSettledHeir(world, work);
