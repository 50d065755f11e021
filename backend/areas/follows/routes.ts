import type { Area } from "../../core/Area";

export const followRoutes: Area = () => {};
