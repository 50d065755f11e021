/*
 * Advances a user's welcome mission when a story message has been answered, depending on the step
 * in progress.
 */
import { getSeoulClock } from "../../core/time";
import type { World } from "../../world";
import type { ChatRoom } from "../storyChat/createChats";
import { createMissions } from "./createMissions";
import { MISSION_MODEL } from "./MISSION_MODEL";

const MESSAGES = 5;

/** Updates the welcome mission after an answered message. */
export function noteStoryMessage(world: World, { userId, story, chatModelId }: ChatRoom) {
  const missions = world.part(createMissions);
  const mission = missions.of(userId);
  if (mission.status !== "IN_PROGRESS") return;
  // Finishing changes only the status, not the step, so one message can't complete two steps.
  if (mission.step === 2) missions.finish(userId, 2);
  if (mission.step === 3 && chatModelId === MISSION_MODEL._id) {
    // Stories are counted separately: three messages in one and two in another don't complete the
    // step.
    const count = (mission.messages.get(story._id) ?? 0) + 1;
    mission.messages.set(story._id, count);
    if (count >= MESSAGES) missions.finish(userId, 3);
  }
  if (mission.step === 5 && getSeoulClock(world).day !== mission.attendedOn) missions.finish(userId, 5);
}
