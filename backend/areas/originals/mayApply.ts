import type { World } from "../../world";
import type { StoredCharacter } from "../content/createCharacters";
import { createKnownWorks } from "../content/createKnownWorks";
import { isCertified } from "../profiles/describeAuthor";

type Work = Pick<StoredCharacter, "_id" | "zorliUid" | "original" | "visibility">;

/** Certified creators apply with what has never been public. */
export const mayApply = (world: World, { _id, zorliUid, original, visibility }: Work): boolean =>
  isCertified(world, zorliUid) &&
  visibility !== "public" &&
  !world.part(createKnownWorks).has(_id) &&
  !original?.isOriginal &&
  !original?.isBlocked &&
  !original?.submissionStatus;
