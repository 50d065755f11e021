/*
 * Lets the app show, start and advance the welcome mission, and pays its rewards. A step is first
 * completed, by a report from the app or by an action elsewhere, and then claimed. The claim moves
 * the mission to the next step or, after the last one, ends the user's time as a newcomer. That
 * order matters, because a claim is accepted only for a completed current step.
 */
import type { WelcomeMissionReward, WelcomeMissionStatus } from "@/features/welcomeMission/records";
import type { Area } from "../../core/createService";
import { badRequest, HttpError } from "../../core/HttpError";
import { getSeoulClock } from "../../core/time";
import type { Account } from "../accounts/accounts";
import { createAttendance } from "../attendance";
import { getReward } from "../wallet/getReward";
import { createMissions, MISSION_MODEL } from "./missions";

const STEPS = 6;
/** Steps whose completion the app reports. */
const REPORTED_STEPS = [1, 6];
const REWARD_DAYS = 30;

export const missionRoutes: Area = ({ app, world, services: { tavio } }) => {
  const missions = world.part(createMissions);

  // A missing profile is treated like one that has finished the mission.
  const getNewcomer = (user: Account) => {
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile?.isNewbie)
      throw new HttpError(403, "Not a newcomer", { userMessage: "이미 웰컴 미션을 마쳤어요" });
    return profile;
  };
  const getStepReward = (step: number) => {
    // Enough pebbits for the next step.
    if (step === 2) return { title: "웰컴 미션 2단계", quantity: MISSION_MODEL.pebbitQuantity * 10 };
    return step === STEPS
      ? { title: "웰컴 미션 완료", quantity: getReward(world, "welcomeMission6") }
      : undefined;
  };

  tavio.get("/tutorials/status", ({ user }): WelcomeMissionStatus => {
    // The first request for a user also creates the record, at step 1 and not started.
    const { step, status } = missions.of(user.id);
    const { name, assets } = MISSION_MODEL;
    const metadata = { chatModelName: name, chatModelIcon: assets.icon.default };
    return { status, currentStep: step, totalStep: STEPS, metadata };
  });

  tavio.post("/tutorials/start", ({ user }) => {
    getNewcomer(user);
    const mission = missions.of(user.id);
    // Repeated starts change nothing, so they can't reset progress.
    if (mission.status === "NOT_STARTED") mission.status = "IN_PROGRESS";
  });

  tavio.post("/tutorials", ({ user, body }) => {
    // The app can't declare the other steps done, as they depend on actions that the backend
    // observes.
    if (!REPORTED_STEPS.includes(body.step)) throw badRequest("This step isn't reported");
    missions.finish(user.id, body.step);
  });

  tavio.post("/tutorials/v2/complete", ({ user, body }): WelcomeMissionReward => {
    const profile = getNewcomer(user);
    const mission = missions.of(user.id);
    // Comparing the step keeps a repeated request from claiming the next step by mistake.
    if (mission.status !== "COMPLETE" || body.completedStep !== mission.step)
      throw new HttpError(409, "Not the finished step", { userMessage: "아직 완료하지 않은 미션이에요" });

    // Copied because the mission is advanced below, while the reward belongs to the step just
    // finished: claiming 2 sets the mission to 3 but pays for 2.
    const { step } = mission;
    const { day } = getSeoulClock(world);
    // The last step stays complete, and it is the profile change that blocks another claim.
    // Attendance is noted only after advancing, since it takes effect just while step 4 is in
    // progress.
    if (step === STEPS) world.profiles.save({ ...profile, isNewbie: false });
    else Object.assign(mission, { step: step + 1, status: "IN_PROGRESS" });
    // Users who have already attended today can't repeat it for the mission.
    if (world.part(createAttendance).hasAttended(user.id, day)) missions.noteAttendance(user.id, day);

    const reward = getStepReward(step);
    // Only steps 2 and 6 pay something. The others report zero and leave the wallet alone.
    if (!reward) return { cash: { quantity: 0 } };
    const expiredAt = new Date(Date.now() + REWARD_DAYS * 24 * 60 * 60 * 1000).toISOString();
    world.wallets.grant(user.id, reward.quantity, reward.title, expiredAt);
    return { cash: { quantity: reward.quantity, expiredAt } };
  });

  /** Completes the current step of all users, for manual tests. */
  app.post("/operator/mission-steps", () => {
    // Missions that haven't started are left out, and completed steps must still be claimed by
    // their users.
    const finished = missions.all().filter(({ status }) => status === "IN_PROGRESS");
    for (const mission of finished) mission.status = "COMPLETE";
    return { finished: finished.length };
  });
};
