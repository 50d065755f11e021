/*
 * Applies a requested visibility to a story or character and keeps the related records in step.
 * All checks that can refuse the request come before the visibility is set, so a refused change
 * leaves it as it was. Publishing has extra effects: fan fiction joins its source series, and
 * works among a series' originals are marked as original.
 */
import type { ContentVisibility } from "@/features/content/records";
import { badRequest, HttpError } from "../../core/HttpError";
import type { World } from "../../world";
import { createDrafts, getEditError } from "../builder/drafts";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createWorkRestrictions } from "../content/workRestrictions";
import { createSeries } from "../series/createSeries";

const VISIBILITIES: ContentVisibility[] = ["public", "linkonly", "private"];

type Sent = { visibility?: unknown; fanfic?: { consented?: unknown } } | null;

/** Changes who can see a work. */
export function changeVisibility(world: World, work: StoredStory | StoredCharacter, sent: Sent) {
  // Searching the list turns unknown input into a typed value. A missing body finds nothing and is
  // refused.
  const visibility = VISIBILITIES.find((each) => each === sent?.visibility);
  if (!visibility) throw badRequest("No such visibility");
  if (work.status === "deleted")
    throw new HttpError(404, "No such work", { userMessage: "이미 삭제된 작품이에요" });
  // Sending the current visibility again is accepted even if the work can't be edited at the
  // moment.
  const obstacle = visibility !== work.visibility && getEditError(work);
  if (obstacle) throw obstacle;
  // This needs the old visibility, so it must run before the assignment below.
  if (work.visibility === "public") world.part(createWorkRestrictions).add(work._id, { wasPublic: true });
  if (visibility === "public" && "fanfic" in work)
    publishFanfic(world, work, sent?.fanfic?.consented === true);
  work.visibility = visibility;
  if (visibility === "public" && world.part(createSeries).isAmongOriginals(work._id))
    work.original = { ...work.original, isOriginal: true };
  // Update the draft, too, since publishing it would restore the old visibility.
  const draft = world.part(createDrafts).get(work._id);
  if (draft) draft.text = { ...draft.text, visibility };
}

/** Adds fan fiction to its series. The author must consent first. */
function publishFanfic(world: World, story: StoredStory, hasConsented: boolean) {
  const { isFanfic, sourceSeriesId, consentedAt } = story.fanfic;
  if (!isFanfic || !sourceSeriesId) return;
  if (!consentedAt && !hasConsented)
    throw new HttpError(403, "Consent is missing", { userMessage: "2차 창작 콘텐츠 발행에 동의해 주세요" });
  // An earlier consent keeps its date when the story is published again.
  story.fanfic = { ...story.fanfic, consentedAt: consentedAt ?? new Date().toISOString() };
  const series = world.part(createSeries).all.get(sourceSeriesId);
  // Publishing repeatedly must not list the story twice.
  if (series && !series.fanficIds.includes(story._id)) series.fanficIds = [...series.fanficIds, story._id];
}
