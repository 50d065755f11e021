/*
 * Connects the notification settings to their routes and handles the one-time reward for marketing
 * consent.
 */
import type { Area } from "../../core/createService";
import { HttpError } from "../../core/HttpError";
import { createAlarmSettings } from "./createAlarmSettings";

export const settingRoutes: Area = ({ world, services: { cash, tavio } }) => {
  const alarmSettings = world.part(createAlarmSettings);
  tavio.get("/alarm/settings", ({ user }) => alarmSettings.of(user.id));
  // The void keeps the changed settings out of the answer.
  tavio.patch("/alarm/settings", ({ user, body }) => void alarmSettings.change(user.id, body));

  /** Records the consent. The reward follows later by push. */
  cash.post("/marketing-push-rewards", ({ user }) => {
    // Checked before anything is written, so a refused request changes neither the profile nor the
    // settings.
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!profile?.canReceiveMarketingPushReward)
      throw new HttpError(409, "Registered already", { userMessage: "이미 참여한 혜택이에요" });
    world.profiles.save({ ...profile, canReceiveMarketingPushReward: false });
    // Sets the time of consent and leaves the other settings alone.
    alarmSettings.change(user.id, { basic: { marketingPush: new Date().toISOString() } });
  });
};
