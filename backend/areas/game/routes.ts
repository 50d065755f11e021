import type { Area } from "../../core/Area";

export const gameRoutes: Area = () => {};
