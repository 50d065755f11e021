/*
 * Fills the world with works, applications and drafts for one author, so that the author's pages
 * have different states to show. Existing catalogue records are changed in place, while sanctions,
 * applications and drafts go to their own stores. The catalogue must therefore be filled before
 * this runs. Times are relative to the moment of seeding.
 */
import { type OwnWork, ownDrafts, ownStories } from "../../seed/ownWorks";
import type { World } from "../../world";
import { createDrafts } from "../builder/drafts";
import { changeAuthor } from "../content/ownWorks";
import { createWorkRestrictions } from "../content/workRestrictions";
import { createSubmissions } from "../originals/routes";

const HOUR_MS = 60 * 60 * 1000;
const GRACE_HOURS = 24;

/**
 * Negative hours give a time in the past.
 */
const getTime = (inHours: number) => new Date(Date.now() + inHours * HOUR_MS).toISOString();

function addSanction(
  world: World,
  workId: string,
  { hoursAgo, appeal, ...info }: NonNullable<OwnWork["sanction"]>,
) {
  // Only statuses that start with "grace" get a deadline. A sanction from 2 hours ago has
  // `blockedAt` two hours back and expires in 24 - 2 = 22 hours; with more than 24 hours the
  // deadline has already passed.
  const hasGrace = info.moderationStatus.startsWith("grace");
  const sanction = {
    info: {
      ...info,
      blockedAt: getTime(-hoursAgo),
      ...(hasGrace && { gracePeriodExpiresAt: getTime(GRACE_HOURS - hoursAgo) }),
    },
    ...(appeal && {
      appeal: { by: "user-jiu", about: `audits/story/${workId}`, text: appeal, images: [] },
    }),
  };
  world.part(createWorkRestrictions).add(workId, { sanction });
}

/** Gives the first user works in all states of moderation and review. */
export function seedOwnWorks(world: World) {
  const { stories, characters } = world.catalogue;
  for (const [id, { sanction, application, isConverted, wasPublic, ...change }] of Object.entries(
    ownStories,
  )) {
    const story = stories.get(id);
    // Seeds for stories that the catalogue lacks are skipped.
    if (!story) continue;
    changeAuthor("jiu", story);
    // `change` holds only what the destructuring left over, so the sanction, the application and
    // the flags don't end up on the story itself.
    Object.assign(story, change);
    if (sanction) addSanction(world, id, sanction);
    world.part(createWorkRestrictions).add(id, { wasPublic, isConverted });
    // Undefined means that nobody applied. Another empty value means an application without a
    // result, which is stored and shown as "reviewing".
    if (application === undefined) continue;
    const submissionId = world.part(createSubmissions).add({
      _id: `submission-${id}`,
      userId: "user-jiu",
      workId: id,
      email: "jiu@reader.example",
      phoneNumber: "01000000000",
      ...(application && { result: application }),
    });
    const submissionStatus = application ? "completed" : "reviewing";
    // The story and the stored application must agree: the id leads from one to the other, and
    // "completed" goes with a stored result.
    story.original = { isOriginal: false, submissionStatus, submissionId };
  }

  // Takes the first two characters in catalogue order, so reordering the catalogue changes who
  // gets the sanction.
  const [first, second] = characters.values();
  changeAuthor("jiu", first);
  changeAuthor("jiu", second);
  if (second)
    addSanction(world, second._id, {
      moderationStatus: "grace_period",
      blockedType: "사칭",
      blockedReason: "실제 배우의 이름과 소속사가 인사말에 나와요.",
      hoursAgo: 2,
    });

  // The author's adult verification has expired.
  changeAuthor("haneul", stories.get("cursed-tattoo"));

  for (const { hoursAgo, ...draft } of ownDrafts)
    world.part(createDrafts).add({ ...draft, userId: "user-jiu", updatedAt: getTime(-hoursAgo) });
}
