import type { ChatModel } from "@/features/chat/records";
import { getSeoulClock } from "../../core/time";
import { findChatModel } from "../../seed/chatModels";
import type { World } from "../../world";
import type { ChatRoom } from "../storyChat/createChats";

/** Chat model that new users try in their mission. */
export const MISSION_MODEL = findChatModel("aurora") as ChatModel;

/** A user's progress in the welcome mission. */
export type Mission = {
  step: number;
  status: "NOT_STARTED" | "IN_PROGRESS" | "COMPLETE";
  /** Messages by story since the start of the third step. */
  messages: Map<string, number>;
  /** Day of the fourth step; the fifth one needs another day. */
  attendedOn?: string;
};

export function createMissions() {
  const missions = new Map<string, Mission>();
  const of = (userId: string): Mission => {
    const known = missions.get(userId);
    if (known) return known;
    const mission: Mission = { step: 1, status: "NOT_STARTED", messages: new Map() };
    missions.set(userId, mission);
    return mission;
  };
  /** Completes the step if it is in progress. */
  const finish = (userId: string, step: number) => {
    const mission = of(userId);
    const isCurrent = mission.step === step && mission.status === "IN_PROGRESS";
    if (isCurrent) mission.status = "COMPLETE";
    return isCurrent;
  };
  return {
    of,
    all: () => [...missions.values()],
    finish,
    noteAttendance(userId: string, day: string) {
      if (finish(userId, 4)) of(userId).attendedOn = day;
    },
  };
}

const MESSAGES = 5;

/** Updates the welcome mission after an answered message. */
export function updateMission(world: World, { userId, story, chatModelId }: ChatRoom) {
  const missions = world.part(createMissions);
  const mission = missions.of(userId);
  if (mission.status !== "IN_PROGRESS") return;
  if (mission.step === 2) missions.finish(userId, 2);
  if (mission.step === 3 && chatModelId === MISSION_MODEL._id) {
    const count = (mission.messages.get(story._id) ?? 0) + 1;
    mission.messages.set(story._id, count);
    if (count >= MESSAGES) missions.finish(userId, 3);
  }
  if (mission.step === 5 && getSeoulClock(world).day !== mission.attendedOn) missions.finish(userId, 5);
}
