import type { Area } from "../../core/Area";

export const missionRoutes: Area = () => {};
