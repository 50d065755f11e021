import type { Area } from "../../core/Area";

export const endingRoutes: Area = () => {};
