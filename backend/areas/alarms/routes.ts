/*
 * Connects the alarm store to two endpoints, one that only checks for new alarms and one that
 * returns a page and marks it as read.
 */
import type { AlarmPage } from "@/features/alarms/records";
import type { Area } from "../../core/createService";
import { createAlarms } from "./createAlarms";

export const alarmRoutes: Area = ({ world, services: { tavio } }) => {
  const alarms = world.part(createAlarms);
  tavio.get("/alarm/check", ({ user }) => alarms.hasNew(user.id));
  tavio.get("/alarm", ({ user, query }): AlarmPage => {
    // A page of "abc", 0 or -3 becomes 1.
    const page = Math.max(1, Number(query.page) || 1);
    const limit = Math.max(1, Number(query.limit) || 20);
    return { alarms: alarms.read(user.id, query.type, { page, limit }) };
  });
};
