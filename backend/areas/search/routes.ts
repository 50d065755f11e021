import type { Area } from "../../core/Area";

export const searchRoutes: Area = () => {};
