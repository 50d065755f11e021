import type { Area } from "../../core/Area";

export const alarmRoutes: Area = () => {};
