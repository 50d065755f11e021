/*
 * Decides whether a work may still be entered for the originals programme, combining the creator's
 * certification, the work's own state and its recorded restrictions. All conditions must hold, and
 * the work isn't changed.
 */
import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createWorkRestrictions } from "../content/workRestrictions";
import { isCertified } from "../profiles/profiles";

type Work = Pick<StoredCharacter, "_id" | "zorliUid" | "original" | "visibility" | "status"> &
  Partial<Pick<StoredStory, "fanfic">>;

/**
 * Any submission status counts, including one still under review. An `original` that only says
 * `isOriginal: false` doesn't.
 */
const hasResult = ({ original }: Work): boolean =>
  original !== undefined &&
  (original.isOriginal || original.isBlocked === true || original.submissionStatus !== undefined);

/** Certified creators can apply once with each work that was never public and is no fan fiction. */
export const canSubmitOriginal = (world: World, work: Work): boolean =>
  isCertified(world, work.zorliUid) &&
  work.status !== "deleted" &&
  work.visibility !== "public" &&
  !work.fanfic?.isFanfic &&
  !world.part(createWorkRestrictions).of(work._id).wasPublic &&
  !hasResult(work);
