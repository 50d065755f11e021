import type { Area } from "../../core/Area";

export const commentRoutes: Area = () => {};
