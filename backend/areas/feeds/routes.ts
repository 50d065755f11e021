import type { Area } from "../../core/Area";

export const feedRoutes: Area = () => {};
