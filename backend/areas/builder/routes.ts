import type { Area } from "../../core/Area";

export const builderRoutes: Area = () => {};
