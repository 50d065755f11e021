import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import { createBonds } from "../content/createBonds";
import type { StoredCharacter } from "../content/createCharacters";
import { isCertified } from "../profiles/describeAuthor";

type Work = Pick<StoredCharacter, "_id" | "zorliUid" | "original" | "visibility" | "status"> &
  Partial<Pick<StoredStory, "fanfic">>;

/** Certified creators apply with what has never been public, and is theirs alone. */
export const mayApply = (
  world: World,
  { _id, zorliUid, original, visibility, status, fanfic }: Work,
): boolean =>
  isCertified(world, zorliUid) &&
  status !== "deleted" &&
  !fanfic?.isFanfic &&
  visibility !== "public" &&
  !world.part(createBonds).of(_id).wasPublic &&
  !original?.isOriginal &&
  !original?.isBlocked &&
  !original?.submissionStatus;
