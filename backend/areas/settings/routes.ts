import type { Area } from "../../core/Area";
import { createAlarmSettings } from "./createAlarmSettings";

export const settingRoutes: Area = ({ world, services: { tavio } }) => {
  const alarmSettings = world.part(createAlarmSettings);
  tavio.get("/alarm/settings", ({ user }) => alarmSettings.of(user.id));
  tavio.patch("/alarm/settings", ({ user, body }) => alarmSettings.change(user.id, body ?? {}));
};
