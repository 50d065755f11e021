import type { Area } from "../../core/Area";

export const settingRoutes: Area = () => {};
