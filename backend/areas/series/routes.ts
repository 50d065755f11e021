import type { Area } from "../../core/Area";

export const seriesRoutes: Area = () => {};
